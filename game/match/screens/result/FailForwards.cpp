#include "game/match/screens/result/FailForwards.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/ForwardUtil.h"

namespace zuqiu {

constexpr float settling = 0.125f, rest = 0.0417f; // seconds

void FailForward::init(float positionX) {
	const Vec3& place = node().position();
	node().setPosition({positionX, place.y, place.z});
	node().setScale(1.81f);
	get<Sprite>()->setAlpha(127 / 255.f);
}

bool FailForward::isOpen() const {
	try {
		VHConstanString::checkLevelLimit(feature);
		return true;
	} catch (const LevelLimitException&) {
		return false;
	}
}

void FailForward::forward() const {
	if (!target.empty()) return ForwardUtil::forward(target);
	MainController::instance().bShowFormation = true;
}

void FailForward::onEnable() {
	start("settle", settle());
}

Routine FailForward::settle() {
	engine::AlphaTween::begin(node(), settling, 1);
	engine::ScaleTween::begin(node(), settling, {0.931f, 0.931f, 0.931f});
	co_await seconds(settling);
	engine::ScaleTween::begin(node(), rest, {1, 1, 1});
}

void FailForwards::showFailForwardObj(bool isDrawLost) {
	if (isDrawLost) title->setText(interfaceText("result.forward.draw"));
	setActive(true);
	start("forwards", toShowForwards());
}

Routine FailForwards::toShowForwards() {
	constexpr float width = 116, middle = 56;
	std::vector<Ref<FailForward>> open;
	for (const auto& one : failForwards)
		if (one->isOpen()) open.push_back(one);
	for (std::size_t i = 0; i < open.size(); ++i) {
		open[i]->init((float(i) + 0.5f - float(open.size()) / 2) * width + middle);
		open[i]->setActive(true);
		co_await seconds(settling);
	}
}

} // namespace zuqiu
