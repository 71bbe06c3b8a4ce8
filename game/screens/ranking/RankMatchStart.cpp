#include "game/screens/ranking/RankMatchStart.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/net/responses/Ranking.h"

void startRankMatch(const PvpMatchResponseData& match) {
	MainController& main = MainController::instance();
	if (!main.gotoView(VHConstanString::VIEW_QIUCHANG)) return;
	if (auto* pitch = main.currentViewAs<zuqiu::QiuchangView>())
		pitch->initRankOrArena(match.userRankRecordId, match.opponentUser, match.opponentFootballers,
			match.yuanfenStones, match.userBuffs, zuqiu::MatchMode::Ranking);
}
