#include "game/screens/recruit/RecruitController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/ClockText.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/Recruit.h"
#include "game/data/shop/CardsMarketDao.h"
#include "game/data/time/GameTime.h"

namespace {

void showTimer(Label& time, Button& paid, Button& free, bool isFree, double seconds) {
	time.setText(clockText(seconds));
	const bool due = isFree || seconds < freeRecruitEarly;
	time.setActive(!due);
	paid.setActive(!due);
	free.setActive(due);
}

} // namespace

void RecruitController::initView() {
	const User user = currentPlayer();
	const auto market = [](const char* type) {
		return DaoManager::cardsMarketDao->getRecordByType(type).value_or(CardsMarket());
	};
	const CardsMarket primary = market(PRIMARY), senior = market(SENIOR);
	primaryRecruitPrice->show("gameCoin", primary.oncePrice);
	primaryTenTimesRecruitPrice->show("gameCoin", primary.tenTimesPrice);
	middleRecruitPrice->show("cashCoin", market(MIDDLE).oncePrice);
	seniorRecruitPrice->show("cashCoin", senior.oncePrice);
	seniorTenTimesRecruitPrice->show("cashCoin", senior.tenTimesPrice);
	_changeLeftOrangeTimes(user);

	primaryRecuritFree = user.canPrimaryRecruit;
	middleRecuritFree = user.canMiddleRecruit;
	seniorRecuritFree = user.canSeniorRecruit;
	const CountdownResult left = GameTime::instance().countDown();
	_autoRefreshRecruitTime(left.primarySecond, left.middleSecond, left.seniorSecond);
}

void RecruitController::_changeLeftOrangeTimes(const User& user) {
	const auto data = DaoManager::gameDataDao->getGameData();
	const auto left = recruitsToNextOrange(user.singleSeniorRecruitTimes, data.value_or(GameData()));
	leftOrangeTimes->setText(left ? std::to_string(*left) : "-");
}

void RecruitController::_autoRefreshRecruitTime(double primarySecond, double middleSecond, double seniorSecond) {
	showTimer(*primaryTimeLabel, *primaryCoinButton, *primaryFreeButton, primaryRecuritFree, primarySecond);
	showTimer(*middleTimeLabel, *middleCashButton, *middleFreeButton, middleRecuritFree, middleSecond);
	showTimer(*seniorTimeLabel, *seniorCashButton, *seniorFreeButton, seniorRecuritFree, seniorSecond);
}

void RecruitController::gotoRecruitResult(const std::vector<std::string>& ids, const std::string& type) {
	keepResult(ids, type);
	MainController::instance().gotoView(VHConstanString::VIEW_RECRUIT_RESULT);
}
