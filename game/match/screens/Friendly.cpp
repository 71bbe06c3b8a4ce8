#include "engine/drive/Driver.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/campaign/LegendTollgate.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/PveTeamFootballerDao.h"
#include "game/data/player/User.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/TollgateFootballerCardDao.h"
#include "game/data/squad/UserFootballer.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/screens/result/GameResultView.h"

#include <algorithm>

namespace zuqiu {

namespace {

// The opponents of a campaign match, as the user's own team.
std::vector<UserFootballer> borrowedTeam(std::int64_t tollgateId) {
	std::vector<UserFootballer> team;
	for (const PveTeamFootballer& lent : DaoManager::pveTeamFootballerDao->getFootballersByTollgateId(tollgateId)) {
		const auto card = DaoManager::tollgateFootballerCardDao->getById(lent.footballerCardId);
		UserFootballer& footballer = team.emplace_back();
		footballer.id = lent.id;
		footballer.footballerCardId = card->figureFootballerCardId;
		footballer.footballerCard = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
		footballer.currentAgility = lent.agility;
		footballer.currentStrength = lent.strength;
		footballer.currentTechnique = lent.technique;
		footballer.currentDefense = lent.defense;
		footballer.currentFighting = lent.fighting;
		footballer.currentPhysicalPower = lent.physicalPower;
		footballer.skillOneLevel = card->skillOneLevel;
		footballer.skillTwoLevel = card->skillTwoLevel;
	}
	return team;
}

LegendTollgate tollgateOf(engine::Words& words) {
	const std::string id = words.next("the number of a campaign match");
	if (auto tollgate = DaoManager::legendTollgateDao->getById(std::stoll("0" + id))) return *tollgate;
	throw engine::DriveError("there is no campaign match " + id);
}

// `friendly 50101 50102` lets the opponents of two campaign matches play each other. It needs no account and no server,
// and counts for nothing.
const engine::DriveCommand friendly("friendly", [](engine::Driver&, engine::Words& words) -> std::string {
	const LegendTollgate mine = tollgateOf(words), opponent = tollgateOf(words);
	MainController& main = MainController::instance();
	if (!main.gotoView(VHConstanString::VIEW_QIUCHANG)) throw engine::DriveError("the match doesn't open");
	User user;
	user.level = 20;
	user.teamName = CachObject::localized(mine.teamName);
	user.icon = mine.icon;
	user.iconBg = mine.iconBg;
	user.formationId = std::int32_t(mine.formationId);
	user.totalFightCapacity = mine.fightCapacity;
	auto& view = *main.currentViewAs<QiuchangView>();
	view.initPve(0, user, opponent);
	view.myTeam = borrowedTeam(mine.id);
	return "ok";
});

// `result 3 1` shows the screen after a campaign match that ended with this score, and some reward.
const engine::DriveCommand result("result", [](engine::Driver&, engine::Words& words) -> std::string {
	TollgateFinishedResponse answer;
	answer.success = true;
	answer.data.myScore = int(words.nextNumber("the user's goals"));
	answer.data.opponentScore = int(words.nextNumber("the opponent's goals"));
	answer.data.starLevel = std::clamp(answer.data.myScore - answer.data.opponentScore, 0, 3);
	RewardResultResponseData& reward = answer.data.rewardResult.emplace();
	reward.exp = 120;
	reward.coin = 1850;
	reward.spirit = 35;
	reward.extraCoin = 250;
	if (answer.data.isWin()) {
		reward.cashCoin = 5;
		reward.popu = 2;
	}
	MainController& main = MainController::instance();
	auto* result = main.popViewAs<GameResultView>(VHConstanString::VIEW_GAME_RESULT);
	if (!result) throw engine::DriveError("the result doesn't open");
	result->response = answer;
	return "ok";
});

} // namespace

} // namespace zuqiu
