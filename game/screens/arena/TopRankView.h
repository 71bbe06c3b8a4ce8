#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/PvpUserWithArena.h"

// One of the best teams of the arena. A tap shows its footballers.
class TopRankView : public Component {
public:
	void init(const PvpUserWithArena& team);
	float width() const { return get<Widget>()->size().x; }

private:
	BIND(TopRankView, icon, iconBg, teamName, level, integral, ranking, section)
	HANDLERS(TopRankView, clickDetail)

	void clickDetail();

	std::int64_t userId = 0;
	Ref<Sprite> icon, iconBg;
	Ref<Label> teamName, level, integral, ranking;
	Ref<SectionWithStarView> section;
};
