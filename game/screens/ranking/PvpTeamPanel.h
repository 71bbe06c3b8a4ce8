#pragma once

#include "game/app/widgets/SectionWithStarView.h"
#include "game/net/responses/PvpUser.h"

// One of the two teams of a match that is about to begin.
class PvpTeamPanel : public Component {
public:
	void show(const PvpUser& team);

private:
	BIND(PvpTeamPanel, icon, iconBg, level, teamName, fightCapacity, winRate, section)

	Ref<Sprite> icon, iconBg;
	Ref<Label> level, teamName, fightCapacity, winRate;
	Ref<SectionWithStarView> section;
};
