#include "game/match/pitch/MatchFinish.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/cipher/EncodeUtil.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/screens/PveTollgateDispense.h"
#include "game/match/screens/result/GameResultView.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"

#include <utility>

namespace zuqiu {

void MatchFinish::toFinishMatch() {
	const std::string mine = std::to_string(qiuchang->myScore), opponents = std::to_string(qiuchang->opponentScore);
	if (SceneParameters::IS_GAME_TYPE_PVE)
		finishPve(mine, opponents, qiuchang->lastFinishType);
	else
		finishPvp(mine, opponents, qiuchang->lastFinishType);
}

void MatchFinish::finishPve(const std::string& mine, const std::string& opponents, const std::string& finishType) {
	if (SceneParameters::IS_GAME_TYPE_ENDLESS)
		return send(Net::URL_FINISH_ENDLESS,
			{{"userEndlessRecordId", std::to_string(SceneParameters::USER_ENDLESS_TOLLGATE_RECORD_ID)},
				{"myScore", mine}, {"opponentScore", opponents}, {"finishType", finishType}},
			&GameResultView::endlessResponse);
	send(Net::URL_TOLLGATE_FINISHED,
		{{"tollgateId", std::to_string(SceneParameters::PVE_TOLLGATE_ID)}, {"myScore", mine},
			{"opponentScore", opponents},
			{"userLegendTollgateRecordId", std::to_string(SceneParameters::USER_LEGEND_TOLLGATE_RECORD_ID)},
			{"finishType", finishType}},
		&GameResultView::response);
}

void MatchFinish::finishPvp(const std::string& mine, const std::string& opponents, const std::string& finishType) {
	const auto result = [&](const char* record) {
		return FormFields{{record, std::to_string(qiuchang->qiuchangView->pvpUserRecordId)}, {"challengeScore", mine},
			{"opponentScore", opponents}, {"finishType", finishType}};
	};
	switch (SceneParameters::GAME_PVP_TYPE) {
	case 0:
		return send(Net::URL_RANKING_MATCH_FINISH, result("userRankRecordId"), &GameResultView::rankResponse);
	case 1:
		return send(Net::URL_ARENA_MATCH_FINISH, result("userArenaRecordId"), &GameResultView::arenaResponse);
	case 2:
		return send(Net::URL_LEAGUE_MATCH_FINISH, result("userLeagueRecordId"), &GameResultView::leagueResponse);
	default:
		break;
	}
}

// The signature covers all values, in their order.
template <class Response>
void MatchFinish::send(const std::string& url, FormFields result, ResultPlace<Response> place) {
	std::string source;
	for (const auto& [name, value] : result) source += (source.empty() ? "" : Qiuchang::SEPERATE) + value;
	result.emplace_back("code", EncodeUtil::encode(source));
	start(report(url, std::move(result), place));
}

template <class Response>
engine::Routine MatchFinish::report(std::string url, FormFields result, ResultPlace<Response> place) {
	Answer<Response> answer(std::move(url), std::move(result), Veil::none);
	while (qiuchang->panel->showsHalf()) co_await engine::nextFrame(); // the final whistle
	const Veil veil;
	co_await answer;
	showResult(*answer, place);
}

// Without an answer the player may send the result again, as often as he likes.
template <class Response>
void MatchFinish::showResult(const Response& answer, ResultPlace<Response> place) {
	constexpr int answered = 200;
	MainController& main = MainController::instance();
	if (answer.statusCode != answered)
		return main.showAlert(engine::interfaceText("qiuchang.net.error"),
			engine::interfaceText("qiuchang.net.reconnect"), {this, &MatchFinish::toFinishMatch});

	qiuchang->panel->saichangView->setActive(false);
	const bool isTollgate = std::is_same_v<Response, TollgateFinishedResponse>;
	const CloseViewHandler closed = isTollgate ? CloseViewHandler{this, &MatchFinish::replay} : CloseViewHandler{};
	if (!main.popView(VHConstanString::VIEW_GAME_RESULT, closed)) return;
	auto& result = *main.currentViewAs<GameResultView>();
	result.*place = answer;
	result.pvpAttribute = qiuchang->qiuchangView->pvpAttribute;
	result.clearQiuchangHandler.add({this, &MatchFinish::destoryQiuchang});
}

engine::Routine MatchFinish::replay() {
	Answer<TollgateStartResponse> started(
		Net::URL_TOLLGATE_START, {{"tollgateId", std::to_string(SceneParameters::PVE_TOLLGATE_ID)}});
	co_await started;
	if (!started->success) {
		PveTollgateDispense::dispense();
		co_return;
	}
	SceneParameters::USER_LEGEND_TOLLGATE_RECORD_ID = started->data.userLegendTollgateRecordId;
	qiuchang->clearQiuchang();
	qiuchang->initQiuchang();
}

void MatchFinish::destoryQiuchang() {
	qiuchang->clearQiuchang();
	SkeletonFactory::clearQiuyuanSkin();
}

} // namespace zuqiu
