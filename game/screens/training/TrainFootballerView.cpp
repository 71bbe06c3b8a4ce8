#include "game/screens/training/TrainFootballerView.h"

#include "game/app/MainController.h"
#include "game/app/PlatformServices.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/roles/PurchaseDialog.h"
#include "game/app/roles/TrainListScreen.h"
#include "game/data/SceneParameters.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/growth/UserRollDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/Training.h"
#include "game/data/shop/BuyTimesCostDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Growth.h"
#include "game/screens/training/TrainResultView.h"

#include <algorithm>

namespace {

std::optional<UserFootballer> trainedFootballer() {
	auto footballer = DaoManager::userFootballerDao->getUserFootballerById(SceneParameters::TRAIN_FOOTBALLER_ID);
	if (footballer) footballer->footballerCard = DaoManager::footballerCardDao->getById(footballer->footballerCardId);
	return footballer;
}

GameData gameData() {
	return DaoManager::gameDataDao->getGameData().value_or(GameData());
}

std::int32_t freeTrainings() {
	return gameData().freeTrainCountEveryday;
}

bool isTrainingLeft() {
	const User user = currentPlayer();
	return user.todayTrainedCount < user.todayBuyTrainCount + freeTrainings();
}

// What the next one costs, in cash.
std::int32_t nextPrice() {
	const auto step = DaoManager::buyTimesCostDao->getRecordByTypeAndTime(
		BuyTimesCost::TRAIN_TYPE, currentPlayer().todayBuyTrainCount + 1);
	return step ? step->price : 0;
}

} // namespace

void TrainFootballerView::initView() {
	initCounts();
	const auto footballer = trainedFootballer();
	const bool isThere = footballer && footballer->footballerCard;
	portrait->setActive(isThere);
	emptyObject->setActive(!isThere);
	chart->setActive(isThere);
	resetButton->setUsable(isThere);
	if (!isThere) return showNobody();

	const FootballerCard& card = *footballer->footballerCard;
	const auto roll = DaoManager::userRollDao->getByUserFootballerId(footballer->id);
	const std::int32_t awakeN = gameData().awakeParamN;
	for (const auto& row : abilities) {
		const std::int64_t trained = trainedPart(*abilityOf(row->type), *footballer, card, roll, awakeN);
		row->show("(+" + std::to_string(trained) + ")");
	}
	usedPotentialLabel->setText(interfaceText("train.usedPotential", footballer->currentTrainPoint));
	remainPotentialLabel->setText(interfaceText("train.remainPotential", potentialLeft(*footballer, card)));
	footballerTitle->initTitle(&*footballer, nullptr);
	portrait->show(*DaoManager::userFootballerDao->getUserFootballerWithCardById(footballer->id));

	// Without equipment; the highest value reaches the edge.
	duobianxing->values.clear();
	for (const char* type : {"DEFENSE", "FIGHTING", "STRENGTH", "TECHNIQUE", "AGILITY", "PHYSICALPOWER"}) {
		const Ability& ability = *abilityOf(type);
		duobianxing->values.push_back(
			float(std::max<std::int64_t>((*footballer).*ability.current - (*footballer).*ability.worn, 0)));
	}
	const float greatest = std::max(std::ranges::max(duobianxing->values), 1.0f);
	for (float& value : duobianxing->values) value /= greatest;
	duobianxing->initDuobianxing();
}

void TrainFootballerView::showNobody() {
	for (const auto& row : abilities) row->show("(+0)");
	usedPotentialLabel->setText("");
	remainPotentialLabel->setText("");
	footballerTitle->initTitle(nullptr, nullptr);
}

void TrainFootballerView::initCounts() {
	const User user = currentPlayer();
	remainTrainCount->setText(std::to_string(user.todayBuyTrainCount + freeTrainings() - user.todayTrainedCount));
	totalTrainCount->setText(interfaceText("train.buyTip", currentAllowances().trainTimes - user.todayBuyTrainCount));
}

// Training

void TrainFootballerView::clickAbility(Node& ability) {
	doTrain(ability.get<AbilityRow>()->type);
}

void TrainFootballerView::doTrain(const std::string& trainType) {
	MainController& main = MainController::instance();
	const auto footballer = trainedFootballer();
	if (!footballer || !footballer->footballerCard) return;
	if (potentialLeft(*footballer, *footballer->footballerCard) <= 0)
		return main.showToastMessage(interfaceText("train.maxByCard"));
	const std::int32_t most = currentAllowances().trainTimes + freeTrainings();
	if (isTrainingLeft())
		start("train", train(trainType));
	else if (currentPlayer().todayTrainedCount < most)
		main.showConfirm(interfaceText("train.buyConfirm", nextPrice()), {this, &TrainFootballerView::doBuyTrainCount});
	else
		main.showAlert(interfaceText("train.maxTrain", most));
}

Routine TrainFootballerView::train(std::string trainType) {
	MainController& main = MainController::instance();
	const std::int64_t id = SceneParameters::TRAIN_FOOTBALLER_ID;
	const std::int32_t capacity = currentPlayer().totalFightCapacity;
	const std::int32_t before = trainedFootballer()->currentTrainPoint;
	Answer<TrainResultResponse> trained(
		Net::URL_TRAIN_FOOTBALLER, {{"userFootballerId", std::to_string(id)}, {"abilityType", trainType}});
	co_await trained;
	if (!trained->success) co_return;
	SceneParameters::TRAIN_EVENT_ID = trained->data.trainEventId;
	const auto after = trainedFootballer();
	if (auto* result =
			main.popViewAs<TrainResultView>(VHConstanString::VIEW_TRAIN_RESULT, {this, &TrainFootballerView::initView}))
		result->initView(after ? after->currentTrainPoint - before : 0);
	const std::int32_t now = currentPlayer().totalFightCapacity;
	if (now != capacity) main.showFightCapacityChangeAnimation(capacity, now);
}

void TrainFootballerView::doBuyTrainCount() {
	if (isTrainingLeft()) return; // a new day has begun since the question
	MainController& main = MainController::instance();
	if (currentPlayer().cashCoin < nextPrice())
		main.showConfirm(interfaceText("common.notEnoughCash"), {&main, &MainController::gotoRecharge});
	else
		start("buy", buyOne());
}

Routine TrainFootballerView::buyOne() {
	const std::int32_t price = nextPrice();
	Answer<VhDataChangeResponse> bought(Net::URL_ADD_TRAIN_COUNT, {{"count", "1"}});
	co_await bought;
	if (!bought->success) co_return;
	MainController::instance().showToastMessage(interfaceText("train.buySuccess"));
	PlatformServices::current().submitConsumptionRecord("购买额外训练次数", 1, 2, 1, 1, price);
	initCounts();
}

// Buttons

void TrainFootballerView::buyTrainCount() {
	if (auto* dialog = MainController::instance().popViewAs<PurchaseDialog>(VHConstanString::VIEW_POP_BUY))
		dialog->preinit4BuyTrainChance({this, &TrainFootballerView::initView});
}

void TrainFootballerView::showRest() {
	MainController::instance().popView(VHConstanString::VIEW_TRAIN_RESET, {this, &TrainFootballerView::initView});
}

void TrainFootballerView::showHelp() {
	MainController::instance().showHelpView(RuleTypeView::TRAIN);
}

void TrainFootballerView::clickToSelectFootballer() {
	auto* list = MainController::instance().popViewAs<TrainListScreen>(VHConstanString::VIEW_TRAIN_LIST);
	if (!list) return;
	list->selectHandler.add({this, &TrainFootballerView::initView});
	auto* view = dynamic_cast<BaseView*>(list);
	list->selectHandler.add({view, &BaseView::_clickClose});
}
