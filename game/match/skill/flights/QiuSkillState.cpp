#include "game/match/skill/flights/QiuSkillState.h"

#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/ball/QiuModel.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/scenery/QiumenModel.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/skill/SkillTables.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>
#include <cmath>

namespace zuqiu {

void QiuSkillState::enter() {
	look = SkillFlight::find(skill->skillId);
	SkeletonFactory::loadQiuMaterail(look->material);
	course = Course::Waiting;
	speed = slow;
	velocity.z = 0;
	qiu->status.feixing = qiu->status.sheMenStatus = true;
	qiu->status.sheMenSuccess = isShemenSuccess;
	qiu->velocity = velocity;
	qiu->tPosition = mudi;
	showShadow(false);
	leadOutOf(qiu->position());
	aim();
}

void QiuSkillState::excute() {
	knockAway();
	pinMarks();
	switch (course) {
	case Course::Waiting:
		if (!qiu->status.xuliStatus) launch();
		break;
	case Course::Flying:
		fly();
		break;
	case Course::IntoNet:
		if (reaches(powangdian)) tearNet();
		break;
	case Course::ToItsBack:
		if (!reaches(zhongdian)) break;
		course = Course::Arrived;
		arrive();
		break;
	case Course::Arrived:
		break;
	}
	if (!qiu->status.menqianPanding || course > Course::Flying) return;
	course = Course::IntoNet;
	showShadow(true);
}

void QiuSkillState::exit() {
	stopListening();
	clearEffects();
	for (const Mark& mark : std::exchange(marks, {})) qiu->qiuModel->removeQiuSkillModel(mark.effect.get());
	for (std::size_t sound = 0; sound < look->sounds.size(); ++sound) silence(sound);
	SkeletonFactory::unloadQiuMaterail(look->material);
	qiu->status.sheMenStatus = qiu->status.sheMenSuccess = false;
	qiu->qiuModel->showBall(true);
	showShadow(true);
}

void QiuSkillState::launch() {
	course = Course::Flying;
	qiu->qiuModel->showBall(false);
	showShadow(true);
	replace(0, false);
	play(0, true);
}

void QiuSkillState::animationStep(engine::Figure&, int) {
	stopListening();
	if (course == Course::Arrived)
		score();
	else if (course == Course::Flying || turnsInNet())
		turnPage();
	else
		replace(1); // it was judged before its launch had played out
}

// Knocks over each opponent that it passes, once.
void QiuSkillState::knockAway() {
	Qiudui& shooters = qiu->qiuchang->qiudui(qiu->group);
	constexpr float reach = 40;
	for (Qiuyuan* player : *shooters.duishou) {
		if (player->buff.beiqiuJifei || engine::distance(qiu->position(), player->position()) >= reach) continue;
		player->addSkillState(StatusSkillStateFactory::getBeiqiujifeiState(*player));
		shooters.yuanfenExcute(MainType::WhenJifei);
	}
}

// The way

void QiuSkillState::moveTo(const Vec3& place) {
	qiu->setPosition(engine::moveTowards(qiu->position(), place, speed * deltaTime));
}

bool QiuSkillState::reaches(const Vec3& place) {
	moveTo(place);
	if (engine::distance(qiu->position(), place) >= 2) return false;
	qiu->setPosition(place);
	return true;
}

void QiuSkillState::leadOutOf(const Vec3& place) {
	constexpr float behindNet = 582, halfWidth = 84, steepest = 1000;
	const Vec3 way = mudi - place;
	const auto isZero = [](float part) { return std::abs(part) <= 0.001f; };
	const float slope = !isZero(way.x) ? way.y / way.x : !isZero(way.y) ? std::copysign(steepest, way.y) : 0;
	const float x = qiu->group == Qiuchang::GROUP_LEFT ? -behindNet : behindNet;
	zhongdian = {x, std::clamp(place.y + slope * (x - place.x), -halfWidth, halfWidth)};
	powangdian = (mudi + zhongdian) / 2;
}

void QiuSkillState::tearNet() {
	course = Course::ToItsBack;
	const Qiuchang& pitch = *qiu->qiuchang;
	(qiu->position().x > 0 ? pitch.rightQiumen : pitch.leftQiumen)->qiumenModel->powang(powangdian.y);
	const int animation = netAnimation();
	if (animation >= 0 && !look->animations[std::size_t(animation)].empty()) replace(std::size_t(animation));
}

void QiuSkillState::arrive() {
	replace(look->animations.size() - 1, false, Turning::Never);
}

void QiuSkillState::score() {
	Qiuchang& pitch = *qiu->qiuchang;
	qiu->tingzhi();
	pitch.goal();
}

// What is seen and heard

QiuSkillModel& QiuSkillState::show(std::size_t animation, int zIndex, bool isRepeated, Turning turning) {
	QiuSkillModel& shown = QiuSkillModel::generateModel(turning == Turning::WithFlight);
	qiu->qiuModel->addQiuSkillModel(shown, zIndex);
	shown.skeletonAnimation->set(0, look->animations[animation], isRepeated);
	return shown;
}

engine::Figure& QiuSkillState::replace(std::size_t animation, bool isRepeated, Turning turning) {
	clearEffects();
	effect = &show(animation, 0, isRepeated, turning);
	if (!isRepeated) listenTo(*effect->skeletonAnimation);
	return *effect->skeletonAnimation;
}

void QiuSkillState::clearEffects() {
	stopListening();
	qiu->qiuModel->removeQiuSkillModel(std::exchange(effect, nullptr).get());
}

void QiuSkillState::leaveMark(std::size_t animation, int zIndex) {
	marks.push_back({&show(animation, zIndex, false, Turning::Never), qiu->position()});
	pinMarks();
}

// Marks stay where they were left, although their pictures hang on the ball.
void QiuSkillState::pinMarks() {
	if (!qiu->qiuchang->isSeen()) return;
	for (const auto& [mark, place] : marks) {
		const Vec2 onScreen = qiu->qiuchang->toScreen(place);
		const Vec3& ball = qiu->qiuModel->node().position();
		mark->node().setPosition({onScreen.x - ball.x, onScreen.y - ball.y, mark->node().position().z});
	}
}

void QiuSkillState::showShadow(bool shown) {
	qiu->qiuyingModel->setActive(shown);
}

void QiuSkillState::play(std::size_t sound, bool isRepeated) {
	if (sound < look->sounds.size()) qiu->qiuchang->playSound(look->sounds[sound], isRepeated);
}

void QiuSkillState::silence(std::size_t sound) {
	if (sound < look->sounds.size()) qiu->qiuchang->stopSound(look->sounds[sound]);
}

} // namespace zuqiu
