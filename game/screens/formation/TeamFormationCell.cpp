#include "game/screens/formation/TeamFormationCell.h"

#include "engine/core/Text.h"
#include "game/app/display/ColorUtils.h"
#include "game/app/display/FootballerFigure.h"
#include "game/app/display/QualityUtil.h"
#include "game/app/display/ShirtName.h"
#include "game/data/SceneParameters.h"
#include "game/screens/formation/TeamFormationView.h"

namespace {

constexpr float lifted = 1.12f; // how large it is while it is dragged

} // namespace

void TeamFormationCell::onCreate() {
	node().add<engine::ScrollDrag>();
	picked.add({this, &TeamFormationCell::pickUp});
	dropped.add({this, &TeamFormationCell::putDown});
}

void TeamFormationCell::initCell() {
	const FootballerCard& card = *userFootballer.footballerCard;
	select(userFootballer.selected);
	dressFigure(*skeletonAnimation, card);
	for (const auto& label : nameLabels) label->setText(shirtName(card.localizedName()));
	for (const auto& row : stars) row->show(card.maxEvolve, userFootballer.evolveTimes);
	for (const auto& plate : qualityPlates) plate->color = ColorUtils::loadTeamFormationColor(card.qualityType);
	if (SceneParameters::FORMATION_YUANFEN) return showStones();

	for (const auto& label : pointLabels) label->setText(std::to_string(userFootballer.fightCapacity));
	q1Sprite->setSprite("quality_small_" + card.qualityType);
	t2Sprite->color = ColorUtils::loadTeamFormationPositionColor(card.position);
	t2Position->setText(engine::toUpper(card.position));
	redPoint->setActive(userFootballer.isActive() &&
		teamFormationView->bestReserve(card.position) > QualityUtil::getQualityLevel(card.qualityType));
}

void TeamFormationCell::showStones() {
	redPoint->setActive(false);
	for (std::size_t slot = 0; slot < yActiveStones.size(); ++slot) {
		const UserYuanfenStoneView* stone = teamFormationView->stoneOf(int(slot) + 1, userFootballer.footballerCardId);
		yDeactiveStones[slot]->setActive(stone);
		yActiveStones[slot]->setActive(stone && stone->isComplete());
	}
}

void TeamFormationCell::selectInTeam() {
	showPlate(selectContainer, "ren_jiasu_1_1_1");
}

void TeamFormationCell::unSelectInTeam() {
	showPlate(unselectContainer, "run");
}

void TeamFormationCell::showPlate(const Ref<Node>& own, const char* animation) {
	plate = SceneParameters::FORMATION_YUANFEN ? yuanfenContainer : own;
	for (const auto& one : {selectContainer, unselectContainer, yuanfenContainer}) one->setActive(one == plate);
	if (skeletonAnimation->playing() != animation) skeletonAnimation->set(0, animation, true);
}

void TeamFormationCell::select(bool selected) {
	userFootballer.selected = selected;
	focusSprite->setActive(selected);
}

void TeamFormationCell::focusCell() {
	teamFormationView->focusCell(*this);
}

void TeamFormationCell::pickUp() {
	focusCell();
	start("selectInDrag", selectInDrag());
	engine::ScaleTween::begin(*container, 0.1f, {lifted, lifted, 1});
}

void TeamFormationCell::putDown() {
	engine::ScaleTween::begin(*container, 0.15f, {1, 1, 1});
}

// Redraws a reserve's plate in the drag layer.
Routine TeamFormationCell::selectInDrag() {
	if (plate == selectContainer) co_return;
	plate->setActive(false);
	co_await nextFrame();
	plate->setActive(true);
	co_await nextFrame();
}
