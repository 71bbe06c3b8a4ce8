#include "game/match/pitch/MatchFinish.h"

#include "engine/core/Text.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/cipher/EncodeUtil.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/User.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/screens/PveTollgateDispense.h"
#include "game/match/screens/result/GameResultView.h"
#include "game/net/Answer.h"
#include "game/net/Outbox.h"
#include "game/net/PlayerCopy.h"

#include <map>
#include <utility>

namespace zuqiu {

namespace {

// The answer to a match's report, as the match's mode reads it.
struct ReportAnswer : AwaitedAnswer {
	ReportAnswer(const MatchEnd& end, FormFields result)
		: AwaitedAnswer({end.answer, end.report, std::move(result)}, Veil::loading) {}
	using AwaitedAnswer::get;
};

} // namespace

void MatchFinish::toFinishMatch() {
	start(report());
}

FormFields MatchFinish::result() const {
	const std::string mine = std::to_string(qiuchang->myScore),
					  record = std::to_string(qiuchang->qiuchangView->pvpUserRecordId);
	const std::map<std::string, std::string> known{{"tollgateId", std::to_string(SceneParameters::PVE_TOLLGATE_ID)},
		{"userLegendTollgateRecordId", std::to_string(SceneParameters::USER_LEGEND_TOLLGATE_RECORD_ID)},
		{"userEndlessRecordId", std::to_string(SceneParameters::USER_ENDLESS_TOLLGATE_RECORD_ID)},
		{"userRankRecordId", record}, {"userArenaRecordId", record}, {"userLeagueRecordId", record}, {"myScore", mine},
		{"challengeScore", mine}, {"opponentScore", std::to_string(qiuchang->opponentScore)},
		{"finishType", qiuchang->lastFinishType}};
	FormFields result;
	std::vector<std::string> values;
	for (const std::string& field : MatchEnd::of(qiuchang->qiuchangView->mode).fields) {
		result.emplace_back(field, known.at(field));
		values.push_back(known.at(field));
	}
	result.emplace_back("code", EncodeUtil::encode(engine::join(values, Qiuchang::SEPERATE)));
	return result;
}

// The result is stored before it is sent: without an answer, it is sent again at the next login, if not before.
engine::Routine MatchFinish::report() {
	const MatchEnd& end = MatchEnd::of(qiuchang->qiuchangView->mode);
	const FormFields form = result();
	const bool isSafe = Outbox::put(end.subject(), end.report, form);
	const ReportAnswer answer(end, form);
	co_await answer;
	const std::int32_t status = answer.get()->statusCode;
	if (status != 200) co_return offerAgain(!isSafe || status == VHResponse::STATUS_DISK_FULL);
	if (answer.get()->isAnswered()) {
		Outbox::remove(end.subject());
		co_await PlayerCopy::catchUp(); // a load that had to wait for the report
	}
	showResult(*answer.get());
}

// Without an answer the player may send the result again, as often as they like.
void MatchFinish::offerAgain(bool isDiskFull) {
	MainController::instance().showAlert(engine::interfaceText(isDiskFull ? "storage.full" : "qiuchang.net.error"),
		engine::interfaceText("qiuchang.net.reconnect"), {this, &MatchFinish::toFinishMatch});
}

void MatchFinish::showResult(const VHResponse& answer) {
	MainController& main = MainController::instance();
	qiuchang->panel->saichangView->setActive(false);
	const MatchMode mode = qiuchang->qiuchangView->mode;
	const CloseViewHandler closed =
		mode == MatchMode::Campaign ? CloseViewHandler{this, &MatchFinish::replay} : CloseViewHandler{};
	if (!main.popView(VHConstanString::VIEW_GAME_RESULT, closed)) return;
	auto& result = *main.currentViewAs<GameResultView>();
	result.mode = mode;
	MatchEnd::of(mode).hand(result, answer);
	result.pvpAttribute = qiuchang->qiuchangView->pvpAttribute;
	result.clearQiuchangHandler.add({this, &MatchFinish::destoryQiuchang});
}

// Repeats what the player lacks (energy, room, a level): going back to the list has closed the dialog that said so.
static void tellAgain(const VHResponse& refusal) {
	const bool isToast = refusal.code == VHResponse::CODE_FAILED;
	if (!isToast && refusal.code != VHResponse::CODE_FAILED_TO_LOGIN)
		MainController::instance().responseError(refusal.code, refusal.message);
}

engine::Routine MatchFinish::replay() {
	Answer<TollgateStartResponse> started(
		Net::URL_TOLLGATE_START, {{"tollgateId", std::to_string(SceneParameters::PVE_TOLLGATE_ID)}});
	co_await started;
	if (!started->success) {
		PveTollgateDispense::dispense();
		tellAgain(*started);
		co_return;
	}
	SceneParameters::USER_LEGEND_TOLLGATE_RECORD_ID = started->data.userLegendTollgateRecordId;
	qiuchang->qiuchangView->myAttribute->level = currentPlayer().level; // the last match may have raised it
	qiuchang->clearQiuchang();
	qiuchang->initQiuchang();
}

void MatchFinish::destoryQiuchang() {
	qiuchang->clearQiuchang();
	SkeletonFactory::clearQiuyuanSkin();
}

} // namespace zuqiu
