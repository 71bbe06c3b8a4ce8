#pragma once

#include "engine/layout/Placement.h"
#include "game/app/BaseView.h"
#include "game/data/competition/PvpUserWithArena.h"
#include "game/screens/arena/TopRankView.h"

#include <vector>

// The best teams of the arena in a row that leads into the distance. Scrolling brings the next ones nearer.
class ArenaRankView : public BaseView, public engine::FollowsScreen {
public:
	void followScreen() override { start("row", layOutRow()); }
	void init(const std::vector<PvpUserWithArena>& pvpUserWithArenas);

protected:
	void onStart() override { followScreen(); }
	void onUpdate() override;

private:
	BIND(ArenaRankView, scrollView, touchArea, container, tops, top)

	static constexpr float slope = 0.18f; // how steeply the row descends

	Routine layOutRow();

	std::vector<PvpUserWithArena> pvpUserWithArenas;
	std::vector<Ref<TopRankView>> tops; // one per place
	float allWidth = 0;                 // of the row, if every card were as near as the first
	float top = 0;                      // the upper edge of the first card
	Ref<ScrollView> scrollView;
	Ref<Widget> touchArea;
	Ref<Node> container;
};
