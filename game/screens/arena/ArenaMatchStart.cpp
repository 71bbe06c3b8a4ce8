#include "game/screens/arena/ArenaMatchStart.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/net/responses/Arena.h"

void startArenaMatch(const PvpUserWithArena& opponent, const ArenaStartResponseData& match, const std::string& stakes) {
	MainController& main = MainController::instance();
	if (!main.gotoView(VHConstanString::VIEW_QIUCHANG)) return;
	auto* pitch = main.currentViewAs<zuqiu::QiuchangView>();
	if (!pitch) return;
	pitch->initRankOrArena(match.userArenaRecordId, PvpUser(opponent), match.opponentFootballers, match.yuanfenStones,
		match.userBuffs, zuqiu::MatchMode::Arena);
	pitch->stakes.words = stakes;
}
