#include "engine/drive/Driver.h"
#include "game/app/MainController.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

namespace {

// `whistle 3 1` ends the match under way with that score, the user's goals first.
const engine::DriveCommand whistle("whistle", [](engine::Driver&, engine::Words& words) -> std::string {
	auto* view = MainController::instance().currentViewAs<QiuchangView>();
	if (!view || !view->qiuchang->kongzhiQiudui || view->qiuchang->gameStatus == Qiuchang::GAME_STATUS_OVER)
		throw engine::DriveError("nobody plays");
	view->qiuchang->myScore = int(words.nextNumber("the user's goals"));
	view->qiuchang->opponentScore = int(words.nextNumber("the opponent's goals"));
	view->qiuchang->gameOver(GameFinishType::NORMAL);
	return "ok";
});

} // namespace

} // namespace zuqiu
