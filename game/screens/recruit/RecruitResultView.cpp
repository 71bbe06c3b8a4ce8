#include "game/screens/recruit/RecruitResultView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/LoginScreen.h"
#include "game/app/services/UntoldDraw.h"
#include "game/data/SceneParameters.h"
#include "game/data/shop/CardsMarketDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/screens/recruit/RecruitAnimationView.h"
#include "game/screens/recruit/SimpleRecruitResultCell.h"

namespace {

constexpr float confirmBesideMore = 177; // the button's place if there is another one beside it
constexpr float turnDelay = 0.4f;        // until a page has almost come to rest
constexpr float dealDelay = 0.08f;       // from one card of the summary to the next
constexpr float firstLook = 1;           // at whom the ball has brought, before another is offered

} // namespace

void RecruitResultView::onStart() {
	start("fill", _initView(false));
}

void RecruitResultView::gotoRecruitResult(const std::vector<std::string>& ids, const std::string& type) {
	keepResult(ids, type);
	start("fill", _initView(true));
}

// Runs under cover of the animation, which isn't played again when the player comes back from another screen.
Routine RecruitResultView::_initView(bool autoAnimation) {
	MainController& main = MainController::instance();
	if (std::exchange(isShowDue, false))
		if (auto* animation = main.popViewAs<RecruitAnimationView>(
				VHConstanString::VIEW_RECRUIT_ANIMATION, {this, &RecruitResultView::uncover})) {
			animation->autoAnimation = autoAnimation;
			engine::AlphaTween::begin(animation->node(), 0, 1).from = 1; // opaque at once, to hide who was found
		}
	co_await nextFrame();

	popView->setActive(false);
	mainView->setActive(true);
	showMoreRecuriteButton(SceneParameters::RECRUIT_TYPE);
	showPrices();
	cards.clear();
	for (const std::int64_t id : SceneParameters::RECRUIT_RESULT)
		if (auto card = DaoManager::footballerCardDao->getById(id)) cards.push_back(std::move(*card));
	pageButtons->setActive(cards.size() > 1);
	preButton->setUsable(false);
	confirmLabel->setText(interfaceText(cards.size() > 1 ? "common.skip" : "common.confirm"));
	scrollState = false;
	currentIndex = lastUncovered = 0;
	engine::Spring::stop(*table);
	table->destroyChildren();
	currentCell = cacheCell = nullptr;
	popTabel->node().destroyChildren();
	table->setPosition({});
	co_await nextFrame();

	generateCell(0);
	if (currentCell && main.currentView() == this) currentCell->lieOpen();
	start("page buttons", refreshTable());
}

// The player may leave without having looked at all of them, unless it was the session that has ended.
void RecruitResultView::leaving() {
	if (!MainController::instance().currentViewAs<LoginScreen>()) UntoldDraw::end();
}

void RecruitResultView::showPrices() {
	const auto show = [](Price& price, const char* currency, const char* market, std::int32_t CardsMarket::*cost) {
		price.show(currency, DaoManager::cardsMarketDao->getRecordByType(market).value_or(CardsMarket()).*cost);
	};
	show(*primaryRecruitPrice, "gameCoin", PRIMARY, &CardsMarket::oncePrice);
	show(*middleRecruitPrice, "cashCoin", MIDDLE, &CardsMarket::oncePrice);
	show(*seniorRecruitPrice, "cashCoin", SENIOR, &CardsMarket::oncePrice);
	show(*primaryTenTimesRecruitPrice, "gameCoin", PRIMARY, &CardsMarket::tenTimesPrice);
	show(*seniorTenTimesRecruitPrice, "cashCoin", SENIOR, &CardsMarket::tenTimesPrice);
}

void RecruitResultView::showMoreRecuriteButton(const std::string& type) {
	morePrimaryRecruitButton->setActive(type == PRIMARY);
	moreMiddleRecruitButton->setActive(type == MIDDLE);
	moreSeniorRecruitButton->setActive(type == SENIOR);
	const bool hasMore = type == PRIMARY || type == MIDDLE || type == SENIOR;
	const Vec3 place = confirmButton->node().position();
	confirmButton->node().setPosition({hasMore ? confirmBesideMore : 0, place.y, place.z});
}

void RecruitResultView::generateCell(int index) {
	if (index < 0 || index >= int(cards.size())) return;
	cacheCell = currentCell;
	currentCell = &Layout::create<RecruitResultCell>("Prefabs/recruitResultCell", table.get());
	currentCell->footballerCard = cards[std::size_t(index)];
	currentCell->node().setPosition({cellWidth * float(index), 0, 0});
}

void RecruitResultView::turnTo(int index) {
	if (scrollState || index < 0 || index >= int(cards.size())) return;
	scrollState = true;
	currentIndex = index;
	generateCell(index);
	confirmLabel->setText(interfaceText(index + 1 < int(cards.size()) ? "common.skip" : "common.confirm"));
	if (index > lastUncovered) {
		lastUncovered = index;
		currentCell->turn(turnDelay);
	} else {
		currentCell->lieOpen();
	}
	engine::Spring::begin(*table, {-cellWidth * float(index), 0, 0}, 8, {this, &RecruitResultView::pageStands});
}

void RecruitResultView::pageStands() {
	scrollState = false;
	if (!cacheCell) return;
	cacheCell->node().destroy();
	cacheCell = nullptr;
	start("page buttons", refreshTable());
}

Routine RecruitResultView::refreshTable() {
	co_await nextFrame();
	preButton->setUsable(scrollState || currentIndex >= 1);
	nextButton->setUsable(scrollState || currentIndex + 1 < int(cards.size()));
}

void RecruitResultView::uncover() {
	if (currentCell) currentCell->turn();
	if (cards.size() <= 1) UntoldDraw::end();
	start("offer", offerMore());
}

// Whoever has pressed "one more" and taps on there, to hurry the ball, doesn't buy the next one unseen.
Routine RecruitResultView::offerMore() {
	const auto offer = [this](bool usable) {
		for (const auto& more : {morePrimaryRecruitButton, moreMiddleRecruitButton, moreSeniorRecruitButton})
			more->setUsable(usable);
	};
	offer(false);
	co_await seconds(firstLook);
	offer(true);
	engine::Touch::current().expectFirstLook(); // some still tap on
}

void RecruitResultView::confirmRecruit() {
	if (scrollState) return;
	if (cards.size() <= 1) return _clickClose();
	showSummary();
}

void RecruitResultView::showSummary() {
	UntoldDraw::end();
	mainView->setActive(false);
	moreSeniorTenRecruitButton->setActive(SceneParameters::RECRUIT_TYPE == SENIOR_TEN);
	morePrimaryTenRecruitButton->setActive(SceneParameters::RECRUIT_TYPE == PRIMARY_TEN);
	popView->setActive(true);
	float delay = 0;
	for (const FootballerCard& card : cards) {
		auto& cell = Layout::create<SimpleRecruitResultCell>("Prefabs/simpleRecruitResultCell", &popTabel->node());
		cell.show(card);
		cell.deal(delay += dealDelay);
	}
	popTabel->arrange();
}
