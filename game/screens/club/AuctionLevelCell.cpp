#include "game/screens/club/AuctionLevelCell.h"

#include "game/app/display/ClockText.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/reports/MyTDGAItem.h"
#include "game/data/rules/ClubBusiness.h"

#include <algorithm>

void AuctionLevelCell::initCell(const Auction& level, std::optional<AuctionData> running) {
	auction = level;
	userAuction = std::move(running);
	const AuctionTerms terms(auction, currentAllowances());
	levelSprite->setSprite("level_" + std::to_string(auction.level));
	levelName->setText(MyTDGAItem::getAuctionLevelName(auction.level));
	gainTip->setText(interfaceText("auction.gainTip", timesAmount(terms.addition, 100)));
	showVipHint(terms.waitSeconds);
	if (!userAuction) return normalState(terms.waitSeconds);
	coinLabel->setText(std::to_string(userAuction->gameCoin));
	start("state", countDown());
}

// The lowest level keeps the text of its layout.
void AuctionLevelCell::showVipHint(std::int32_t waitSeconds) {
	vipHint->setActive(waitSeconds != 0);
	const auto vip = auction.level == 3 ? DaoManager::vipConfigDao->limitByHighAuctionNoWait()
		: auction.level == 2            ? DaoManager::vipConfigDao->limitByMiddleAuctionNoWait()
										: std::nullopt;
	if (vip) vipHint->setText(interfaceText("auction.vipRight", vip->level));
}

void AuctionLevelCell::normalState(double waitSeconds) {
	showState(false, false);
	coinLabel->setText("-");
	timeLabel->setText(clockText(waitSeconds));
}

void AuctionLevelCell::receiveState() {
	showState(false, true);
}

Routine AuctionLevelCell::countDown() {
	showState(true, false);
	for (double left; (left = userAuction->getLeftSeconds()) > 0; co_await seconds(0.5))
		timeLabel->setText(clockText(left));
	receiveState();
}

void AuctionLevelCell::showState(bool running, bool ended) {
	runningObject->setActive(running);
	hammer->setSprite(running ? "hammer_2" : "hammer");
	timeObject->setActive(!ended);
	receiveButton->setActive(ended);
	configCount();
}

void AuctionLevelCell::configCount() {
	int units = count;
	if (userAuction) {
		units = 0;
		for (const AuctionDataDetail& prop : userAuction->propList) units += prop.count;
	}
	countTip->init(units);
}

void AuctionLevelCell::increseProp(const Prop& prop, int number) {
	count = std::max(0, count + number);
	sellPrice = std::max<std::int64_t>(0, sellPrice + prop.sellPrice * number);
	const AuctionTerms terms(auction, currentAllowances());
	coinLabel->setText(sellPrice == 0 ? "-" : std::to_string(terms.pays(sellPrice)));
	configCount();
}

void AuctionLevelCell::clear() {
	if (userAuction) return;
	count = 0;
	sellPrice = 0;
	coinLabel->setText("-");
	configCount();
}
