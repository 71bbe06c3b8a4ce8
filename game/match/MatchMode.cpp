#include "game/match/MatchMode.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/match/screens/result/GameResultView.h"
#include "game/net/Outbox.h"

#include <map>
#include <optional>

namespace zuqiu {

void setPresentMode(MatchMode mode) {
	SceneParameters::IS_GAME_TYPE_PVE = mode == MatchMode::Campaign || mode == MatchMode::Tower;
	if (SceneParameters::IS_GAME_TYPE_PVE)
		SceneParameters::IS_GAME_TYPE_ENDLESS = mode == MatchMode::Tower;
	else
		SceneParameters::GAME_PVP_TYPE = std::int32_t(mode) - std::int32_t(MatchMode::Ranking);
}

bool canBegin(MatchMode mode) {
	if (!Outbox::holds(MatchEnd::of(mode).subject())) return true;
	MainController::instance().showToastMessage(engine::interfaceText("match.unreported"));
	Outbox::sendQuietly();
	return false;
}

// The end of a mode whose answer is a `Response`, which the result screen keeps at `place`.
template <class Response>
static MatchEnd matchEnd(Endpoint report, std::vector<std::string> fields,
	std::optional<Response> GameResultView::*place, void (GameResultView::*show)(), const char* next) {
	return {report, std::move(fields), VhResponseFactory::of<Response>,
		[place](
			GameResultView& result, const VHResponse& answer) { result.*place = static_cast<const Response&>(answer); },
		show, next};
}

const MatchEnd& MatchEnd::of(MatchMode mode) {
	using Result = GameResultView;
	using View = VHConstanString;
	static const std::map<MatchMode, MatchEnd> ends{
		{MatchMode::Campaign,
			matchEnd(Net::URL_TOLLGATE_FINISHED,
				{"tollgateId", "myScore", "opponentScore", "userLegendTollgateRecordId", "finishType"},
				&Result::response, &Result::showTollgate, nullptr)},
		{MatchMode::Tower,
			matchEnd(Net::URL_FINISH_ENDLESS, {"userEndlessRecordId", "myScore", "opponentScore", "finishType"},
				&Result::endlessResponse, &Result::showEndless, View::VIEW_ENDLESS_PVE)},
		{MatchMode::Ranking,
			matchEnd(Net::URL_RANKING_MATCH_FINISH,
				{"userRankRecordId", "challengeScore", "opponentScore", "finishType"}, &Result::rankResponse,
				&Result::showRank, View::VIEW_RANKING_MATCH)},
		{MatchMode::Arena,
			matchEnd(Net::URL_ARENA_MATCH_FINISH,
				{"userArenaRecordId", "challengeScore", "opponentScore", "finishType"}, &Result::arenaResponse,
				&Result::showArena, View::VIEW_ARENA_MELEE)},
		{MatchMode::League,
			matchEnd(Net::URL_LEAGUE_MATCH_FINISH,
				{"userLeagueRecordId", "challengeScore", "opponentScore", "finishType"}, &Result::leagueResponse,
				&Result::showLeague, View::VIEW_LEAGUE_HOME)},
	};
	return ends.at(mode);
}

} // namespace zuqiu
