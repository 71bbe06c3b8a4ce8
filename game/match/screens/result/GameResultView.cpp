#include "game/match/screens/result/GameResultView.h"

#include "engine/device/Device.h"
#include "game/app/MainController.h"
#include "game/app/display/ColorUtils.h"
#include "game/app/overlays/GreatMoment.h"
#include "game/app/rewards/RewardCells.h"
#include "game/app/services/MusicManager.h"
#include "game/app/services/TriggeredEvent.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/competition/League.h"
#include "game/data/competition/UserArenaRecord.h"
#include "game/data/competition/UserLeagueRecord.h"
#include "game/data/competition/UserRankRecord.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/UserBuffDao.h"
#include "game/data/player/UserDao.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/screens/PveTollgateDispense.h"
#include "game/match/screens/result/CountUp.h"
#include "game/match/screens/result/ResultRoles.h"

#include <algorithm>

namespace zuqiu {

BOUND_MEMBERS(GameResultView, winView, drawView, loseView, leftNameLabel, rightNameLabel, scoreLabel, leftIconSprite,
	leftIconBgSprite, rightIconSprite, rightIconBgSprite, stars, rewardTable, replayButton, pveReward, failForwardObj,
	endlessResultObject, endlessSuccessMessage, levelLabel, rankWinObj, rankCoinAddLabel, rankWillAddLabel,
	rankHonorAddLabel, groupMatchLabel, leagueResult, leagueIntegral, leagueStanding, popups, eventBuff)
BOUND_HANDLERS(GameResultView, nextTollgate, clickReplay, clickHome, clickForward, buffChange)

void GameResultView::onStart() {
	for (const auto* hidden : {&endlessResultObject, &endlessSuccessMessage, &rankWinObj, &leagueResult})
		(*hidden)->setActive(false);
	groupMatchLabel->setActive(false);
	pveReward->setActive(mode == MatchMode::Campaign);
	replayButton->setActive(mode == MatchMode::Campaign);
	showMyTeam();
	engine::Touch::current().expectHurry(); // the player may still be sprinting, shooting or releasing a skill
	(this->*MatchEnd::of(mode).show)();
}

// What the modes share

void GameResultView::showMyTeam() {
	if (const auto user = DaoManager::userDao->currentUser()) {
		leftNameLabel->setText(user->teamName);
		leftIconBgSprite->setSprite(user->iconBg);
		leftIconSprite->setSprite(user->icon);
	}
	userBuffs = DaoManager::userBuffDao->listActiveEventBuff();
	eventBuff->setActive(!userBuffs.empty());
	buffChange();
}

// The icon shows the buffs from events in turn.
void GameResultView::buffChange() {
	if (userBuffs.empty()) return;
	eventBuff->setSprite("buff_EVENT_" + userBuffs.front().type);
	std::ranges::rotate(userBuffs, userBuffs.begin() + 1);
	if (auto* fade = eventBuff->get<engine::AlphaTween>()) fade->restart();
}

void GameResultView::showOpponent(const std::string& name, const std::string& icon, const std::string& iconBg) {
	rightNameLabel->setText(name);
	rightIconBgSprite->setSprite(iconBg);
	rightIconSprite->setSprite(icon);
}

// False if the server has refused the result.
template <class Response>
bool GameResultView::showScore(const Response& finished, int mine, int opponents) {
	if (pvpAttribute) showOpponent(pvpAttribute->teamName, pvpAttribute->icon, pvpAttribute->iconBg);
	if (finished.success) {
		scoreLabel->setText(std::to_string(mine) + "-" + std::to_string(opponents));
		return true;
	}
	scoreLabel->setText("0-0");
	for (const auto* banner : {&winView, &drawView, &loseView}) (*banner)->setActive(false);
	return false;
}

// Also plays the sound, and suggests what would help after a match that wasn't won.
GameResultView::Outcome GameResultView::judge(bool isAbandoned, int mine, int opponents, int starLevel, bool hasDraws) {
	MusicManager& music = MusicManager::Instance();
	if (!isAbandoned && mine > opponents) {
		music.playWinSound();
		return {true, false, false, starLevel};
	}
	const bool isDraw = hasDraws && !isAbandoned && mine == opponents;
	if (isDraw && mode == MatchMode::Campaign)
		music.playDrawSound();
	else
		music.playLoseSound();
	if (!isDraw || mode == MatchMode::Campaign)
		failForwardObj->showFailForwardObj(!isDraw && !isAbandoned && mine == opponents);
	return {false, isDraw, !isDraw};
}

Routine GameResultView::showOutcome(Outcome outcome, Routine then) {
	winView->setActive(outcome.isWin);
	drawView->setActive(outcome.isDraw);
	loseView->setActive(outcome.isLose);
	co_await nextFrame();
	co_await seconds(outcome.isWin ? 0.5 : 0.8);
	constexpr double pauses[] = {5 / 24.0, 4 / 24.0, 5 / 24.0};
	for (std::size_t i = 0; i < stars.size() && int(i) < outcome.starLevel; ++i) {
		stars[i]->setActive(true);
		co_await seconds(pauses[i]);
	}
	co_await then;
}

// A match may have triggered an event. It waits until the result has been seen, or comes on the next screen.
Routine GameResultView::tellEvent() {
	co_await seconds(4);
	while (GreatMoment::isOnShow()) co_await nextFrame();
	showTriggeredEvent();
}

void GameResultView::explain(const std::string& meaning) {
	groupMatchLabel->setText(meaning);
	groupMatchLabel->setActive(true);
}

static bool isAbandoned(const std::string& finishType) {
	return finishType == GameFinishType::ABANDON;
}

// The modes

void GameResultView::showTollgate() {
	const TollgateFinishedResponseData& data = response->data;
	if (const auto tollgate = DaoManager::legendTollgateDao->getById(SceneParameters::PVE_TOLLGATE_ID))
		showOpponent(CachObject::localized(tollgate->teamName), tollgate->icon, tollgate->iconBg);
	pveReward->showNothing();
	if (!showScore(*response, data.myScore, data.opponentScore)) return;
	const Outcome outcome =
		judge(isAbandoned(data.gameFinishType), data.myScore, data.opponentScore, data.starLevel, true);
	if (data.rewardResult) {
		pveReward->prepare(*data.rewardResult);
		start("outcome", showOutcome(outcome, pveReward->showPveRewardResult()));
		start("rewards", animationRewardCell(displayRewards(*data.rewardResult), rewardTable));
	}
	start("event", tellEvent());
}

void GameResultView::showEndless() {
	const UserEndlessRecordResponseData& record = endlessResponse->data.userEndlessRecord;
	if (const auto tollgate = DaoManager::endlessTollgateDao->getById(record.endlessTollgateId))
		showOpponent(CachObject::localized(tollgate->teamName), tollgate->icon, tollgate->iconBg);
	endlessResultObject->setActive(true);
	levelLabel->setText(std::to_string(currentPlayer().level));
	if (!showScore(*endlessResponse, record.myScore, record.opponentScore)) return;
	const Outcome outcome =
		judge(isAbandoned(record.gameFinishType), record.myScore, record.opponentScore, record.starLevel, false);
	const bool isTooLate = endlessResponse->data.tooLate;
	endlessSuccessMessage->setActive(outcome.isWin && !isTooLate);
	if (isTooLate) explain(interfaceText("result.tooLate.floor"));
	start("outcome", showOutcome(outcome, {}));
	start("event", tellEvent());
}

void GameResultView::showRank() {
	const RankFinishResponseData& data = rankResponse->data;
	if (!showScore(*rankResponse, data.challengeScore, data.opponentScore)) return;
	const Outcome outcome =
		judge(isAbandoned(data.gameFinishType), data.challengeScore, data.opponentScore, data.starLevel, false);
	rankWinObj->setActive(outcome.isWin);
	if (outcome.isWin) start("rewards", animationRewardCell(displayRankRewards(data.rewardResult), rewardTable));
	start("outcome", showOutcome(outcome, outcome.isWin ? showRankRewards() : showGrade()));
}

Routine GameResultView::showRankRewards() {
	const RewardResult& reward = rankResponse->data.rewardResult;
	if (reward.coin > 0 || reward.will > 0 || reward.honorPoint > 0)
		co_await countUp(0.5f, [this](float part) {
			const RewardResult& gained = rankResponse->data.rewardResult;
			const auto show = [part](Label& label, std::int64_t amount) {
				label.setText("+" + std::to_string(increaseLabel(part, amount, 0)));
			};
			show(*rankCoinAddLabel, gained.coin);
			show(*rankWillAddLabel, gained.will);
			show(*rankHonorAddLabel, gained.honorPoint);
		});
	co_await showGrade();
}

template <class Popup>
static Popup* createPopup(const std::string& name, Node& parent) {
	const std::string layout = "Prefabs/result/" + name;
	return Layout::exists(layout) ? Layout::create(layout, &parent).get<Popup>() : nullptr;
}

// A new grade is celebrated, unless a series has brought it. Everything else is shown in passing.
Routine GameResultView::showGrade() {
	constexpr float belowRewards = -146;
	const UserRankRecord& record = rankResponse->data.userRankRecord;
	const std::int32_t before = record.challengeBeforeGrade, after = record.challengeAfterGrade;
	const bool wasAtTop = before == UserRank::MAX_GRADE;
	const bool isSeries = !wasAtTop && before % UserRank::SECTION_LEVEL == 0;
	const bool isPoints = wasAtTop && after == UserRank::MAX_GRADE;
	const auto show = [this](const char* name, Node& place) {
		if (auto* popup = createPopup<RankResultPopup>(name, place)) popup->show(rankResponse->data);
	};
	if (after > before && !isSeries) {
		const std::string change = interfaceText(
			"result.grade.change", SectionWithStarView::nameOf(before), SectionWithStarView::nameOf(after));
		show("rankUp", GreatMoment::show(node(), change).pictures());
		co_return;
	}
	if (rankResponse->data.isWin()) popups->setPosition({0, belowRewards, 0});
	show(isPoints ? "rankIntegral" : isSeries ? "rankRise" : "rankNormal", *popups);
}

void GameResultView::showArena() {
	const ArenaMatchFinishResponseData& data = arenaResponse->data;
	if (!showScore(*arenaResponse, data.challengeScore, data.opponentScore)) return;
	const Outcome outcome =
		judge(isAbandoned(data.gameFinishType), data.challengeScore, data.opponentScore, data.starLevel, false);
	start("outcome", showOutcome(outcome, showArenaPlace()));
}

Routine GameResultView::showArenaPlace() {
	const ArenaMatchFinishResponseData& data = arenaResponse->data;
	if (data.tooLate) co_return explain(interfaceText("result.tooLate.arena"));
	if (data.groupMatch) {
		explain(data.isWin() ? data.groupWinMessage : interfaceText("result.group.lost"));
		if (data.isWin()) GreatMoment::ofTeam(node(), "win", data.groupWinMessage);
		co_return;
	}
	const UserArenaRecord& record = data.userArenaRecord;
	if (auto* popup = createPopup<ArenaResultPopup>(data.isWin() ? "arenaWin" : "arenaLose", *popups))
		popup->init(record.challengeBeforeIntegral, record.challengeAfterIntegral - record.challengeBeforeIntegral,
			record.challengeBeforeRank, record.challengeAfterRank - record.challengeBeforeRank);
}

// The record of a won match, with its stars, is among the changes.
static int leagueStars(const std::optional<DataChangeResponseData>& change) {
	const bool hasRecord =
		change && change->update && change->update->userLeagueRecords && !change->update->userLeagueRecords->empty();
	return hasRecord ? change->update->userLeagueRecords->front().starLevel : 0;
}

// How the team stands after the match: in the qualifier, in its group, or against its opponent in a pair.
static std::string standingIn(const LeagueHomeResponseData& league) {
	if (league.userLeague.phase == League::PHASE_QUALIFIER)
		return interfaceText("result.league.qualifier", league.myRanking, league.leaguePhaseRanks.size());
	const auto own = std::ranges::find(league.groups, league.userLeague.userId, &UserLeagueView::userId);
	if (own == league.groups.end()) return "";
	std::vector<UserLeagueView> rivals;
	for (const UserLeagueView& team : league.groups)
		if (team.subGroup == own->subGroup && team.userId != own->userId) rivals.push_back(team);
	if (rivals.size() == 1)
		return interfaceText("result.league.pair", own->integral, rivals[0].integral, rivals[0].teamName);
	const auto above = std::ranges::count_if(rivals, [&](const UserLeagueView& team) { return team.isAbove(*own); });
	return interfaceText("result.league.group", above + 1, rivals.size() + 1);
}

void GameResultView::showLeague() {
	const LeagueMatchFinishResponseData& data = leagueResponse->data;
	if (!showScore(*leagueResponse, data.challengeScore, data.opponentScore)) return;
	leagueResult->setActive(data.increaseIntegral != 0);
	leagueIntegral->setText((data.increaseIntegral > 0 ? "+" : "") + std::to_string(data.increaseIntegral));
	leagueIntegral->color = data.increaseIntegral > 0 ? ColorUtils::labelGreen : ColorUtils::labelRed;
	leagueStanding->setText(standingIn(data.leagueHomeResponseData));
	if (data.tooLate) explain(interfaceText("result.tooLate.league"));
	start("outcome",
		showOutcome(judge(isAbandoned(data.gameFinishType), data.challengeScore, data.opponentScore,
						leagueStars(data.changeResult), true),
			{}));
}

// The ways out

void GameResultView::leave() {
	engine::Device::setSleepAllowed(true);
	clearQiuchangHandler();
}

void GameResultView::nextTollgate() {
	leave();
	MusicManager::Instance().stopMusicEffect();
	const char* next = MatchEnd::of(mode).next;
	if (!next) return PveTollgateDispense::dispense();
	MainController& main = MainController::instance();
	if (!main.gotoView(next) || !leagueResponse || !leagueResponse->success) return;
	if (auto* league = main.currentViewAs<LeagueHome>())
		league->initWithData(leagueResponse->data.leagueHomeResponseData);
}

// Closing the screen restarts the match.
void GameResultView::clickReplay() {
	clickClose();
	MusicManager::Instance().stopMusicEffect();
	MusicManager::Instance().changeToGameBGM();
}

void GameResultView::clickHome() {
	leave();
	_clickHome();
	MusicManager::Instance().stopMusicEffect();
}

void GameResultView::clickForward(Node& button) {
	const auto* forward = button.get<FailForward>();
	clickHome();
	MusicManager::Instance().initDefaultBGM(); // the home screen is left before it can start it
	if (forward) forward->forward();
}

} // namespace zuqiu
