#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/CardPortrait.h"
#include "game/app/widgets/FootballerTitle.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/app/widgets/TabBar.h"
#include "game/data/squad/UserFootballer4Equipment.h"
#include "game/screens/equipment/EquipmentCell.h"
#include "game/screens/equipment/EquipmentPanel.h"
#include "game/screens/equipment/FootballerForEquipmentCell.h"

#include "engine/skeleton/Figure.h"

#include <array>
#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// Dresses the footballer in SceneParameters::EQUIPMENT_FOOTBALLER_ID (0: the first one), upgrades and sells equipment.
// Changes are stored at once; the server is told when another footballer is chosen, and on the way out.
class EquipmentView : public BaseView {
public:
	void selectEquipmentHandler(EquipmentCell& cell); // tapped or picked up

	bool canShowScrollMessage() const override { return false; } // there is no room for one
	void refreshAfterReload() override;
	void answerBackKey() override { clickCloseView(); }
	void leaving() override;

protected:
	void onStart() override;

private:
	BIND(EquipmentView, footballerTable, portrait, footballerTitle, fightCapacityLabel, slots, redPoints,
		footballerEquipments, dragLayer, equipmentTypes, equipmentTableBg, equipmentTable, emptyLabel, panel, hintLabel,
		decorateButton, unloadButton, upgradeAnimation, decorateStateObjects, sellStateObjects, checkObject, countLabel)
	HANDLERS(EquipmentView, clickSlot, clickDecorate, clickUnload, clickUpgrade, changeSellEquipmentState,
		changeDecorateEquipmentState, checkSellMulti, clickSell, clickCloseView)

	void initView();

	// Footballers
	void initFootballerTable();
	void showFootballerCell(FootballerForEquipmentCell& cell, UserFootballer4Equipment& row);
	void selectFootballerHandler(FootballerForEquipmentCell& cell);
	void refreshKapai();
	void refreshRating();
	void refreshRedPoint();
	bool hasBetter(const UserFootballer4Equipment& footballer, std::size_t slot) const;

	// Pieces
	void refreshFootballerEquipments();
	void refreshEquipmentTable();
	void prepare(EquipmentCell& cell, const UserEquipment& piece);
	std::vector<EquipmentCell*> cells() const; // all that are on the screen
	void focusEquipment(const std::optional<UserEquipment>& piece);
	void refreshSelected();
	void clickSlot(Node& slot);

	// Wearing
	void saveEquipment(UserEquipment piece, bool isWield);
	void wear(const UserEquipment& piece);
	void dragCell(Node& dragged);
	bool land(const EquipmentCell& cell);
	void outfitChanged();
	void clickDecorate();
	void clickUnload();

	void clickUpgrade();

	// Selling
	void changeSellEquipmentState();
	void startSelling() { changeState(true); }
	void changeDecorateEquipmentState() { changeState(false); }
	void changeState(bool sells);
	void toggleForSale(const UserEquipment& piece);
	void checkSellMulti();
	void refreshCount();
	Routine clickSell();

	void clickCloseView();
	void closeNow();

	bool isSelling = false;
	bool isSynced = false; // the changes were sent before closing
	std::vector<UserFootballer4Equipment> footballers;
	std::array<std::optional<UserEquipment>, 3> best; // in the bag, by slot
	std::vector<UserEquipment> equipments;            // as they are listed
	std::optional<UserEquipment> focused;
	std::vector<std::int64_t> sellList; // in the order chosen

	Ref<PaginationGrid> footballerTable;
	Ref<CardPortrait> portrait;
	Ref<FootballerTitle> footballerTitle;
	Ref<Label> fightCapacityLabel;
	std::vector<Ref<Node>> slots;
	std::vector<Ref<Node>> redPoints;
	Ref<Node> footballerEquipments; // holds what is worn
	Ref<Node> dragLayer;
	Ref<TabBar> equipmentTypes; // a tab for each slot
	Ref<Widget> equipmentTableBg;
	Ref<PaginationGrid> equipmentTable;
	Ref<Node> emptyLabel;
	Ref<EquipmentPanel> panel;
	Ref<Node> hintLabel; // in place of the panel
	Ref<Node> decorateButton;
	Ref<Node> unloadButton;
	Ref<engine::Figure> upgradeAnimation;
	std::vector<Ref<Node>> decorateStateObjects; // seen while footballers are dressed
	std::vector<Ref<Node>> sellStateObjects;     // and while equipment is sold
	Ref<Node> checkObject;                       // the tick: all white and green pieces are chosen
	Ref<Label> countLabel;                       // what the chosen ones bring
};
