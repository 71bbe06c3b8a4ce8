#pragma once

#include "engine/skeleton/Figure.h"
#include "game/app/BaseView.h"

// The entrance to the matches against other managers.
class PvpController : public BaseView {
protected:
	void onStart() override;

private:
	BIND(PvpController, matchAnimation, arenaAnimation, rankingText, arenaText)
	HANDLERS(PvpController, gotoRankingMatch, gotoArena, gotoHonorShop, clickPVE)

	void gotoRankingMatch();
	void gotoArena();
	void gotoHonorShop();
	void clickPVE();

	// Two footballers of the player's team.
	Ref<engine::Figure> matchAnimation;
	Ref<engine::Figure> arenaAnimation;
	Ref<Label> rankingText, arenaText;
};
