#include "game/match/ball/Qiu.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/flights/QiuSkillState.h"

#include <algorithm>
#include <cmath>
#include <deque>
#include <numbers>

// Special shots that take a winding way to the goal mouth.

namespace zuqiu {

namespace {

constexpr float pi = std::numbers::pi_v<float>;

// Comes round in an arc, like a boomerang.
class HuilidaoSkillState : public PooledState<HuilidaoSkillState, QiuSkillState> {
	void aim() override;
	void fly() override;
	int netAnimation() const override { return 2; }

	Vec3 mudi2;                          // where the arc ends, in front of the goal
	Vec3 center;                         // what the ball turns around
	Vec3 qidianRelCenter, mudiRelCenter; // both ends of the arc, relative to it
	float allTime = 0;
	double time = 0;
	bool isTurning = true;
};

void HuilidaoSkillState::aim() {
	const Vec3 qidian = qiu->position();
	const float side = qidian.y > 0 ? 1.f : -1.f;
	mudi2 = mudi + Vec3{mudi.x > 0 ? -30.f : 30.f, -20 * side};
	const float distance = engine::distance(qidian, mudi2);
	center = (qidian + mudi2) / 2 + Vec3{0, distance / 2 * side};
	qidianRelCenter = qidian - center;
	mudiRelCenter = mudi2 - center;
	allTime = distance / slow;
	time = 0;
	isTurning = true;
	leadOutOf(mudi2);
}

// The direction turns evenly, through the smaller angle, while the length changes evenly.
static Vec3 between(const Vec3& from, const Vec3& to, float part) {
	const float start = std::atan2(from.y, from.x);
	const float turn = std::remainder(std::atan2(to.y, to.x) - start, 2 * pi);
	const float length = std::lerp(from.length(), to.length(), part);
	return Vec3{std::cos(start + turn * part), std::sin(start + turn * part)} * length;
}

void HuilidaoSkillState::fly() {
	if (!isTurning) return moveTo(mudi);
	time += deltaTime;
	const float part = allTime > 0 ? std::min(float(time) / allTime, 1.f) : 1;
	qiu->setPosition(center + between(qidianRelCenter, mudiRelCenter, part));
	if (engine::distance(qiu->position(), mudi2) >= 2) return;
	qiu->setPosition(mudi2);
	isTurning = false;
}

// Zigzags across the pitch, as a tornado does.
class LongjuanfengSkillState : public PooledState<LongjuanfengSkillState, QiuSkillState> {
	void aim() override {
		lujing.clear();
		const Vec3 start = qiu->position();
		const float length = std::abs(mudi.x - start.x) - 20;
		const float ahead = mudi.x > 0 ? 1.f : -1.f;
		constexpr std::size_t mostTurns = 10;
		for (float way = 0; length > 0 && lujing.size() < mostTurns;) {
			const float across = randomBetween(0, 120) - 60;
			way += randomBetween(0, length / 2);
			if (way > length) break;
			lujing.push_back({start.x + ahead * way, across});
		}
		leadOutOf(lujing.empty() ? start : lujing.back());
	}
	void fly() override {
		if (lujing.empty()) return moveTo(mudi);
		if (reaches(lujing.front())) lujing.pop_front();
	}
	void turnPage() override { replace(1, true, Turning::Never); }

	std::deque<Vec3> lujing; // where it turns
};

// Leaps over the grass like a flying fish, and dives for the goal at the end.
class YuyuetouqiuSkillState : public PooledState<YuyuetouqiuSkillState, QiuSkillState> {
	void aim() override;
	void fly() override;
	void leap();
	void touchDown();
	int netAnimation() const override { return 5; }

	static constexpr float height = 70;     // half the height of a leap
	static constexpr float param = 60 / pi; // a leap every 120 units

	Vec3 qidian;
	float allDist = 0; // this far from the start it dives
	bool leaps = true;
	bool langhua = false; // it touches the ground
};

void YuyuetouqiuSkillState::aim() {
	constexpr float dive = 150;
	qidian = {qiu->position().x, qiu->position().y};
	allDist = engine::distance(qidian, mudi) - dive;
	leaps = true;
	langhua = false;
}

void YuyuetouqiuSkillState::fly() {
	if (leaps)
		leap();
	else
		moveTo(mudi);
}

// Slow at the top and the bottom of a leap, and faster down than up.
static float speedOfLeap(float z, bool isFalling, float speed) {
	constexpr float top = -62, bottom = -8;
	if (z > top && z < bottom) return speed * (isFalling ? 0.9f : 0.7f);
	return z < top ? speed * 0.4f : z > bottom ? speed * 0.1f : speed;
}

void YuyuetouqiuSkillState::leap() {
	const Vec3 place = qiu->position();
	const Vec3 onGround{place.x, place.y};
	const float angle = engine::distance(qidian, onGround) / param;
	const bool isFalling = std::cos(angle) >= 0;
	showShadow(!isFalling);
	const Vec3 next = engine::moveTowards(onGround, mudi, speedOfLeap(place.z, isFalling, speed) * deltaTime);
	const float z = height * (std::sin(angle) - 1);
	qiu->setPosition({next.x, next.y, z});
	const bool touches = !std::exchange(langhua, z > -8) && langhua;
	if (touches) touchDown();
	const bool hasArrived = engine::distance(next, mudi) < 1; // headed from so near that it never came down
	if (!hasArrived && !(touches && engine::distance(next, qidian) > allDist)) return;
	leaps = false;
	showShadow(true);
	play(1, true);
}

void YuyuetouqiuSkillState::touchDown() {
	for (const auto& [splash, zIndex] : {std::pair{2, 0}, {3, 1}, {4, -1}}) leaveMark(std::size_t(splash), zIndex);
}

template <class State>
using Flight = SkillStateClass<QiuSkillState, State>;
const Flight<HuilidaoSkillState> boomerang("HuilidaoSkillState");
const Flight<LongjuanfengSkillState> tornado("LongjuanfengSkillState");
const Flight<YuyuetouqiuSkillState> flyingFish("YuyuetouqiuSkillState");

} // namespace

} // namespace zuqiu
