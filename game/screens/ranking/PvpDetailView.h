#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/net/responses/Ranking.h"

// The opponent that the server has found, beside the player's own team. The match can be played or given up.
class PvpDetailView : public DialogView {
public:
	Handlers<const RankingHomeResponseData&> rankingResultHandler; // the player has given up

	void init(const PvpMatchResponseData& found);
	void answerBackKey() override {} // the match has begun

private:
	BIND(PvpDetailView, challengeIcon, challengeIconBg, challengeLevel, challengeName, challengeFightCapacity,
		challengeWinRate, challengeSection, opponentIcon, opponentIconBg, opponentLevel, opponentName,
		opponentFightCapacity, opponentWinRate, opponentSection)
	HANDLERS(PvpDetailView, clickChallenge, clickSurrender)

	void clickChallenge();
	Routine clickSurrender();

	PvpMatchResponseData match;

	Ref<Sprite> challengeIcon, challengeIconBg, opponentIcon, opponentIconBg;
	Ref<Label> challengeLevel, challengeName, challengeFightCapacity, challengeWinRate;
	Ref<Label> opponentLevel, opponentName, opponentFightCapacity, opponentWinRate;
	Ref<SectionWithStarView> challengeSection, opponentSection;
};
