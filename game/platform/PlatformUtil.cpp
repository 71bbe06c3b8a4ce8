#include "game/platform/PlatformUtil.h"

#include "game/app/MainController.h"
#include "game/data/App.h"
#include "game/data/SceneParameters.h"
#include "game/data/device/AccountDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/platform/BasePlatform.h"
#include "game/platform/HostActivity.h"
#include "game/platform/KtSdk.h"
#include "game/platform/PartnerSdk.h"

#include "engine/core/Clock.h"
#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "engine/device/Device.h"
#include "engine/http/HttpClient.h"
#include "engine/storage/Preferences.h"

using engine::toText;

namespace {

const engine::DateTime epoch(1970, 1, 1);

std::string serverId() {
	const auto& server = Net::Instance().currentServer;
	return server ? toText(server->id) : "";
}

std::string userId() {
	const auto account = DaoManager::accountDao->getAccount();
	return account ? account->userId : "";
}

// Failures stay silent: this kind of answer shows no toast.
void report(const Endpoint& endpoint, FormFields form) {
	Answer<RecordPlayTimeResponse>(endpoint, std::move(form), Veil::none);
}

engine::Routine orderAndPay(std::int64_t rechargeId, std::int32_t rechargeType) {
	const std::vector<std::string> order{
		toText(rechargeId), toText(rechargeType), serverId(), ChannelUtil::getChannelId()};
	Answer<VHResponse> ordered(Net::URL_CHANNEL_PAY_REQUEST,
		{{"rechargeId", order[0]}, {"rechargeType", order[1]}, {"channelId", order[3]}, {"serverId", order[2]}});
	co_await ordered;
	if (!ordered->success) co_return;
	engine::logInfo("an order at pay level " + toText(PlatformUtil::PAY_LEVEL));
	SceneParameters::CHANNEL_ORDER_ID = ordered->message;
	KtSdk::Pay(ordered->message + "," + engine::join(order, ","));
}

engine::Routine tellOfInstallation() {
	Answer<VHResponse> told(Net::URL_AD_TRACKING_INIT, {{"idfa", App::sharedApp.idfa}}, Veil::none);
	co_await told;
	if (told->success) engine::Preferences::setInt(PlatformUtil::SEND_INIT_KEY, 1);
}

} // namespace

std::string PlatformUtil::defaultAccountType() {
	return BasePlatform::PLATFORM_VH;
}

std::string PlatformUtil::getSource() {
	return HostActivity::call("getChannelSource");
}
void PlatformUtil::updateGameVersion(const std::string& updateUrl) {
	HostActivity::call("updateGameVersion", {updateUrl});
}
void PlatformUtil::channelInit() {
	HostActivity::call("initChannel", {ChannelUtil::getChannelId()});
}
void PlatformUtil::channelLogin() {
	HostActivity::call("loginChannel");
}
void PlatformUtil::channelDestory() {
	HostActivity::call("destoryChannel");
}
void PlatformUtil::channelLogout() {
	MainController::instance().changeAccount();
	KtSdk::logout();
}
void PlatformUtil::submitChannelExtendData(const std::string& type, const std::string& roleId,
	const std::string& roleLevel, const std::string& roleName, const std::string& zoneName, const std::string& zoneId) {
	HostActivity::call("submitExtendData", {type, roleId, roleLevel, roleName, zoneName, zoneId});
}

void PlatformUtil::addLocalNotification(
	const std::string& title, const std::string& content, std::int64_t, std::int64_t notifyTime) {
	const double now = engine::Clock::utcTime() - epoch;
	engine::Device::notifyLater(title + ": " + content, double(notifyTime) / 1000 - now);
}
void PlatformUtil::clearLocalNotifications() {
	engine::Device::clearNotifications();
}
std::string PlatformUtil::getPushRegistId() {
	return HostActivity::call("getPushRegistId");
}

void PlatformUtil::znSdkLogin(
	const std::string& appCode, const std::string& loginKey, engine::Handler<const std::string&> answered) {
	PartnerSdk::InitializeApp(appCode, loginKey, std::move(answered));
}
void PlatformUtil::znSdkExitWithUi() {
	PartnerSdk::ExitWithUI("aa", "bb");
}
void PlatformUtil::znIosLogin(bool newUser, std::int64_t account) {
	engine::logInfo(std::string(newUser ? "a new user" : "a user") + " has logged in: " + toText(account));
}
void PlatformUtil::znIosCreateRoleSucess(const std::string& roleName) {
	engine::logInfo("a team was made: " + roleName);
}

void PlatformUtil::channelPay(std::int64_t rechargeId, std::int32_t rechargeType, double, const std::string&) {
	MainController::instance().start(orderAndPay(rechargeId, rechargeType));
}

void PlatformUtil::loadPayLevel() {
	engine::HttpClient::instance().send({
		.address = Net::PAY_LEVEL_URL,
		.finished =
			[](const engine::HttpResponse& answer) {
				if (answer.status == 200)
					PAY_LEVEL = engine::toInt32(answer.body, PAY_LEVEL); // unchanged if that isn't a number
				else
					engine::logWarning("no pay level: " + answer.failure + answer.body);
			},
	});
}

void PlatformUtil::sendInit() {
	if (!engine::Preferences::has(SEND_INIT_KEY)) MainController::instance().start(tellOfInstallation());
}

void PlatformUtil::submitTutorialRecord(
	const std::string& guide, const std::string& content, const std::string& step, const std::string& opervalue) {
	report(Net::TUTORIAL_RECORD_URL,
		{{"guide", guide}, {"content", content}, {"serverId", serverId()}, {"userId", userId()}, {"step", step},
			{"oper", opervalue}});
}

void PlatformUtil::submitConsumptionRecord(const std::string& content, std::int32_t type, std::int32_t getFrom,
	std::int32_t contentCount, std::int32_t consumeWay, std::int32_t consumeCount) {
	report(Net::CONSUMPTION_RECORD_URL,
		{{"serverId", serverId()}, {"userId", userId()}, {"content", content}, {"type", toText(type)},
			{"getFrom", toText(getFrom)}, {"contentCount", toText(contentCount)}, {"consumeWay", toText(consumeWay)},
			{"consumeCount", toText(consumeCount)}});
}
