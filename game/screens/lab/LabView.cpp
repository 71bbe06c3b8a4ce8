#include "game/screens/lab/LabView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/ConfirmBaseView.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/roles/FootballerPicker.h"
#include "game/app/services/UntoldDraw.h"
#include "game/data/SceneParameters.h"
#include "game/data/growth/ExperimentPriceDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/rules/Experiment.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/ListField.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/net/responses/DataChange.h"

#include <algorithm>

namespace {

// In the order of the menu.
constexpr struct {
	const char* position;
	const char* name;
} positions[] = {
	{"GK", "lab.positionGK"},
	{"DF", "lab.positionDF"},
	{"MF", "lab.positionMF"},
	{"FW", "lab.positionFW"},
};

} // namespace

void LabView::onStart() {
	positionMenu->change.add({this, &LabView::refreshTip});
	for (const auto& experiment : experiments) experiment->clickExperiment.add({this, &LabView::doExperimentBefore});
	sequence->revealed.add({this, &LabView::showResult});
	sequence->returned.add({this, &LabView::refreshFootballers});
	reset();
}

void LabView::reset() {
	selectFootballers = {};
	std::vector<std::string> names;
	for (const auto& position : positions) names.push_back(interfaceText(position.name));
	positionMenu->setOptions(names, "");
	positionMenu->ask(interfaceText("lab.positionNone"));
	for (const auto& experiment : experiments) experiment->showPrice(0);
	refreshView();
	refreshFootballers();
}

void LabView::refreshAfterReload() {
	for (auto& footballer : selectFootballers)
		if (footballer) footballer = DaoManager::userFootballerDao->getUserFootballerWithCardById(footballer->ufbId);
	refreshView();
	refreshFootballers();
}

void LabView::answerBackKey() {
	if (!sequence->node().isActive() && !positionMenu->close()) ActivityTabView::answerBackKey();
}

void LabView::refreshView() {
	const VipConfig allowances = currentAllowances();
	experiments[0]->open(true);
	experiments[1]->open(allowances.openMiddleLab, DaoManager::vipConfigDao->limitByOpenMiddleLab());
	experiments[2]->open(allowances.openHighLab, DaoManager::vipConfigDao->limitByOpenHighLab());
}

void LabView::refreshFootballers() {
	for (std::size_t i = 0; i < selectFootballers.size(); ++i) {
		kapais[i]->setActive(selectFootballers[i].has_value());
		if (selectFootballers[i]) kapais[i]->show(*selectFootballers[i]);
	}
	refreshTip();
}

void LabView::refreshTip() {
	const auto count = std::int32_t(selectFootballerIds().size());
	const bool isReady = currentPosition() != "NONE" && count >= ExperimentOdds::MIN_FOOTBALLERS;
	for (const auto& experiment : experiments)
		isReady ? experiment->showOdds(selectQualityLevel(), count) : experiment->hideOdds();
}

// What is chosen

std::string LabView::currentPosition() const {
	const int chosen = positionMenu->chosen();
	return chosen < 0 ? "NONE" : positions[chosen].position;
}

std::vector<std::int64_t> LabView::selectFootballerIds() const {
	std::vector<std::int64_t> ids;
	for (const auto& footballer : selectFootballers)
		if (footballer) ids.push_back(footballer->ufbId);
	return ids;
}

int LabView::selectQualityLevel() const {
	for (const auto& footballer : selectFootballers)
		if (footballer) return footballer->qualityLevel();
	return ExperimentOdds::RED;
}

LabSequence::Slots LabView::filledSlots() const {
	LabSequence::Slots filled{};
	std::ranges::transform(selectFootballers, filled.begin(), [](const auto& one) { return one.has_value(); });
	return filled;
}

void LabView::clickAdd(Node& slot) {
	currentIndex = std::size_t(
		std::ranges::find_if(slots, [&](const auto& one) { return &one->node() == &slot; }) - slots.begin());
	auto* list = MainController::instance().popViewAs<FootballerPicker>(VHConstanString::VIEW_SELECT_LAB_FOOTBALLER);
	if (!list) return;
	list->footballersWithPosition =
		DaoManager::userFootballerDao->queryLabFootballers(selectQualityLevel(), selectFootballerIds());
	list->selectHander.add({this, &LabView::footballerChosen});
}

void LabView::footballerChosen(std::int64_t id) {
	selectFootballers[currentIndex] = DaoManager::userFootballerDao->getUserFootballerWithCardById(id);
	refreshFootballers();
}

// The experiment

void LabView::doExperimentBefore(std::int32_t id) {
	MainController& main = MainController::instance();
	const auto count = std::int32_t(selectFootballerIds().size());
	if (currentPosition() == "NONE") return main.showToastMessage(interfaceText("lab.msg.choosePosition"));
	if (count == 0) return main.showToastMessage(interfaceText("lab.msg.chooseCard"));
	if (count < ExperimentOdds::MIN_FOOTBALLERS)
		return main.showToastMessage(interfaceText("lab.msg.chooseTwoAtLeast"));
	const auto experiment = DaoManager::experimentPriceDao->getRecordById(id);
	if (!experiment) return;
	experimentId = id;
	cashCost = experiment->getPriceByQualityLevel(selectQualityLevel());
	main.showConfirm(interfaceText("lab.msg.expConfirm", ConfirmBaseView::cashSprite + std::to_string(cashCost)),
		{this, &LabView::doExperiment});
}

Routine LabView::doExperiment() {
	if (currentPlayer().cashCoin < cashCost) {
		MainController::instance().showConfirm(interfaceText("common.notEnoughCash"), {this, &LabView::doRecharge});
		co_return;
	}
	FormFields form{{"experimentId", std::to_string(experimentId)}, {"position", currentPosition()}};
	for (const std::int64_t id : selectFootballerIds())
		form.emplace_back(listField("footballerIds", form.size() - 2), std::to_string(id));
	UntoldDraw::begin(Net::URL_EXPERIMENT, form);
	Answer<VhDataChangeResponse> answer(Net::URL_EXPERIMENT, form);
	co_await answer;
	if (!answer->success) {
		UntoldDraw::end();
		co_return;
	}

	const LabSequence::Slots used = filledSlots();
	for (const auto& kapai : kapais) kapai->showEmpty(); // until it is known who is left
	sequence->ended.clear();
	const auto& added = answer->data->add;
	if (added && added->userFootballer && !added->userFootballer->empty()) {
		SceneParameters::EXPERIMENT_FOOTBALLER_ID = added->userFootballer->front().footballerCardId;
		selectFootballers = {};
		sequence->ended.add({this, &LabView::reset});
		sequence->doExperimentSuccess(used);
	} else {
		for (auto& footballer : selectFootballers)
			if (footballer && !DaoManager::userFootballerDao->getUserFootballerById(footballer->ufbId))
				footballer.reset();
		sequence->ended.add({this, &LabView::showFailure});
		sequence->doExperimentFailed(used, filledSlots());
	}
	refreshView();
}

void LabView::doRecharge() {
	MainController::instance().popView(VHConstanString::VIEW_RECHARGE, {this, &LabView::refreshAfterReload});
}

void LabView::showResult() {
	UntoldDraw::end();
	MainController::instance().popView(VHConstanString::VIEW_EXPERIMENT_RESULT);
}

void LabView::showFailure() {
	UntoldDraw::end();
	MainController::instance().showToastMessage(interfaceText("lab.lost"));
	refreshFootballers();
}

void LabView::book() {
	MainController::instance().showHelpView(RuleTypeView::LAB);
}
