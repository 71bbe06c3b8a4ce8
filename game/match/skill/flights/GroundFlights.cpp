#include "game/match/ball/Qiu.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/flights/QiuSkillState.h"

// Special shots that touch the ground short of the goal.

namespace zuqiu {

namespace {

class GroundFlight : public QiuSkillState {
protected:
	void headFor(const Vec3& place) { qiu->velocity = (place - qiu->position()).normalized() * slow; }
	// The point on the ground lies in front of the goal mouth, and `nearer` units closer to the camera.
	void aimAtGround(float nearer) {
		constexpr float before = 100;
		const Vec3& start = qiu->position();
		jidi = mudi + (start - mudi).normalized() * before - Vec3{0, nearer};
		headFor(jidi);
		leadOutOf(jidi);
	}

	Vec3 jidi;
};

// Drops, rests for a moment, and rebounds into the goal.
class FantanqiuSkillState : public PooledState<FantanqiuSkillState, GroundFlight> {
	void aim() override {
		leg = Leg::Down;
		aimAtGround(50);
	}
	void fly() override {
		if (leg == Leg::Up) return moveTo(mudi);
		if (leg == Leg::Resting || !reaches(jidi)) return;
		leg = Leg::Resting;
		qiu->velocity = {};
		replace(2, false, Turning::Never);
		silence(0);
		play(1, false);
	}
	void turnPage() override {
		if (leg == Leg::Down) {
			replace(1);
			return;
		}
		leg = Leg::Up;
		speed = fast;
		headFor(mudi);
		replace(3);
		leaveMark(4, -1);
		play(2, false);
	}

	enum class Leg : std::uint8_t { Down, Resting, Up };
	Leg leg = Leg::Down;
};

// Dives under the pitch and bursts out of it in front of the goal.
class TiediSkillState : public PooledState<TiediSkillState, GroundFlight> {
	void aim() override {
		isOut = false;
		aimAtGround(10);
	}
	void fly() override {
		if (isOut) return moveTo(mudi);
		const bool isThere = engine::distance(qiu->position(), jidi) < 2;
		moveTo(jidi);
		if (isThere) burstOut();
	}
	void turnPage() override {
		speed = slow * 0.6f;
		showShadow(false);
		replace(1);
	}
	void burstOut() {
		isOut = true;
		speed = fast;
		headFor(mudi);
		showShadow(true);
		replace(3);
		leaveMark(2, 0);
		play(1, true);
	}
	int netAnimation() const override { return 4; }
	void arrive() override { score(); } // its last animation has played in the net

	bool isOut = false;
};

const SkillStateClass<QiuSkillState, FantanqiuSkillState> pinball("FantanqiuSkillState");
const SkillStateClass<QiuSkillState, TiediSkillState> mole("TiediSkillState");

} // namespace

} // namespace zuqiu
