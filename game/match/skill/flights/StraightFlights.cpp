#include "game/match/ball/Qiu.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/flights/QiuSkillState.h"

// Special shots that fly straight to the goal mouth.

namespace zuqiu {

namespace {

// At one speed.
class YunsuShemenSkillState : public PooledState<YunsuShemenSkillState, QiuSkillState> {
	int netAnimation() const override { return 2; }
};

// Twice as fast once it has two fifths of its way behind it.
class BiansuShemenSkillState : public PooledState<BiansuShemenSkillState, QiuSkillState> {
	void aim() override { allDist = engine::distance(qiu->position(), mudi); }
	void fly() override {
		moveTo(mudi);
		if (engine::distance(qiu->position(), mudi) < allDist * 0.6f) speed = fast;
	}

	float allDist = 0;
};

// Leaps ahead as soon as it is launched.
class DaoguajingouSkillState : public PooledState<DaoguajingouSkillState, QiuSkillState> {
	void turnPage() override {
		constexpr float leap = 50;
		qiu->setPosition(engine::moveTowards(qiu->position(), mudi, leap));
		speed = fast;
		replace(1);
	}
	bool turnsInNet() const override { return true; }
};

// Glides, gathers itself, and bursts forward.
class HuaxiangchongliSkillState : public PooledState<HuaxiangchongliSkillState, QiuSkillState> {
	void aim() override {
		isGliding = true;
		const Vec3& start = qiu->position();
		jiasudian = engine::moveTowards(start, mudi, 0.3f * engine::distance(start, mudi));
	}
	void fly() override {
		moveTo(isGliding ? jiasudian : mudi);
		if (!isGliding || engine::distance(qiu->position(), jiasudian) >= 10) return;
		isGliding = false;
		speed *= 0.4f;
		replace(2, false);
	}
	void turnPage() override {
		if (isGliding) {
			replace(1);
			return;
		}
		speed = fast;
		replace(3);
		silence(0);
		play(1, true);
	}
	bool turnsInNet() const override { return true; }
	int netAnimation() const override { return 4; }

	bool isGliding = true;
	Vec3 jiasudian; // where the glide ends
};

// Vanishes, and reappears nearer to the goal.
class ChonglixiaoshiSkillState : public PooledState<ChonglixiaoshiSkillState, QiuSkillState> {
	void aim() override { sight = Sight::Launched; }
	void fly() override {
		if (sight != Sight::Gone) return moveTo(mudi);
		if (!reaches(xiaoshi)) return;
		sight = Sight::Back;
		speed = fast;
		replace(1, false);
	}
	void turnPage() override {
		if (sight == Sight::Back) {
			replace(2);
			return;
		}
		constexpr float unseen = 70;
		sight = Sight::Gone;
		xiaoshi = engine::moveTowards(qiu->position(), mudi, unseen);
		clearEffects();
	}

	enum class Sight : std::uint8_t { Launched, Gone, Back };
	Sight sight = Sight::Launched;
	Vec3 xiaoshi; // where it reappears
};

template <class State>
using Flight = SkillStateClass<QiuSkillState, State>;
const Flight<YunsuShemenSkillState> even("YunsuShemenSkillState");
const Flight<BiansuShemenSkillState> faster("BiansuShemenSkillState");
const Flight<DaoguajingouSkillState> leaping("DaoguajingouSkillState");
const Flight<HuaxiangchongliSkillState> bursting("HuaxiangchongliSkillState");
const Flight<ChonglixiaoshiSkillState> vanishing("ChonglixiaoshiSkillState");

} // namespace

} // namespace zuqiu
