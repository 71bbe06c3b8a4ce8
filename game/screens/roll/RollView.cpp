#include "game/screens/roll/RollView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/roles/FootballerPicker.h"
#include "game/data/SceneParameters.h"
#include "game/data/growth/RollConfigDao.h"
#include "game/data/growth/RollCostDao.h"
#include "game/data/growth/RollLimitDao.h"
#include "game/data/growth/UserRollDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Growth.h"

#include "engine/json/Json.h"
#include "engine/storage/Preferences.h"
#include "engine/storage/StoredRecord.h"

using engine::Preferences;

namespace {

std::string key() {
	return "offeredRoll" + std::to_string(currentPlayer().id);
}

// A result that was paid for and waits for the player's answer, even after the game was closed.
struct Offer {
	UserRollRecord result;
	std::string keptBefore;
	FIELDS(Offer, result, keptBefore)
};

} // namespace

void RollView::onStart() {
	chooseRollType(SceneParameters::ROLL_TYPE);
	const auto offer = engine::storedRecord<Offer>(key());
	currentRollRecord = offer.result;
	keptBefore = offer.keptBefore;
	const std::int64_t chosen = SceneParameters::ROLL_USER_FOOTBALLER_ID;
	footballerChanged(chosen > 0 ? chosen : currentRollRecord.userFootballerId);
}

// The footballer

void RollView::toChooseCard() {
	if (auto* list =
			MainController::instance().popViewAs<FootballerPicker>(VHConstanString::VIEW_SELECT_ROLL_FOOTBALLER))
		list->selectHander.add({this, &RollView::footballerChanged});
}

// What the results that he has kept have brought him.
static std::string keptBy(std::int64_t footballerId) {
	const auto kept = DaoManager::userRollDao->getByUserFootballerId(footballerId);
	return kept ? kept->generateSignSource() : "";
}

void RollView::footballerChanged(std::int64_t id) {
	const auto footballer = DaoManager::userFootballerDao->getUserFootballerWithCardById(id);
	userFootballerId = footballer ? id : 0;
	portrait->setActive(footballer.has_value());
	emptyLabel->setActive(!footballer);
	rollButton->setUsable(footballer.has_value());
	if (footballer) portrait->show(*footballer);
	showButtons(false);
	calculateCost();
	showAbilities();
	// The offer still stands, unless it was accepted and only the answer was lost.
	if (footballer && currentRollRecord.userFootballerId == id && keptBy(id) == keptBefore)
		showRollResult(currentRollRecord);
}

void RollView::showAbilities() {
	auto footballer = DaoManager::userFootballerDao->getUserFootballerById(userFootballerId);
	if (footballer) footballer->footballerCard = DaoManager::footballerCardDao->getById(footballer->footballerCardId);
	const bool isThere = footballer && footballer->footballerCard;
	footballerTitle->initTitle(isThere ? &*footballer : nullptr, nullptr);
	if (!isThere) {
		for (const auto& ability : abilities) ability->showEmpty();
		return;
	}
	const auto limit = DaoManager::rollLimitDao->getByFootballerCardId(footballer->footballerCardId);
	const auto rolled = DaoManager::userRollDao->getByUserFootballerId(footballer->id);
	const auto cost = DaoManager::rollCostDao->getByCardQuality(footballer->footballerCard->qualityType);
	for (const auto& ability : abilities)
		ability->show(*footballer, limit.value_or(RollLimit()), rolled.value_or(UserRoll()), cost.value_or(RollCost()));
}

// The kind of roll

void RollView::clickCommonType() {
	chooseRollType(RollConfig::ROLL_TYPE_COMMON);
}
void RollView::clickAdvanceType() {
	chooseRollType(RollConfig::ROLL_TYPE_ADVANCE);
}

void RollView::chooseRollType(const std::string& type) {
	SceneParameters::ROLL_TYPE = type;
	const bool isCommon = type == RollConfig::ROLL_TYPE_COMMON;
	commonCheck->setActive(isCommon);
	advanceCheck->setActive(!isCommon);
	calculateCost();
}

void RollView::calculateCost() {
	const auto footballer = DaoManager::userFootballerDao->getUserFootballerWithCardById(userFootballerId);
	const auto will = DaoManager::rollCostDao->getByCardQuality(footballer ? footballer->qualityType : "");
	const auto money = DaoManager::rollConfigDao->getByRollType(SceneParameters::ROLL_TYPE);
	const bool isKnown = will && money;
	willCost->show("will", isKnown ? will->willCost : 0);
	if (SceneParameters::ROLL_TYPE == RollConfig::ROLL_TYPE_COMMON)
		moneyCost->show("gameCoin", isKnown ? money->goldCost : 0);
	else
		moneyCost->show("cashCoin", isKnown ? money->cashCost : 0);
}

Routine RollView::roll() {
	Answer<RollResponse> rolled(Net::URL_ROLL,
		{{"userFootballerId", std::to_string(userFootballerId)}, {"rollType", SceneParameters::ROLL_TYPE}});
	co_await rolled;
	if (rolled->success) showRollResult(rolled->data.userRollRecord);
}

void RollView::showRollResult(const UserRollRecord& userRollRecord) {
	currentRollRecord = userRollRecord;
	keptBefore = keptBy(userRollRecord.userFootballerId);
	Preferences::setText(key(), engine::toJson(Offer{currentRollRecord, keptBefore}));
	showButtons(true);
	calculateCost();
	for (const auto& ability : abilities) ability->updateRollResult(userRollRecord);
}

Routine RollView::confirmRoll() {
	const std::int32_t capacity = currentPlayer().totalFightCapacity;
	Answer<VhDataChangeResponse> confirmed(
		Net::URL_CONFIRM_ROLL, {{"userRollRecordId", std::to_string(currentRollRecord.id)}});
	co_await confirmed;
	if (!confirmed->success) co_return;
	currentRollRecord = {};
	Preferences::remove(key());
	showButtons(false);
	showAbilities();
	for (const auto& ability : abilities) ability->showRollConfirmAnimation();
	const std::int32_t now = currentPlayer().totalFightCapacity;
	if (now != capacity) MainController::instance().showFightCapacityChangeAnimation(capacity, now);
}

void RollView::showButtons(bool ofResult) {
	if (ofResult != resultButtonsObject->isActive())
		engine::Touch::current().expectScreen(); // each lies over the other
	rollButtonObject->setActive(!ofResult);
	resultButtonsObject->setActive(ofResult);
}

void RollView::showHelp() {
	MainController::instance().showHelpView(RuleTypeView::ROLL);
}
