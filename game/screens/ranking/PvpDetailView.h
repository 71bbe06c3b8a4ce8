#pragma once

#include "game/app/DialogView.h"
#include "game/net/responses/Ranking.h"
#include "game/screens/ranking/PvpTeamPanel.h"

// The opponent that the server has found, beside the player's own team. The match can be played or given up.
class PvpDetailView : public DialogView {
public:
	Handlers<const RankingHomeResponseData&> rankingResultHandler; // the player has given up

	void init(const PvpMatchResponseData& found);
	void answerBackKey() override {} // the match has begun

private:
	BIND(PvpDetailView, challenge, opponent)
	HANDLERS(PvpDetailView, clickChallenge, clickSurrender)

	void clickChallenge();
	void clickSurrender();
	Routine surrender();

	PvpMatchResponseData match;

	Ref<PvpTeamPanel> challenge, opponent; // the player's team, on the challenger's side, and the other
};
