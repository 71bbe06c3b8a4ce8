#pragma once

#include "game/match/skill/SkillStates.h"

namespace zuqiu {

// Checks twice a second of play whether the moment for the player's skill has come. Once triggered, it rests a while.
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

// Draws whether a skill triggers now, by its chance and what bonds do to that.
bool drawTrigger(const FootballerSkillView& skill, const Qiudui& qiudui);

} // namespace zuqiu
