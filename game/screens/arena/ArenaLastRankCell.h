#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/PvpUserWithArena.h"

// A team with its place at the end of an arena season. A tap shows its footballers.
class ArenaLastRankCell : public Component {
public:
	void init(const PvpUserWithArena& team);

private:
	BIND(ArenaLastRankCell, background, rankSprite, ranking, icon, iconBg, level, teamName, section, integral)
	HANDLERS(ArenaLastRankCell, clickDetail)

	void clickDetail();

	PvpUserWithArena puwa;
	Ref<Sprite> background, rankSprite, icon, iconBg;
	Ref<Label> ranking, level, teamName, integral;
	Ref<SectionWithStarView> section;
};
