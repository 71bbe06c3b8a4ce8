#include "game/match/player/YundongyuanModel.h"

#include "engine/graphics/Areas.h"
#include "engine/graphics/Screen.h"
#include "game/app/display/ColorUtils.h"
#include "game/app/display/FootballerFigure.h"
#include "game/match/pitch/Pitch.h"
#include "game/match/player/YundongyuanProfile.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/skill/SkillModel.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace zuqiu {

BOUND_MEMBERS(YundongyuanModel, model, skeletonAnimation, skillAnimation, positionSprite, myTeamSprite, namePlate,
	nameLabel, nameTag, shoutView, shoutIcon, shoutTextLabel, hanhuaView, hanhuaTextLabel)
BOUND_HANDLERS(YundongyuanModel)

void YundongyuanModel::onCreate() {
	if (model) return;
	model = &node();
	skeletonAnimation = &node().add<engine::Figure>();
	skeletonAnimation->setSkeleton("qiuyuan");
}

void YundongyuanModel::onUpdate() {
	if (hanhuaTime <= 0) return;
	hanhuaTime -= MatchObject::deltaTime;
	if (hanhuaTime <= 0) hideHanhua();
}

// His body is put together from the parts that his card names.
void YundongyuanModel::initWithSkin(const std::map<std::string, std::string>& skin, const std::string& skinName) {
	skillModels.clear();
	dressFigure(*skeletonAnimation, skinName, skin);
}

std::string YundongyuanModel::generateSkillSkin(std::int64_t skillId) {
	return "jineng_" + std::to_string(skillId);
}

void YundongyuanModel::initWithSkill(std::int64_t skillId) {
	if (skillAnimation) SkeletonFactory::initSkillSkin(generateSkillSkin(skillId));
}

void YundongyuanModel::popSkill(std::int64_t skillId) {
	if (!skillAnimation) return;
	skillAnimation->setSkin(generateSkillSkin(skillId));
	skillAnimation->queue(0, "jinengtubiao_1_1_1", false);
}

void YundongyuanModel::addSkillModel(SkillModel* skillModel) {
	engine::Node& effect = skillModel->node();
	effect.setParent(*model);
	effect.setPosition({0, 0, -skillModel->zIndex});
	effect.setScale(1);
	effect.setRotation({});
	skillModel->skeletonAnimation->order = -5;
	skillModels.push_back(skillModel);
}

void YundongyuanModel::removeSkillModel(SkillModel* skillModel) {
	if (!skillModel) return;
	std::erase(skillModels, Ref<SkillModel>(skillModel));
	skillModel->destroy();
}

void YundongyuanModel::clearSkillModels() {
	for (const auto& effect : std::exchange(skillModels, {})) effect->destroy();
}

void YundongyuanModel::stand(const Pitch& pitch, const Vec3& place, bool looksRight, bool inFront) {
	constexpr float leap = 30;
	Vec3 way = place - std::exchange(lastPlace, place);
	if (way.length() > leap) { // placed for a restart of play, he stands there at once
		way = {};
		stillFrames = shortStop;
	}
	// A half turn also swaps the effects in front of him with those behind him.
	const Vec3& tilt = model->rotation();
	model->setRotation({tilt.x, looksRight ? 0.f : 180.f, tilt.z});
	for (const auto& effect : skillModels) {
		const Vec3& beside = effect->node().position();
		effect->node().setPosition({beside.x, beside.y, looksRight ? -effect->zIndex : effect->zIndex});
	}
	constexpr float beforeAll = -501, partOfWay = 0.2f;
	aside += (wantedAside - aside) * partOfWay;
	const Vec2 onScreen = pitch.toScreen(place);
	node().setPosition({onScreen.x + aside, onScreen.y, inFront ? beforeAll : place.y});
	runOrRest(way, looksRight);
}

// His legs fit the way he goes, and nobody runs on the spot. While a skill waits for the end of one of his animations,
// he is left alone.
void YundongyuanModel::runOrRest(const Vec3& way, bool looksRight) {
	constexpr float slow = 55, fast = 75, partOfWay = 0.2f;
	const float speed = way.length() / MatchObject::deltaTime;
	stillFrames = speed == 0 ? stillFrames + 1 : 0;
	// Whoever is jostled doesn't change his step with every push.
	if (speed > 0) usualSpeed = std::lerp(usualSpeed, speed, partOfWay);
	if (usualSpeed < slow) gait = "jog";
	if (usualSpeed > fast) gait = "run";
	const std::string playing = skeletonAnimation->playing();
	const bool runs = playing == "run" || playing == "jog";
	skeletonAnimation->pace = runs ? paceFor(looksRight ? way : -way, speed) : 1;
	if (!skeletonAnimation->end.empty()) return;
	if (speed > 0 && (runs || playing == "Standing") && playing != gait) skeletonAnimation->set(0, gait, true);
	if (stands() && runs) skeletonAnimation->set(0, "Standing", true);
}

// It changes little by little. Whoever has just turned back still looks where he came from, and runs backwards.
float YundongyuanModel::paceFor(const Vec3& forwards, float speed) const {
	constexpr float jogging = 50, running = 100, slowest = 0.8f, fastest = 1.3f, partOfWay = 0.2f;
	const float pace = std::clamp(speed / (gait == "jog" ? jogging : running), slowest, fastest);
	const bool isBackwards = forwards.x < -std::abs(forwards.y);
	return std::lerp(skeletonAnimation->pace, isBackwards ? -pace : pace, partOfWay);
}

// Texts around him

void YundongyuanModel::showPlayer(const YundongyuanProfile& player, bool isMyTeam) {
	if (!nameLabel) return;
	nameLabel->setText(player.nickName);
	nameLabel->color = ColorUtils::loadQualityColor(player.quality);
	positionSprite->setSprite(player.type);
	myTeamSprite->setActive(isMyTeam);
	shoutView->setSprite(isMyTeam ? "shout_bg" : "shout_bg_theirs");
	shoutPlace = shoutView->node().position();

	constexpr float besideName = 30; // room for the badge
	engine::Node& badge = positionSprite->node();
	const float left = nameLabel->textSize().x / 2 + besideName;
	badge.setPosition({-left + besideName / 2, badge.position().y, badge.position().z});
	engine::Node& name = nameLabel->node();
	name.setPosition({besideName / 2, name.position().y, name.position().z});
	namePlate->setSize({2 * left, namePlate->height()});
}

void YundongyuanModel::fill(engine::Sprite& bar, double part) {
	engine::Node& node = bar.node();
	node.setScale({float(part), 1, 1});
	node.setPosition({float(part - 1) * bar.width() / 2, node.position().y, node.position().z});
}

void YundongyuanModel::showShout(const std::string& message, std::int64_t skillId) {
	if (!shoutView) return;
	hideHanhua();
	shoutIcon->setSprite(generateSkillSkin(skillId));
	shoutTextLabel->setText(message);
	shoutView->setActive(true);
}

void YundongyuanModel::hideShout() {
	if (shoutView) shoutView->setActive(false);
}

void YundongyuanModel::showHanhua(const std::string& message) {
	if (!hanhuaView || isAtBall || shoutView->isActive()) return;
	constexpr float besideWords = 22;
	hanhuaTextLabel->setText(message);
	hanhuaView->setSize({hanhuaTextLabel->textSize().x + 2 * besideWords, hanhuaView->height()});
	hanhuaView->setActive(true);
	hanhuaTime = hanhuaLength;
}

void YundongyuanModel::hideHanhua() {
	hanhuaTime = 0;
	if (hanhuaView) hanhuaView->setActive(false);
}

static bool isWhole(const engine::Rect& area) {
	if (!engine::Screen::exists()) return true;
	const engine::Rect screen = engine::Screen::current().visible();
	return screen.contains({area.left, area.bottom}) && screen.contains({area.right(), area.top()});
}

void YundongyuanModel::makeRoom(Vec2 ball, const std::vector<engine::Rect>& taken) {
	constexpr Vec2 room{150, 150}; // a player with his name
	const engine::Rect atBall = engine::Rect::around(ball + Vec2{0, room.y / 2}, room);
	const auto meets = [](const engine::Rect& a, const engine::Rect& b) { return !isEmpty(common(a, b)); };
	const auto isSeen = [&](const engine::Sprite& words) {
		const engine::Rect area = onScreen(words.node(), words.bounds());
		return isWhole(area) && !meets(area, atBall) &&
			std::ranges::none_of(taken, [&](const engine::Rect& other) { return meets(area, other); });
	};
	if (hanhuaTime > 0 && !isSeen(*hanhuaView)) hideHanhua();
	if (nameTag) nameTag->setActive(isSeen(*namePlate));
	if (!shoutView || !shoutView->isActive()) return;

	engine::Node& shout = shoutView->node();
	shout.setPosition(shoutPlace);
	for (const engine::Rect& other : taken) {
		const engine::Rect area = onScreen(shout, shoutView->bounds());
		if (!meets(area, other)) continue;
		const float away = other.centre().y < 0 ? other.top() - area.bottom : other.bottom - area.top();
		shout.setPosition(shout.position() + Vec3{0, away});
	}
}

} // namespace zuqiu
