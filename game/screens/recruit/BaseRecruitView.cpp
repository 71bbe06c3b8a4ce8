#include "game/screens/recruit/BaseRecruitView.h"

#include "game/app/PlatformServices.h"
#include "game/app/services/UntoldDraw.h"
#include "game/data/SceneParameters.h"
#include "game/data/reports/MyTDGAItem.h"
#include "game/data/shop/CardsMarketDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Growth.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"

namespace {

// The currency that a purchase is reported with.
enum Way : std::int32_t { Nothing = 0, Cash = 1, Coins = 2 };

} // namespace

// What one of the buttons asks for. Without a price it is the free draw.
struct BaseRecruitView::Draw {
	const char* market;
	const char* type;
	engine::InterfaceText record;
	Way way;
	std::int32_t CardsMarket::*price = nullptr;
};

Routine BaseRecruitView::lowLevelFreeRecruit() {
	return recruit({PRIMARY, PRIMARY, MyTDGAItem::RECRUIT_LOW, Coins});
}
Routine BaseRecruitView::lowLevelCoinRecruit() {
	return recruit({PRIMARY, PRIMARY, MyTDGAItem::RECRUIT_LOW, Coins, &CardsMarket::oncePrice});
}
Routine BaseRecruitView::lowLevelTenRecruit() {
	return recruit({PRIMARY, PRIMARY_TEN, MyTDGAItem::RECRUIT_LOW_TEN, Coins, &CardsMarket::tenTimesPrice});
}
Routine BaseRecruitView::middleLevelFreeRecruit() {
	return recruit({MIDDLE, MIDDLE, MyTDGAItem::RECRUIT_MID, Nothing});
}
Routine BaseRecruitView::middleLevelCoinRecruit() {
	return recruit({MIDDLE, MIDDLE, MyTDGAItem::RECRUIT_MID, Cash, &CardsMarket::oncePrice});
}
Routine BaseRecruitView::highLevelFreeRecruit() {
	return recruit({SENIOR, SENIOR, MyTDGAItem::RECRUIT_SENIOR, Cash});
}
Routine BaseRecruitView::highLevelCashRecruit() {
	return recruit({SENIOR, SENIOR, MyTDGAItem::RECRUIT_SENIOR, Cash, &CardsMarket::oncePrice});
}
Routine BaseRecruitView::highLevelTenRecruit() {
	return recruit({SENIOR, SENIOR_TEN, MyTDGAItem::RECRUIT_SENIOR_TEN, Cash, &CardsMarket::tenTimesPrice});
}

Routine BaseRecruitView::recruit(Draw draw) {
	FormFields form{{"marketType", draw.market}};
	if (draw.price) form.emplace_back("times", draw.price == &CardsMarket::tenTimesPrice ? "10" : "1");
	const Endpoint asked = draw.price ? Net::URL_RECRUIT_COIN : Net::URL_RECRUIT_FREE;
	UntoldDraw::begin(asked, form);
	Answer<RecruitResponse> drawn(asked, std::move(form));
	co_await drawn;
	if (!drawn->success) {
		UntoldDraw::end();
		co_return engine::logWarning("error:" + drawn->message);
	}
	const auto market = DaoManager::cardsMarketDao->getRecordByType(draw.market);
	PlatformServices::current().submitConsumptionRecord(
		draw.record, 1, 1, 1, draw.way, draw.price && market ? (*market).*draw.price : 0);
	gotoRecruitResult(drawn->data.footballerCardIds, draw.type);
}

void BaseRecruitView::keepResult(const std::vector<std::string>& ids, const std::string& type) {
	SceneParameters::RECRUIT_RESULT.clear();
	for (const std::string& id : ids) SceneParameters::RECRUIT_RESULT.push_back(engine::toInt64(id));
	SceneParameters::RECRUIT_TYPE = type;
	isShowDue = true;
}
