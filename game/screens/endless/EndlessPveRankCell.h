#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/net/responses/PvpUser.h"

// One of yesterday's best in the endless challenge.
class EndlessPveRankCell : public Component {
public:
	void init(const PvpUser& pvpUser, int rankingValue);

private:
	BIND(EndlessPveRankCell, fightCapacity, icon, iconBg, section, level, teamName, ranking, rankBg, yesterdayTollgate)

	Ref<Label> fightCapacity, level, teamName, ranking, yesterdayTollgate;
	Ref<Sprite> icon, iconBg, rankBg;
	Ref<SectionWithStarView> section;
};
