#include "game/app/PlatformServices.h"
#include "game/data/device/AccountDao.h"
#include "game/data/player/UserDao.h"
#include "game/net/Net.h"
#include "game/platform/ActionHelper.h"
#include "game/platform/KtSdk.h"
#include "game/platform/NotificationManager.h"
#include "game/platform/NotifyMessage.h"
#include "game/platform/PlatformManager.h"
#include "game/platform/PlatformUtil.h"
#include "game/platform/ThreadDispatcherUtils.h"

#include "engine/core/Numbers.h"
#include "engine/json/Json.h"

using engine::toText;

namespace {

// What this folder offers the shell.
class GamePlatform : public PlatformServices {
public:
	void begin(engine::Node& scene) override {
		scene.add<ThreadDispatcherUtils>();
		scene.add<ActionHelper>();
		moveAccount();
		KtSdk::init();
	}

	void doLogin(const std::string& userId, const std::string& password, const std::string& userName,
		LoginCallback callback) override {
		PlatformManager::currentPlatform().doLogin(std::move(callback), userId, password, userName);
	}
	void doLogout() override { PlatformManager::currentPlatform().doLogout(); }
	void refreshUserInfo(LoginCallback callback) override {
		PlatformManager::currentPlatform().refreshUserInfo(callback);
	}
	void channelInitCallback() override { PlatformManager::getPlatformCHANNEL().channelInitCallback(); }

	void submitChannelExtendData() override {
		const auto account = DaoManager::accountDao->getAccount();
		const auto& server = Net::Instance().currentServer;
		const auto user = DaoManager::userDao->currentUser();
		if (!account || !account->isUserChannel() || !server || !user) return;
		PlatformUtil::submitChannelExtendData(
			"loginGameRole", toText(user->id), toText(user->level), user->teamName, server->name, toText(server->id));
	}
	void submitConsumptionRecord(const std::string& content, std::int32_t type, std::int32_t getFrom,
		std::int32_t contentCount, std::int32_t consumeWay, std::int32_t consumeCount) override {
		PlatformUtil::submitConsumptionRecord(content, type, getFrom, contentCount, consumeWay, consumeCount);
	}

	void addPowerFullNotification(double fullPveMills, double fullPvPMills) override {
		notifications.addPowerFullNotification(fullPveMills, fullPvPMills);
	}
	void clearLocalNotifications() override { notifications.clearLocalNotifications(); }
	bool isNewMailReminder(const std::string& json) override {
		try {
			return engine::fromJson<NotifyMessage>(json).isNewMailRemainderMessage();
		} catch (const engine::JsonError&) {
			return false;
		}
	}
	void updatePushStatus(bool enabled) override { notifications.updatePushStatus(enabled); }
	void setPushTags() override { notifications.setTags(); }

private:
	// One channel has changed its SDK; its players keep their accounts.
	static void moveAccount() {
		auto account = DaoManager::accountDao->getAccount();
		if (!ChannelUtil::isChannel000054() || !account || !account->isUserANYSDK()) return;
		account->userPlatform = BasePlatform::PLATFORM_CHANNEL;
		DaoManager::accountDao->updatePlatform(*account);
	}

	NotificationManager& notifications = NotificationManager::instance();
};

const bool installed = (PlatformServices::install(std::make_unique<GamePlatform>()), true);

} // namespace
