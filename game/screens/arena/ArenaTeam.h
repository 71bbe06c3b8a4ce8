#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/PvpUserWithArena.h"

// What every list of the arena shows of a team: badge, name, level and grade.
class ArenaTeam : public Component {
public:
	PvpUserWithArena puwa;

	void init(const PvpUserWithArena& team);

private:
	BIND(ArenaTeam, icon, iconBg, level, teamName, section)
	HANDLERS(ArenaTeam, clickDetail)

	void clickDetail(); // shows its footballers

	Ref<Sprite> icon, iconBg;
	Ref<Label> level, teamName;
	Ref<SectionWithStarView> section;
};
