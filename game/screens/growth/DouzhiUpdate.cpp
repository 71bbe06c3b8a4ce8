#include "game/screens/growth/DouzhiUpdate.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/Amount.h"
#include "game/app/display/Need.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Net.h"

#include <algorithm>

void DouzhiUpdate::initView() {
	showFootballer();
	const auto& target = updateUserFootballerWithCard;
	const User user = currentPlayer();
	const auto next = target && !target->isMaxLevel() ? growthTo(*target, target->level + 1) : std::nullopt;
	updateOneButton->setUsable(next.has_value());
	updateFiveButton->setUsable(next.has_value());
	currentDouzhi->setText(shortAmount(user.spirit));
	showNeed(*consumeDouzhi, next ? shortAmount(next->exp) : target ? "---" : "0", !next || user.spirit >= next->exp);
	if (next) attributeTip->updateAttribute(*next, next->coins(), next->coins() <= user.gameCoin);
	showPrice(0, 1);
	showPrice(1, FIVE_TIMES);
}

std::int64_t DouzhiUpdate::levelAfter(std::int64_t levels) const {
	const UserFootballerWithCard& target = *updateUserFootballerWithCard;
	return std::min(target.level + levels, levelCeiling(target, currentPlayer().level));
}

void DouzhiUpdate::showPrice(std::size_t button, std::int64_t levels) {
	const auto& target = updateUserFootballerWithCard;
	// At the team's limit a press tells which level it needs.
	const bool grows = target && !target->isMaxLevel();
	const auto up = grows ? growthTo(*target, std::max(levelAfter(levels), target->level + 1)) : std::nullopt;
	for (const auto& price : {spiritPrices[button], coinPrices[button]}) price->setActive(up.has_value());
	if (!up) return;
	spiritPrices[button]->show("spirit", up->exp);
	coinPrices[button]->show("gameCoin", up->coins());
}

void DouzhiUpdate::raiseBy(std::int64_t levels) {
	if (isAtTeamLimit()) return showLevelLimit();
	const UserFootballerWithCard& target = *updateUserFootballerWithCard;
	const std::int64_t reached = levelAfter(levels);
	const auto up = growthTo(target, reached);
	if (const char* obstacle = checkBeforeDouzhiUpdate(up))
		MainController::instance().showToastMessage(interfaceText(obstacle, up ? up->exp : 0));
	else
		toDouzhiUpdate(reached - target.level);
}

const char* DouzhiUpdate::checkBeforeDouzhiUpdate(const std::optional<FootballerGrowth>& up) const {
	const User user = currentPlayer();
	if (!up || updateUserFootballerWithCard->isMaxLevel()) return "upgrade.spirit.maxLevel";
	if (user.spirit < up->exp) return "upgrade.spirit.spiritNotEnough";
	if (user.gameCoin < up->coins()) return "upgrade.spirit.coinNotEnough";
	return nullptr;
}

void DouzhiUpdate::toDouzhiUpdate(std::int64_t increaseLevel) {
	start(finish({Net::URL_UPDATE_FOOTBALLER_BY_DOUZHI,
		{{"updateUserFootballerId", std::to_string(updateUserFootballerWithCard->ufbId)},
			{"increaseLevel", std::to_string(increaseLevel)}}}));
}

void DouzhiUpdate::clickPeilianUpdate() {
	switchTo(VHConstanString::VIEW_UPDATE);
}
