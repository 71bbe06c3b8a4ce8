#include "game/screens/login/TeamInitController.h"

#include "game/app/MainController.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/platform/PlatformManager.h"
#include "game/platform/PlatformUtil.h"

#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/core/Text.h"

void TeamInitController::onStart() {
	nameList1 = engine::split(interfaceText("name.init.list.1"), ",");
	nameList2 = engine::split(interfaceText("name.init.list.2"), ",");
	tipAnimationRender->order = 1;
}

// The name

void TeamInitController::randomTeamName() {
	std::vector<std::string> names;
	for (const std::string& first : nameList1)
		for (const std::string& second : nameList2)
			if (const std::size_t length = engine::length(first + second); length > 0 && length <= MAX_NAME_LENGTH)
				names.push_back(first + second);
	if (!names.empty()) nameInput->setText(names[engine::Random::current().index(names.size())]);
}

// The crest

void TeamInitController::randomTeamIcon() {
	hideTipAnimation();
	const auto spin = [](TeamInitScrollView& wheel) {
		engine::Random& random = engine::Random::current();
		wheel.angleSpeed = float(random.real(100, 500));
		if (random.real(0, 1) < 0.5) wheel.angleSpeed = -wheel.angleSpeed;
		wheel.status = TeamInitScrollView::STATUS_MOVE_QUICK;
	};
	spin(*iconScrollView);
	spin(*iconBgScrollView);
}

void TeamInitController::choseTeamIcon(const std::string& icon) {
	iconName = icon;
	iconSprite->setSprite(icon);
}

void TeamInitController::choseTeamIconBg(const std::string& iconBg) {
	iconBgName = iconBg;
	iconBgSprite->setSprite(iconBg);
}

void TeamInitController::hideTipAnimation() {
	if (tipAnimationRender) tipAnimationRender->destroy();
}

void TeamInitController::leave() {
	PlatformManager::currentPlatform().doLogout();
}

// Founding

Routine TeamInitController::submit() {
	const std::string name = engine::trim(nameInput->text());
	const char* const missing = name.empty()     ? "teamInit.needName"
		: engine::length(name) > MAX_NAME_LENGTH ? "teamInit.nameTooLong"
		: iconBgName.empty()                     ? "teamInit.needIconBorder"
		: iconName.empty()                       ? "teamInit.needIcon"
												 : nullptr;
	if (missing) MainController::instance().showToastMessage(interfaceText(missing));
	if (missing || iconScrollView->status != TeamInitScrollView::STATUS_COMMON ||
		iconBgScrollView->status != TeamInitScrollView::STATUS_COMMON)
		co_return;
	Answer<LoginResponse> founded(
		Net::URL_INIT_TEAM, {{"teamName", name}, {"icon", iconSprite->sprite()}, {"iconBg", iconBgSprite->sprite()}});
	co_await founded;
	if (!founded->success) {
		engine::logWarning("error:" + founded->message);
		co_return;
	}
	engine::logInfo("init success");
	PlatformUtil::znIosCreateRoleSucess(name);
	PlatformManager::currentPlatform().doCheckUserInfo(
		{&MainController::instance(), "founded",
			[](const LoginResult& result) {
				if (result.success) PlatformServices::current().submitChannelExtendData();
				MainController::instance().handleLoginResult(result);
			}},
		*founded);
}
