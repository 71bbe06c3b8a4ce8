#pragma once

#include "game/match/skill/SkillStates.h"

namespace zuqiu {

// Looks twice a second of running play whether the moment for the player's skill has come, and then rests for a while.
class SituationWatch : public QiuyuanConditionSkillState {
public:
	void enter() override;
	void excute() override;

protected:
	virtual bool holds() const = 0;
	virtual bool isHalted() const;

private:
	void checkChufaJineng();

	double time = 0; // since the last look, or since the rest began
	bool cd = false; // resting
};

// Whether a skill triggers now, by its chance and by what bonds make of it.
bool drawTrigger(const FootballerSkillView& skill, const Qiudui& qiudui);

} // namespace zuqiu
