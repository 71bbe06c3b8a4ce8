#include "game/screens/league/LeagueScreen.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/rewards/NormalRewardPreView.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/competition/LeaguePhaseRewardDao.h"
#include "game/data/rules/LeagueRewards.h"

std::optional<League> LeagueScreen::season() {
	return DaoManager::leagueDao->getActivateLeague();
}

std::string LeagueScreen::titleOf(const League& season) {
	return interfaceText("league.session.name", season.session, season.name);
}

void LeagueScreen::clickRewardPreview() {
	const auto league = season();
	if (!league) return;
	std::vector<NormalReward> rewards;
	for (const std::int64_t reward : leagueRewards(DaoManager::leaguePhaseRewardDao->getRecordsByLeagueId(league->id)))
		rewards.push_back({reward});
	if (auto* view =
			MainController::instance().popViewAs<NormalRewardPreView>(VHConstanString::VIEW_NORMAL_REWARD_PREVIEW))
		view->init(rewards, "leagueHomeRewardCell");
}

void LeagueScreen::clickHelp() {
	MainController::instance().showHelpView(RuleTypeView::LEAGUE);
}
