#include "game/screens/bonds/YuanfenDecorateView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/overlays/HelpView.h"
#include "game/data/SceneParameters.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/database/OneStep.h"
#include "game/data/rules/BondSlots.h"
#include "game/net/SyncUtil.h"

void YuanfenDecorateView::onStart() {
	YuanfenStonesView::onStart();
	initView();
	clickAll();
}

// Filter and focus stay as they are.
void YuanfenDecorateView::refreshAfterReload() {
	initView();
	refreshTable();
}

void YuanfenDecorateView::initView() {
	clearSlots();
	for (const UserYuanfenStoneView& stone : DaoManager::userYuanfenStoneDao->listAllActive())
		if (isBondSlot(stone.activeIndex)) fillSlot(*infos[std::size_t(stone.activeIndex - 1)], stone);
	focusAgain(DaoManager::userYuanfenStoneDao->getFirst());
	slotsChanged();
}

// Two stones of the same kind can't be active together.
bool YuanfenDecorateView::excludes(const YuanfenStoneSlot& slot, const UserYuanfenStone& stone) const {
	return slot.cell && !slot.holds(stone) && slot.cell->stone.yuanfenStoneId == stone.yuanfenStoneId;
}

void YuanfenDecorateView::placed(YuanfenStoneCell& cell, const YuanfenStoneSlot& slot) {
	store(cell.stone, UserYuanfenStone::STATUS_ACTIVATE, slot.index);
}

void YuanfenDecorateView::putBack(YuanfenStoneCell& cell) {
	store(cell.stone, UserYuanfenStone::STATUS_NORMAL, 0);
}

void YuanfenDecorateView::store(UserYuanfenStone& stone, const char* status, std::int32_t index) {
	stone.status = status;
	stone.activeIndex = index;
	inOneStep([&] {
		DaoManager::userYuanfenStoneDao->update(stone);
		SyncUtil::yuanfenChanged();
	});
}

void YuanfenDecorateView::dragCell(Node& dragged) {
	inOneStep([&] {
		YuanfenStonesView::dragCell(dragged);
		SyncUtil::yuanfenChanged();
	});
}

void YuanfenDecorateView::answerBackKey() {
	if (!closeFilterMenu()) clickCloseView();
}

// Buttons

void YuanfenDecorateView::clickFormation() {
	SyncUtil::syncYuanfen();
	SceneParameters::FORMATION_YUANFEN = true;
	MainController::instance().popView(
		VHConstanString::VIEW_TEAM_FORMATION, {this, &YuanfenDecorateView::formationClosed});
}

void YuanfenDecorateView::formationClosed() {
	SyncUtil::syncTeamFormation({this, &YuanfenDecorateView::refreshAfterReload});
}

void YuanfenDecorateView::clickYuanfenSynthetize() {
	SyncUtil::syncYuanfen();
	MainController::instance().gotoView(VHConstanString::VIEW_YUANFEN_SYNTHETIZE, VHConstanString::VIEW_WELCOME);
}

void YuanfenDecorateView::clickBook() {
	MainController::instance().showHelpView(RuleTypeView::YUANFEN_DECORATE);
}

void YuanfenDecorateView::clickCloseView() {
	_clickClose();
	SyncUtil::syncYuanfen();
}
