#include "game/screens/equipment/EquipmentView.h"

#include "game/app/MainController.h"
#include "game/app/display/QualityUtil.h"
#include "game/data/SceneParameters.h"
#include "game/data/database/OneStep.h"
#include "game/data/equipment/EquipmentLevelAttributeDao.h"
#include "game/data/equipment/UserEquipmentDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/UserDao.h"
#include "game/data/rules/EquipmentLevel.h"
#include "game/data/rules/FightCapacity.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/ListField.h"
#include "game/net/Net.h"
#include "game/net/Outbox.h"
#include "game/net/TypedResponse.h"

#include <algorithm>
#include <utility>

namespace {

constexpr struct {
	const char* type;
	const char* field; // of the request
	std::optional<UserEquipment> UserFootballer4Equipment::*worn;
} SLOTS[] = {
	{UserEquipment::EQUIP_TYPE_UNIFORM, "uniformId", &UserFootballer4Equipment::uniform},
	{UserEquipment::EQUIP_TYPE_SHOE, "shoeId", &UserFootballer4Equipment::shoe},
	{UserEquipment::EQUIP_TYPE_ACCESSORY, "accessoryId", &UserFootballer4Equipment::accessory},
};

int slotOf(const UserEquipment& piece) {
	return int(std::ranges::find(SLOTS, piece.equipType, [](const auto& slot) { return std::string(slot.type); }) -
		std::begin(SLOTS));
}

int qualityOf(const std::optional<UserEquipment>& piece) {
	return QualityUtil::getEquipmentQualityLevel(piece ? &*piece : nullptr);
}

bool isCheap(const UserEquipment& piece) {
	return piece.qualityType == "WHITE" || piece.qualityType == "GREEN";
}

} // namespace

void EquipmentView::onStart() {
	equipmentTable->spreadColumns(0);
	equipmentTypes->change.add({this, &EquipmentView::refreshEquipmentTable});
	initView();
}

void EquipmentView::initView() {
	std::int64_t& current = SceneParameters::EQUIPMENT_FOOTBALLER_ID;
	if (!DaoManager::userFootballerDao->getUserFootballerById(current)) current = 0;
	footballers = DaoManager::userFootballerDao->queryOnlineFootballers();
	if (current == 0 && !footballers.empty()) current = footballers.front().id;
	refreshKapai();
	refreshRedPoint();
	initFootballerTable();
	changeState(isSelling);
}

// Keeps the piece in focus, and what was chosen for sale.
void EquipmentView::refreshAfterReload() {
	const auto piece = focused ? DaoManager::userEquipmentDao->getById(focused->id) : std::nullopt;
	const std::vector<std::int64_t> chosen = sellList;
	const bool isCheapChosen = checkObject->isActive();
	initView();
	for (const std::int64_t id : chosen)
		if (std::ranges::count(equipments, id, &UserEquipment::id) > 0) sellList.push_back(id);
	checkObject->setActive(isCheapChosen && !sellList.empty());
	refreshCount();
	focusEquipment(piece ? piece : focused);
}

// Footballers

void EquipmentView::initFootballerTable() {
	const std::int64_t current = SceneParameters::EQUIPMENT_FOOTBALLER_ID;
	const auto row = std::ranges::find(footballers, current, &UserFootballer4Equipment::id);
	footballerTable->initPosition = row == footballers.end() ? 0 : int(row - footballers.begin());
	footballerTable->fill<FootballerForEquipmentCell>(
		"Prefabs/footballerForEquipmentCell", std::ref(footballers),
		[this](FootballerForEquipmentCell& cell, UserFootballer4Equipment& row) { showFootballerCell(cell, row); },
		[this](FootballerForEquipmentCell& cell) {
			cell.selectHandler.add({this, &EquipmentView::selectFootballerHandler});
		});
}

void EquipmentView::showFootballerCell(FootballerForEquipmentCell& cell, UserFootballer4Equipment& row) {
	if (!row.footballerCard) row.footballerCard = DaoManager::footballerCardDao->getById(row.footballerCardId);
	row.initEquipment(DaoManager::userEquipmentDao->listEquipmentsByFootballer(row.id));
	row.selected = row.id == SceneParameters::EQUIPMENT_FOOTBALLER_ID;
	cell.initCell(row, row.isActive() && (hasBetter(row, 0) || hasBetter(row, 1) || hasBetter(row, 2)));
}

void EquipmentView::selectFootballerHandler(FootballerForEquipmentCell& cell) {
	if (isSelling || cell.footballerId == SceneParameters::EQUIPMENT_FOOTBALLER_ID) return;
	Outbox::send({this, &EquipmentView::refreshKapai});
	SceneParameters::EQUIPMENT_FOOTBALLER_ID = cell.footballerId;
	refreshKapai();
	refreshRedPoint();
	equipmentTypes->choose(0);
	refreshFootballerEquipments();
}

void EquipmentView::refreshKapai() {
	const std::int64_t id = SceneParameters::EQUIPMENT_FOOTBALLER_ID;
	const auto footballer = DaoManager::userFootballerDao->getUserFootballerWithCardById(id);
	portrait->setActive(footballer.has_value());
	footballerTitle->initTitleUfbwc(footballer ? &*footballer : nullptr);
	if (footballer) portrait->show(*footballer);
	refreshRating();
}

// Counts what he wears now, which the host may not know yet.
void EquipmentView::refreshRating() {
	const std::int64_t id = SceneParameters::EQUIPMENT_FOOTBALLER_ID;
	auto footballer = DaoManager::userFootballerDao->getUserFootballerById(id);
	const auto card = footballer ? DaoManager::footballerCardDao->getById(footballer->footballerCardId) : std::nullopt;
	if (!card) return fightCapacityLabel->setText("");
	dress(*footballer, DaoManager::userEquipmentDao->listEquipmentsByFootballer(id));
	fightCapacityLabel->setText(std::to_string(fightCapacity(card->position, abilitiesOf(*footballer))));
}

bool EquipmentView::hasBetter(const UserFootballer4Equipment& footballer, std::size_t slot) const {
	return qualityOf(best[slot]) > qualityOf(footballer.*SLOTS[slot].worn);
}

// A dot says that the bag holds something better for a starter.
void EquipmentView::refreshRedPoint() {
	for (std::size_t i = 0; i < best.size(); ++i)
		best[i] = DaoManager::userEquipmentDao->getBestNormalEquipment(SLOTS[i].type);
	footballerTable->refreshCells();
	const std::int64_t current = SceneParameters::EQUIPMENT_FOOTBALLER_ID;
	const auto row = std::ranges::find(footballers, current, &UserFootballer4Equipment::id);
	if (row != footballers.end()) row->initEquipment(DaoManager::userEquipmentDao->listEquipmentsByFootballer(current));
	for (std::size_t i = 0; i < redPoints.size(); ++i)
		redPoints[i]->setActive(row != footballers.end() && row->isActive() && hasBetter(*row, i));
}

// Pieces

void EquipmentView::prepare(EquipmentCell& cell, const UserEquipment& piece) {
	if (!cell.equipmentView) {
		cell.equipmentView = this;
		cell.layer = dragLayer;
		cell.dropped.add({this, &EquipmentView::dragCell});
	}
	cell.userEquipment = piece;
	cell.initCell();
	cell.changeState(isSelling && !piece.isWorn());
	cell.canDrag = !isSelling;
	cell.selectEquipment(
		isSelling ? std::ranges::find(sellList, piece.id) != sellList.end() : focused && focused->id == piece.id);
}

void EquipmentView::refreshFootballerEquipments() {
	focused.reset();
	footballerEquipments->destroyChildren();
	dragLayer->destroyChildren();
	const std::int64_t current = SceneParameters::EQUIPMENT_FOOTBALLER_ID;
	for (const UserEquipment& piece : DaoManager::userEquipmentDao->listEquipmentsByFootballer(current)) {
		const int slot = slotOf(piece);
		if (slot >= int(slots.size())) continue;
		auto& cell = Layout::create<EquipmentCell>("Prefabs/equipmentCell", footballerEquipments.get());
		cell.node().setWorldPosition(slots[std::size_t(slot)]->worldPosition());
		prepare(cell, piece);
		if (slot == equipmentTypes->chosen()) focused = piece;
	}
	refreshEquipmentTable();
}

void EquipmentView::refreshEquipmentTable() {
	const UserEquipmentDao& dao = *DaoManager::userEquipmentDao;
	const std::size_t type = std::size_t(equipmentTypes->chosen());
	equipments = isSelling ? dao.listNormalUserEquipments() : dao.listNormalUserEquipmentsByType(SLOTS[type].type);
	emptyLabel->setActive(equipments.empty());
	if (!isSelling && focused && slotOf(*focused) != int(type)) focused.reset();
	if (!isSelling && !focused && !equipments.empty()) focused = equipments.front();
	equipmentTable->fill<EquipmentCell>("Prefabs/equipmentCell", equipments,
		[this](EquipmentCell& cell, const UserEquipment&, int item) { prepare(cell, equipments[std::size_t(item)]); });
	focusEquipment(focused);
}

std::vector<EquipmentCell*> EquipmentView::cells() const {
	std::vector<EquipmentCell*> all = equipmentTable->cellsInSight<EquipmentCell>();
	for (const Node* holder : {footballerEquipments.get(), dragLayer.get()})
		for (EquipmentCell* cell : holder->getAllBelow<EquipmentCell>()) all.push_back(cell);
	return all;
}

void EquipmentView::refreshSelected() {
	for (EquipmentCell* cell : cells()) prepare(*cell, UserEquipment(cell->userEquipment));
}

void EquipmentView::focusEquipment(const std::optional<UserEquipment>& piece) {
	focused = piece;
	panel->setActive(focused.has_value());
	hintLabel->setActive(!focused);
	refreshSelected();
	if (!focused) return;
	panel->show(*focused);
	decorateButton->setActive(!focused->isWorn());
	unloadButton->setActive(focused->isWorn());
}

void EquipmentView::selectEquipmentHandler(EquipmentCell& cell) {
	const UserEquipment piece = cell.userEquipment;
	if (isSelling) return toggleForSale(piece);
	focusEquipment(piece);
	equipmentTypes->choose(slotOf(piece));
}

// Lists the pieces that fit.
void EquipmentView::clickSlot(Node& slot) {
	if (!isSelling) equipmentTypes->choose(int(std::ranges::find(slots, &slot, &Ref<Node>::get) - slots.begin()));
}

// Wearing

void EquipmentView::saveEquipment(UserEquipment piece, bool isWield) {
	piece.status = isWield ? "WIELD" : "NORMAL";
	piece.footballerId = isWield ? SceneParameters::EQUIPMENT_FOOTBALLER_ID : 0;
	DaoManager::userEquipmentDao->update(piece);
}

void EquipmentView::wear(const UserEquipment& piece) {
	const std::int64_t footballer = SceneParameters::EQUIPMENT_FOOTBALLER_ID;
	if (const auto former = DaoManager::userEquipmentDao->getByFootballerAndType(footballer, piece.equipType))
		saveEquipment(*former, false);
	saveEquipment(piece, true);
}

void EquipmentView::outfitChanged() {
	const std::string footballer = std::to_string(SceneParameters::EQUIPMENT_FOOTBALLER_ID);
	FormFields form{{"footballerId", footballer}};
	for (const auto& slot : SLOTS) {
		const auto worn =
			DaoManager::userEquipmentDao->getByFootballerAndType(SceneParameters::EQUIPMENT_FOOTBALLER_ID, slot.type);
		form.emplace_back(slot.field, std::to_string(worn ? worn->id : 0));
	}
	Outbox::put("outfit " + footballer, Net::URL_EQUIPMENT_DRESS, form);
	engine::Touch::current().expectDoubleTap(); // "Take off" stands where "Wear" was
	refreshRating();
	refreshRedPoint();
	refreshFootballerEquipments();
	equipmentTable->stay();
}

void EquipmentView::clickDecorate() {
	if (!focused) return;
	inOneStep([&] {
		wear(*focused);
		outfitChanged();
	});
}

void EquipmentView::clickUnload() {
	if (!focused) return;
	inOneStep([&] {
		saveEquipment(*focused, false);
		outfitChanged();
	});
}

void EquipmentView::dragCell(Node& dragged) {
	inOneStep([&] {
		if (land(*dragged.get<EquipmentCell>())) outfitChanged();
	});
}

// A piece from the list is put on when dropped on its slot. A worn one comes off when dropped on the list, and changes
// places with the piece it lands on. Anywhere else it goes back, and the result is false.
bool EquipmentView::land(const EquipmentCell& cell) {
	const UserEquipment piece = cell.userEquipment;
	if (!piece.isWorn()) {
		if (!cell.covers(*slots[std::size_t(slotOf(piece))])) return false;
		wear(piece);
	} else {
		const Node& list = equipmentTableBg->node();
		if (!equipmentTableBg->bounds().contains(Vec2(list.toLocal(cell.node().worldPosition())))) return false;
		std::optional<UserEquipment> other;
		for (const EquipmentCell* below : equipmentTable->cellsInSight<EquipmentCell>())
			if (cell.covers(below->node()) && below->userEquipment.equipType == piece.equipType)
				other = below->userEquipment;
		if (other)
			wear(*other);
		else
			saveEquipment(piece, false);
	}
	return true;
}

// The next level's row holds the price.
void EquipmentView::clickUpgrade() {
	if (!focused) return;
	MainController& main = MainController::instance();
	const UserEquipment before = *focused;
	const auto next =
		DaoManager::equipmentLevelAttributeDao->getByEquipIdAndLevel(before.equipId, before.currentLevel + 1);
	if (!next || before.currentLevel >= before.maxLevel)
		return main.showToastMessage(interfaceText("equip.intensify.max"));
	User user = currentPlayer();
	if (user.gameCoin < next->upgradeGold)
		return main.showToastMessage(interfaceText("equip.intensify.gold.not.enough"));

	UserEquipment piece = before;
	raise(piece, *next);
	user.gameCoin -= next->upgradeGold;
	const std::string id = std::to_string(piece.id);
	inOneStep([&] {
		DaoManager::userEquipmentDao->update(piece);
		DaoManager::userDao->update(user);
		Outbox::put("equipment " + id, Net::URL_EQUIPMENT_UPGRADE,
			{{"equips[0].equipmentId", id}, {"equips[0].equipmentLevel", std::to_string(piece.currentLevel)}});
	});

	const auto row = std::ranges::find(equipments, piece.id, &UserEquipment::id);
	if (row != equipments.end()) *row = piece;
	for (EquipmentCell* cell : cells())
		if (cell->userEquipment.id == piece.id) cell->userEquipment = piece;
	refreshRating();
	focusEquipment(piece);
	panel->showGains(before);
	upgradeAnimation->reset();
	upgradeAnimation->set(0, "zhuangbeiqianghua_1_1_1", false);
	main.refreshTopWalletInfoController();
	main.showToastMessage(interfaceText("equip.intensify.success"));
}

// Selling

void EquipmentView::changeSellEquipmentState() {
	Outbox::send({this, &EquipmentView::startSelling});
}

void EquipmentView::changeState(bool sells) {
	if (std::exchange(isSelling, sells) != sells)
		engine::Touch::current().expectScreen(); // other buttons stand where the last ones were
	sellList.clear();
	checkObject->setActive(false);
	for (const auto& object : decorateStateObjects) object->setActive(!sells);
	for (const auto& object : sellStateObjects) object->setActive(sells);
	refreshCount();
	refreshFootballerEquipments();
}

void EquipmentView::refreshCount() {
	std::int64_t count = 0;
	for (const UserEquipment& piece : equipments)
		if (std::ranges::find(sellList, piece.id) != sellList.end()) count += piece.sellPrice;
	countLabel->setText("+" + std::to_string(count));
}

void EquipmentView::toggleForSale(const UserEquipment& piece) {
	if (piece.isWorn()) return;
	if (std::erase(sellList, piece.id) == 0) sellList.push_back(piece.id);
	refreshCount();
	focusEquipment(piece);
}

void EquipmentView::checkSellMulti() {
	const bool chooses = !checkObject->isActive();
	checkObject->setActive(chooses);
	for (const UserEquipment& piece : equipments) {
		if (!isCheap(piece)) continue;
		std::erase(sellList, piece.id);
		if (chooses) sellList.push_back(piece.id);
	}
	refreshCount();
	refreshSelected();
}

Routine EquipmentView::clickSell() {
	MainController& main = MainController::instance();
	if (sellList.empty()) {
		main.showToastMessage(interfaceText("equip.select.item"));
		co_return;
	}
	co_await Outbox::sendNow(Veil::loading); // the host may still think that a piece is worn
	const std::vector<std::int64_t> sold = sellList;
	FormFields form;
	for (std::size_t i = 0; i < sold.size(); ++i)
		form.emplace_back(listField("userEquipmentIds", i), std::to_string(sold[i]));
	Answer<VhDataChangeResponse> answer(Net::URL_EQUIPMENT_SELL, form);
	co_await answer;
	if (!answer->success) co_return;
	main.showToastMessage(interfaceText("equip.sell.success"));
	refreshRedPoint();
	changeState(true);
	equipmentTable->stay();
}

// Leaving

void EquipmentView::leaving() {
	if (!isSynced) Outbox::send();
}

// Closes once the server has answered, since the screen below shows the outcome.
void EquipmentView::clickCloseView() {
	Outbox::send({this, &EquipmentView::closeNow});
}

void EquipmentView::closeNow() {
	isSynced = true;
	_clickClose();
}
