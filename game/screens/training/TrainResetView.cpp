#include "game/screens/training/TrainResetView.h"

#include "game/app/MainController.h"
#include "game/data/SceneParameters.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

#include <algorithm>

namespace {

// The sliders in their order, with their names in the request.
constexpr struct {
	const char* name;
	const char* field;
} abilities[] = {
	{"train.strength", "liliang"},
	{"train.physicalPower", "tili"},
	{"train.agility", "minjie"},
	{"train.technique", "jiqiao"},
	{"train.defense", "fangshou"},
	{"train.fighting", "pujiu"},
};

const char* captionOf(const std::string& position) {
	if (position == FootballerCard::POSITION_MF) return "train.reset.mf";
	if (position == FootballerCard::POSITION_DF) return "train.reset.df";
	return position == FootballerCard::POSITION_GK ? "train.reset.gf" : "train.reset.fw";
}

std::int32_t price() {
	const auto gameData = DaoManager::gameDataDao->getGameData();
	return gameData ? gameData->trainResetCash : 0;
}

} // namespace

void TrainResetView::onStart() {
	for (const auto& slider : sliders) slider->_valueChangeHandler.add({this, &TrainResetView::refreshView});
	initView();
}

void TrainResetView::initView() {
	userFootballer = DaoManager::userFootballerDao->getUserFootballerById(SceneParameters::TRAIN_FOOTBALLER_ID);
	if (!userFootballer) return _clickClose();
	const auto card =
		DaoManager::footballerCardDao->getById(userFootballer->footballerCardId).value_or(FootballerCard());
	face->show(*userFootballer);
	nameLabel->setText(interfaceText("train.reset.name", card.localizedName()));
	positionLabel->setText(interfaceText(captionOf(card.position)));
	attributeLabel->setText(interfaceText("train.reset.assignablePoint", userFootballer->currentTrainPoint));
	cashLabel->setText(interfaceText("train.reset.confirm", price()));
	resetButton->setUsable(userFootballer->currentTrainPoint > 0);
	for (std::size_t i = 0; i < sliders.size(); ++i)
		sliders[i]->initSlider(interfaceText(abilities[i].name), userFootballer->currentTrainPoint);
	refreshView(*sliders.front(), false);
}

// Keeps the points that the player has handed out so far.
void TrainResetView::refreshAfterReload() {
	std::vector<std::int32_t> points;
	for (const auto& slider : sliders) points.push_back(slider->value());
	initView();
	if (userFootballer)
		for (std::size_t i = 0; i < sliders.size(); ++i) sliders[i]->setValue(points[i]);
}

std::int32_t TrainResetView::handedOut() const {
	std::int32_t sum = 0;
	for (const auto& slider : sliders) sum += slider->value();
	return sum;
}

// What is left can go to any of them. Only the one that was touched last shows its thumb.
void TrainResetView::refreshView(AttributeSlider& changed, bool isShowThumb) {
	const std::int32_t free = std::max(userFootballer->currentTrainPoint - handedOut(), 0);
	for (const auto& slider : sliders) {
		slider->hideThumb();
		slider->resetMax(free);
	}
	if (isShowThumb) changed.showThumb();
}

void TrainResetView::clickReset() {
	MainController& main = MainController::instance();
	if (handedOut() != userFootballer->currentTrainPoint)
		return main.showToastMessage(interfaceText("train.reset.hasPintToAssign"));
	main.showConfirm(interfaceText("train.reset.confirmTip", price()), interfaceText("common.yes"),
		interfaceText("common.no"), {this, &TrainResetView::confirmed});
}

void TrainResetView::confirmed() {
	start("reset", reset());
}

Routine TrainResetView::reset() {
	FormFields form{{"userFootballerId", std::to_string(userFootballer->id)}};
	for (std::size_t i = 0; i < sliders.size(); ++i)
		form.emplace_back(abilities[i].field, std::to_string(sliders[i]->value()));
	Answer<VhDataChangeResponse> answer(Net::URL_TRAIN_RESET, form);
	co_await answer;
	if (!answer->success) co_return;
	initView();
	MainController::instance().showToastMessage(interfaceText("train.reset.success"));
}
