#include "game/screens/growth/CharactorDetail.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/KapaiUtil.h"
#include "game/app/display/PositionUtil.h"
#include "game/app/roles/SkillDetailScreen.h"
#include "game/data/SceneParameters.h"
#include "game/data/rules/FightCapacity.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/screens/growth/LockFootballer.h"

namespace {

constexpr struct {
	std::int64_t UserFootballer::*current;
	std::int64_t FootballerCard::*base;
} abilityOrder[] = {
	{&UserFootballer::currentStrength, &FootballerCard::baseStrength},
	{&UserFootballer::currentPhysicalPower, &FootballerCard::basePhysicalPower},
	{&UserFootballer::currentAgility, &FootballerCard::baseAgility},
	{&UserFootballer::currentTechnique, &FootballerCard::baseTechnique},
	{&UserFootballer::currentDefense, &FootballerCard::baseDefense},
	{&UserFootballer::currentFighting, &FootballerCard::baseFighting},
};

} // namespace

void CharactorDetail::preInit(
	std::int64_t userFootballerId, std::int64_t cardId, bool canUpgradeSkill, bool showOperations) {
	this->userFootballerId = userFootballerId;
	footballerId = cardId;
	canUpdateSkill = canUpgradeSkill;
	canShowOperation = showOperations;
}

void CharactorDetail::onStart() {
	skills->chosen.add({this, &CharactorDetail::showSkill});
	initView();
}

void CharactorDetail::initView() {
	uf = DaoManager::userFootballerDao->getUserFootballerById(userFootballerId);
	fc = DaoManager::footballerCardDao->getById(uf ? uf->footballerCardId : footballerId);
	if (!fc) return _clickClose(); // he has been fed to another meanwhile
	if (uf) uf->footballerCard = fc;
	showCard();
	for (std::size_t i = 0; i < abilities.size(); ++i)
		abilities[i]->setText(std::to_string(uf ? *uf.*abilityOrder[i].current : *fc.*abilityOrder[i].base));
	allPointLabel->setText(std::to_string(uf ? uf->fightCapacity : fightCapacity(fc->position, abilitiesOf(*fc))));
	skills->show(*fc, uf ? uf->skillOneLevel : 1, uf ? uf->skillTwoLevel : 1);
	showOperations();
}

void CharactorDetail::showCard() {
	kapaiBgSprite->setSprite("kapai_bg_" + fc->qualityType);
	kapaiSprite->setSprite(KapaiUtil::loadBigKapai(fc->id));
	qualitySprite->setSprite("quality_" + fc->qualityType);
	const std::string plate = "name_position_" + fc->position;
	const bool plays = fc->isQiuyuan(); // the others are only for feeding
	nameAndPositionBg->setSprite(plays ? plate : "panel_dark");
	nameLabel->setText(fc->localizedName());
	position->setText(plays ? PositionUtil::getPositionDescription(fc->position) : "");
	level->setText(std::to_string(uf ? uf->level : 1));
	footballerTitle->initTitle(uf ? &*uf : nullptr, &*fc);
	description->setText(fc->localizedDescription());
	desScrollView->resetPosition();
}

void CharactorDetail::showOperations() {
	operation->setActive(canShowOperation && uf);
	if (!uf) return;
	lockObject->setActive(!uf->lockStatus);
	unlockObject->setActive(uf->lockStatus);
	awakeButton->setUsable(uf->canEvolve());
	for (Button* growth : {updateButton.get(), trainButton.get()}) growth->setUsable(fc->isQiuyuan());
}

void CharactorDetail::showSkill(int skillIndex) {
	if (auto* detail = MainController::instance().popViewAs<SkillDetailScreen>(
			VHConstanString::VIEW_SKILL_DETAIL, {this, &CharactorDetail::initView}))
		detail->preInit(uf ? &*uf : nullptr, fc->id, skillIndex, canUpdateSkill);
}

void CharactorDetail::openFor(const std::string& viewName, std::int64_t& parameter) {
	parameter = userFootballerId;
	MainController::instance().popView(viewName, {this, &CharactorDetail::initView});
}

void CharactorDetail::clickUpdateEvent() {
	openFor(VHConstanString::VIEW_UPDATE, SceneParameters::UPDATE_FOOTBALLER_ID);
}

void CharactorDetail::clickAwakeEvent() {
	openFor(VHConstanString::VIEW_AWAKE, SceneParameters::AWAKE_FOOTBALLER_ID);
}

void CharactorDetail::clickTrainEvent() {
	openFor(VHConstanString::VIEW_TRAIN_FOOTBALLER, SceneParameters::TRAIN_FOOTBALLER_ID);
}

Routine CharactorDetail::lockOrUnlockItem(bool lockStatus) {
	const auto locked = askToLock(userFootballerId, lockStatus);
	co_await locked;
	if (!locked->success) co_return;
	lockObject->setActive(!lockStatus);
	unlockObject->setActive(lockStatus);
}
