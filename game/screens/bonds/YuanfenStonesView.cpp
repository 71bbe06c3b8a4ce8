#include "game/screens/bonds/YuanfenStonesView.h"

#include "game/app/MainController.h"
#include "game/data/bond/UserYuanfenStoneDao.h"

#include <algorithm>
#include <utility>

void YuanfenStonesView::onStart() {
	table->spreadColumns(0);
}

// The stone in focus

void YuanfenStonesView::clickCell(YuanfenStoneCell& cell, bool isSecond) {
	if (isSecond)
		autoDecorate(cell);
	else
		focusCell(cell.stone);
}

void YuanfenStonesView::focusCell(const UserYuanfenStoneView& stone) {
	selectedId = stone.id;
	panel->show(stone);
	refreshSelected();
}

void YuanfenStonesView::focusFirst(std::optional<UserYuanfenStoneView> stone) {
	if (!stone) return panel->clear();
	stone->attachBond();
	focusCell(*stone);
}

void YuanfenStonesView::focusAgain(std::optional<UserYuanfenStoneView> first) {
	const auto stone = DaoManager::userYuanfenStoneDao->getById(selectedId);
	focusFirst(stone ? stone : std::move(first));
}

void YuanfenStonesView::refreshSelected() {
	for (const auto& slot : infos) slot->refresh(selectedId);
	for (YuanfenStoneCell* cell : table->cellsInSight<YuanfenStoneCell>()) {
		if (const UserYuanfenStoneView* row = listed(cell->stone)) cell->stone.selected = row->selected;
		cell->refresh(selectedId);
	}
}

// The stock

std::vector<UserYuanfenStoneView> YuanfenStonesView::loadStock() const {
	const UserYuanfenStoneDao& dao = *DaoManager::userYuanfenStoneDao;
	return currentType == 0 ? dao.listAllNormal() : dao.listNormalByQuality(currentType);
}

UserYuanfenStoneView* YuanfenStonesView::listed(const UserYuanfenStone& stone) {
	const auto row = std::ranges::find(yuanfenStones, stone.id, &UserYuanfenStone::id);
	return row == yuanfenStones.end() ? nullptr : &*row;
}

void YuanfenStonesView::refreshTable() {
	yuanfenStones = loadStock();
	emptyLabel->setActive(yuanfenStones.empty());
	table->fill<YuanfenStoneCell>("Prefabs/yuanfenStoneCell", yuanfenStones,
		[this](YuanfenStoneCell& cell, const UserYuanfenStoneView&, int item) {
			prepare(cell, yuanfenStones[std::size_t(item)], false);
		});
	if (std::exchange(formerType, currentType) == currentType) table->stay();
}

void YuanfenStonesView::prepare(YuanfenStoneCell& cell, UserYuanfenStoneView& stone, bool inSlot) {
	if (!cell.view) {
		cell.view = this;
		cell.layer = yuanfenContainer;
		cell.dropped.add({this, &YuanfenStonesView::dragCell});
	}
	cell.canDrag = canDrag();
	if (!stone.yuanfenStone) stone.attachBond();
	cell.show(stone);
	cell.showInSlot(inSlot);
	cell.refresh(selectedId);
}

void YuanfenStonesView::clickFilter(std::int32_t quality, const char* text) {
	filterLabel->setText(interfaceText(text));
	currentType = quality;
	closeFilterMenu();
	refreshTable();
}

void YuanfenStonesView::clickFilterMenu() {
	const Vec3 closed{0, 280}, open{};
	constexpr float springStrength = 8;
	showFilterMenu = !showFilterMenu;
	engine::Touch::current().expectDoubleTap(); // the same button closes it
	engine::Spring::begin(*filterMenu, showFilterMenu ? open : closed, springStrength);
}

bool YuanfenStonesView::closeFilterMenu() {
	const bool wasOpen = showFilterMenu;
	if (wasOpen) clickFilterMenu();
	return wasOpen;
}

// The slots

YuanfenStoneSlot* YuanfenStonesView::slotOf(const UserYuanfenStone& stone) const {
	const auto slot = std::ranges::find_if(infos, [&](const auto& one) { return one->holds(stone); });
	return slot == infos.end() ? nullptr : slot->get();
}

void YuanfenStonesView::clearSlots() {
	yuanfenContainer->destroyChildren(); // a dragged stone too
	for (const auto& slot : infos) slot->clear();
}

void YuanfenStonesView::fillSlot(YuanfenStoneSlot& slot, UserYuanfenStoneView stone) {
	slot.cell = &Layout::create<YuanfenStoneCell>("Prefabs/yuanfenStoneCell", yuanfenContainer.get());
	prepare(*slot.cell, stone, true);
	slot.cell->node().setWorldPosition(slot.node().worldPosition());
}

void YuanfenStonesView::slotsChanged() {
	refreshSelected();
}

void YuanfenStonesView::moveTo(YuanfenStoneSlot& slot, YuanfenStoneCell& cell) {
	slot.cell = &cell;
	placed(cell, slot);
	cell.showInSlot(true);
	cell.goTo(*yuanfenContainer, yuanfenContainer->toLocal(slot.node().worldPosition()));
}

void YuanfenStonesView::autoDecorate(YuanfenStoneCell& cell) {
	const bool isPlaced = slotOf(cell.stone);
	const bool isRefused =
		!isPlaced && std::ranges::any_of(infos, [&](const auto& slot) { return excludes(*slot, cell.stone); });
	const auto free = std::ranges::find_if(infos, [](const auto& slot) { return !slot->cell; });
	if (isRefused) MainController::instance().showToastMessage(interfaceText("yuanfen.fill.duplicate.error"));
	if (!isPlaced && !isRefused && free != infos.end()) {
		moveTo(**free, cell);
		refreshTable();
		slotsChanged();
	}
	focusCell(cell.stone);
}

// A stone dropped on a slot takes it; one from a slot dropped on a stone of the stock may change places with it.
// Otherwise a stone from a slot returns to the stock, and one from the stock stays there.
void YuanfenStonesView::dragCell(Node& dragged) {
	auto& cell = *dragged.get<YuanfenStoneCell>();
	YuanfenStoneSlot* const source = slotOf(cell.stone);
	auto [target, isRefused] = landingOf(cell);
	if (target)
		putInSlot(cell, source, *target);
	else if (source)
		takeOut(cell, *source, isRefused);
	else
		cell.showInSlot(false);
	if (isRefused) MainController::instance().showToastMessage(interfaceText("yuanfen.fill.duplicate.error"));
	slotsChanged();
}

YuanfenStonesView::Landing YuanfenStonesView::landingOf(const YuanfenStoneCell& cell) const {
	Landing landing;
	for (const auto& slot : infos) {
		if (cell.covers(slot->node()))
			landing.slot = slot.get();
		else if (excludes(*slot, cell.stone))
			return {nullptr, true};
	}
	return landing;
}

void YuanfenStonesView::putInSlot(YuanfenStoneCell& cell, YuanfenStoneSlot* source, YuanfenStoneSlot& target) {
	const Ref<YuanfenStoneCell> occupant = target.cell;
	if (source) source->cell = nullptr;
	if (occupant && source && source != &target) {
		moveTo(*source, *occupant);
	} else if (occupant && !source) {
		putBack(*occupant);
		occupant->destroy();
	}
	moveTo(target, cell);
	if (!source) refreshTable();
	focusCell(cell.stone);
}

void YuanfenStonesView::takeOut(YuanfenStoneCell& cell, YuanfenStoneSlot& source, bool& isRefused) {
	YuanfenStoneCell* const other = swapsWithStock() ? findInStock(cell, source, isRefused) : nullptr;
	source.cell = nullptr;
	if (other) moveTo(source, *other);
	putBack(cell);
	focusCell(other ? other->stone : cell.stone);
	cell.destroy();
	refreshTable();
}

YuanfenStoneCell* YuanfenStonesView::findInStock(
	const YuanfenStoneCell& cell, const YuanfenStoneSlot& source, bool& isRefused) const {
	YuanfenStoneCell* found = nullptr;
	for (YuanfenStoneCell* other : table->cellsInSight<YuanfenStoneCell>()) {
		if (!cell.covers(other->node())) continue;
		isRefused = isRefused || std::ranges::any_of(infos, [&](const auto& slot) {
			return slot.get() != &source && excludes(*slot, other->stone);
		});
		if (isRefused) return nullptr;
		found = other;
	}
	return found;
}
