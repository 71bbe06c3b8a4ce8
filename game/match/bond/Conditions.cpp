#include "engine/core/Numbers.h"
#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/bond/YuanfenState.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/team/Qiudui.h"

// Everything that bonds wait for. Most conditions are an event, what it must be about, and how often it must happen.

namespace zuqiu {

namespace {

// What the event must be about

using Meant = bool (*)(const YuanfenConditionState& bond, const MatchEvent& event);

bool any(const YuanfenConditionState&, const MatchEvent&) {
	return true;
}

bool isSkillShot(const YuanfenConditionState&, const MatchEvent& event) {
	return event.qiuyuan && event.qiuyuan->buff.chufaShemenSkill;
}

bool isGoalAgainst(const YuanfenConditionState& bond, const MatchEvent&) {
	return bond.qiudui->group != bond.qiudui->qiu->group; // the ball's side is the one that scored
}

bool isForward(const YuanfenConditionState&, const MatchEvent& event) {
	return event.qiuyuan && event.qiuyuan->type == Yundongyuan::TYPE_QIANFENG;
}

bool isUsers(const YuanfenConditionState& bond, const MatchEvent&) {
	return bond.qiudui->isMyTeam;
}

bool isManagedOpponent(const YuanfenConditionState& bond, const MatchEvent&) {
	return !bond.qiudui->qiuchang->input.isPve && !bond.qiudui->isMyTeam;
}

bool isSkill(const YuanfenConditionState&, const MatchEvent& event) {
	return event.skill;
}

template <bool (*isOfKind)(std::int64_t skillId)>
bool isSkillOf(const YuanfenConditionState&, const MatchEvent& event) {
	return event.skill && isOfKind(event.skill->id);
}

template <bool (*isOfKind)(std::int64_t skillId)>
bool isGreatSkillOf(const YuanfenConditionState&, const MatchEvent& event) {
	if (!event.skill || !isOfKind(event.skill->id)) return false;
	const std::string& quality = event.skill->qualityType;
	return quality == "ORANGE" || quality == "PURPLE" || quality == "RED";
}

constexpr Meant isSave = isSkillOf<&ShoumenyuanSkillStateFactory::checkPujiuSkill>;
constexpr Meant isVanishing = isSkillOf<&JingongSkillStateFactory::checkShunyiSkill>;
constexpr Meant isShotSkill = isSkillOf<&JingongSkillStateFactory::checkShemenSkill>;
constexpr Meant isGreatDefence = isGreatSkillOf<&FangshouSkillStateFactory::checkFangshouSkill>;
constexpr Meant isGreatDribble = isGreatSkillOf<&JingongSkillStateFactory::checkDaiqiuSkill>;

// How often it must happen

class EveryTime : public YuanfenConditionState {
public:
	explicit EveryTime(Meant isMeant = any) : isMeant(isMeant) {}
	bool checkOnce(const MatchEvent& event) override { return isMeant(*this, event); }

private:
	Meant isMeant;
};

class WithLuck : public EveryTime {
public:
	using EveryTime::EveryTime;
	bool checkOnce(const MatchEvent& event) override { return EveryTime::checkOnce(event) && isLucky(); }
};

class EverySoMany : public EveryTime {
public:
	using EveryTime::EveryTime;
	void reset() override { count = 0; }
	bool checkOnce(const MatchEvent& event) override { return EveryTime::checkOnce(event) && ++count >= needed(); }

protected:
	virtual float needed() const { return yuanfen->getConditionValue(); }

	int count = 0;
};

// If the number needed is 0, any event of the type will do, whatever it is about.
class EverySoManyOrNone : public EverySoMany {
public:
	using EverySoMany::EverySoMany;
	bool checkOnce(const MatchEvent& event) override { return EverySoMany::checkOnce(event) || count >= needed(); }
};

class EveryWholeNumber : public EverySoMany {
public:
	using EverySoMany::EverySoMany;

protected:
	float needed() const override { return float(engine::roundNearest(yuanfen->getConditionValue())); }
};

// The badge flashes for each one that counts.
class EverySoManyMisses : public EverySoMany {
public:
	bool checkOnce(const MatchEvent& event) override {
		yuanfenState->setStateTrigger(true, true);
		return EverySoMany::checkOnce(event);
	}
};

const YuanfenCondition<EverySoManyOrNone> skillShots(102, MainType::WhenShemen, isSkillShot);
const YuanfenCondition<EverySoMany> bowledOver(104, MainType::WhenJifei);
const YuanfenCondition<EverySoManyMisses> misses(105, MainType::WhenPuqiu);
const YuanfenCondition<EverySoMany> challenges(106, MainType::WhenDaren);
const YuanfenCondition<EverySoMany> falls(107, MainType::WhenShuaidao);
const YuanfenCondition<EverySoMany> shots(108, MainType::WhenShemen);
const YuanfenCondition<EverySoMany> goalsAgainst(111, MainType::WhenJinqiu, isGoalAgainst);
const YuanfenCondition<EveryTime> goal(112, MainType::WhenJinqiu);
const YuanfenCondition<EveryTime> managedOpponent(114, MainType::WhenKaichang, isManagedOpponent);
const YuanfenCondition<EveryTime> greatDefence(116, MainType::WhenUseSkill, isGreatDefence);
const YuanfenCondition<EveryTime> greatDribble(117, MainType::WhenUseSkill, isGreatDribble);
const YuanfenCondition<EverySoManyOrNone> saves(118, MainType::WhenUseSkill, isSave);
const YuanfenCondition<WithLuck> exhaustion(129, MainType::WhenMeinengliang);
const YuanfenCondition<WithLuck> challenge(130, MainType::WhenDaren);
const YuanfenCondition<WithLuck> otherChallenge(131, MainType::WhenDaren);
const YuanfenCondition<EveryTime> usersSkill(133, MainType::WhenUseSkill, isUsers);
const YuanfenCondition<EveryTime> vanishing(136, MainType::WhenUseSkill, isVanishing);
const YuanfenCondition<EveryWholeNumber> challengedForwards(138, MainType::WhenBeida, isForward);
const YuanfenCondition<WithLuck> challenged(140, MainType::WhenBeida);
const YuanfenCondition<EveryTime> kickOff(141, MainType::WhenKaichang);
const YuanfenCondition<WithLuck> highBall(142, MainType::WhenGaokongqiu);
const YuanfenCondition<WithLuck> opponentsShotSkill(143, MainType::WhenDuishouUseSkill, isShotSkill);
const YuanfenCondition<WithLuck> opponentsSkill(144, MainType::WhenDuishouUseSkill, isSkill);
const YuanfenCondition<WithLuck> goalAgainst(145, MainType::WhenJinqiu, isGoalAgainst);

// A shot with a team-mate close by.
class ShotInCompany : public YuanfenConditionState {
public:
	bool checkOnce(const MatchEvent& event) override {
		return event.qiuyuan && matesWithin(yuanfen->getConditionValue(), *event.qiuyuan) > 0;
	}
};
const YuanfenCondition<ShotInCompany> shotInCompany(101, MainType::WhenShemen);

// Something that has to last. Its event comes in every frame in which it does.

class Lasting : public YuanfenConditionState {
public:
	void reset() override { time = 0; }

protected:
	float time = 0; // so far
};

class Sprints : public Lasting {
public:
	bool checkOnce(const MatchEvent&) override {
		return (time += MatchObject::deltaTime) > yuanfen->getConditionValue();
	}
};
const YuanfenCondition<Sprints> sprints(103, MainType::WhenJiasu);

class LastSeconds : public YuanfenConditionState {
public:
	bool checkOnce(const MatchEvent&) override {
		const Qiuchang& match = *qiudui->qiuchang;
		return match.gameTime - match.getPassSeconds() < yuanfen->getConditionValue();
	}
};
const YuanfenCondition<LastSeconds> lastSeconds(109, MainType::WhenCountdown);

class Seconds : public Lasting {
public:
	bool checkOnce(const MatchEvent&) override {
		return (time += MatchObject::deltaTime) >= yuanfen->getConditionValue();
	}
};
const YuanfenCondition<Seconds> seconds(110, MainType::WhenCountdown);

// The bond's own footballers on the ball. Each challenge of theirs counts as half a second.
class OwnDribbles : public Lasting {
public:
	bool checkOnce(const MatchEvent& event) override {
		if (!yuanfen->isYuanfenQiuyuan(event.footballerId)) return false;
		return (time += float(event.time)) >= yuanfen->getConditionValue();
	}
};
const YuanfenCondition<OwnDribbles> ownDribbles(115, MainType::WhenDaiqiuOrDaren);

// The team has the ball, and nobody challenges it.
class Unchallenged : public Lasting {
public:
	bool checkOnce(const MatchEvent&) override {
		if (std::exchange(qiudui->yuanfenBuff.flag_134_duikang, false))
			time = 0;
		else if (time > yuanfen->getConditionValue())
			return true;
		else
			time += MatchObject::deltaTime;
		return false;
	}
};
const YuanfenCondition<Unchallenged> unchallenged(134, MainType::WhenDaiqiu);

} // namespace

} // namespace zuqiu
