#include "game/data/squad/FootballerSkillView.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/skill/SkillTables.h"

#include <map>

// Skills that strike opponents from where the player stands.

namespace zuqiu {

namespace {

enum class On : std::uint8_t { Himself, Targets };

struct Strike {
	Whom whom;
	On effect = On::Himself;    // who shows the effects
	On body = On::Himself;      // and whose body plays along, if the skill has an animation for it
	bool strikesAtOnce = false; // the statuses come before the animation, not after it
	bool aimsAtTheEnd = false;
};

const std::map<std::string, Strike, std::less<>> strikes{
	{"DanrenXuanyunSkillEffectState", {.whom = Whom::Challenger, .effect = On::Targets, .body = On::Targets}},
	{"JiansuguorenSkillEffectState", {.whom = Whom::Challenger}},
	{"ShimingSkillEffectState", {.whom = Whom::Challenger}},
	{"JifeiSkillEffectState", {.whom = Whom::Challenger, .strikesAtOnce = true}},
	{"JituiSkillEffectState", {.whom = Whom::Challenger, .strikesAtOnce = true}},
	{"XuanyunSkillEffectState", {.whom = Whom::InRange, .effect = On::Targets, .body = On::Targets}},
	{"BingdongSkillEffectState", {.whom = Whom::InRange, .aimsAtTheEnd = true}},
	{"JiansufangshouSkillEffectState", {.whom = Whom::Carrier, .effect = On::Targets}},
	{"WufachuanqiuSkillEffectState", {.whom = Whom::Carrier, .effect = On::Targets}},
};

class StrikeEffect : public PooledState<StrikeEffect, EffectSkillState> {
	void prepare() override {
		how = &strikes.find(SkillEffect::find(skill->skillId)->state)->second;
		targets = aim(how->whom);
	}

	void strike() override {
		if (targets.empty() && !how->aimsAtTheEnd) return finish();
		if (how->strikesAtOnce) giveAll();
		const bool isPlayedAlong = texiaoAnimations[0].starts_with("ren_");
		if (isPlayedAlong)
			for (const Qiuyuan* player : those(how->body))
				player->qiuyuanModel->skeletonAnimation->queue(2, texiaoAnimations[0], false);
		engine::Figure* last = nullptr;
		for (const Qiuyuan* player : those(how->effect))
			for (std::size_t i = isPlayedAlong; i < texiaoAnimations.size(); ++i)
				// The first one in front of him, the others behind him.
				last = &show(*player, i == std::size_t(isPlayedAlong) ? 1 : -1, texiaoAnimations[i], false);
		listenTo(*last);
	}

	void animationStep(engine::Figure&, int) override {
		if (how->aimsAtTheEnd) targets = aim(how->whom);
		if (!how->strikesAtOnce) giveAll();
		finish();
	}

	std::vector<Qiuyuan*> those(On on) const { return on == On::Targets ? targets : std::vector{qiuyuan}; }
	void giveAll() const {
		for (Qiuyuan* target : targets) giveStatuses(*skill, *target);
	}

	const Strike* how = nullptr;
	std::vector<Qiuyuan*> targets;
};

const SkillStateNames<QiuyuanSkillState, StrikeEffect> entered(strikes);

} // namespace

} // namespace zuqiu
