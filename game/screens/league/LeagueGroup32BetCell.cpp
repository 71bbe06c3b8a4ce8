#include "game/screens/league/LeagueGroup32BetCell.h"

#include "game/app/display/Amount.h"
#include "game/screens/league/LeagueBet.h"

void LeagueGroup32BetCell::initCell(const std::optional<League>& league, const std::optional<BetConfig>& stake,
	std::int32_t orderIndex, const UserLeagueView& view, const std::optional<UserBetRecord>& ubr, BetHandler handler) {
	constexpr std::int32_t medals = 3;
	ul = view;
	betConfig = stake;
	betHandler = std::move(handler);
	flagSprite->setSprite(orderIndex < medals ? "top_" + std::to_string(orderIndex + 1) : "");
	orderIndexLabel->setText(std::to_string(orderIndex + 1));
	team->show(ul);
	fightResultLabel->setText(ul.getFightResult());
	integralLabel->setText(std::to_string(ul.integral) + countText("league.common.score", ul.integral));
	betAmountLabel->setText(betConfig ? std::to_string(betConfig->amount) : "-");
	betButton->setActive(!ubr && league && !league->isFightingTime());
	betButton->setUsable(betConfig.has_value());
	alreadyBetSprite->setActive(ubr && ubr->targetUserId == ul.userId);
}

Routine LeagueGroup32BetCell::bet() {
	co_await placeLeagueBet(ul.phase, ul.subGroup, ul.userId, *betConfig, {this, &LeagueGroup32BetCell::placed});
}
