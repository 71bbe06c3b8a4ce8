#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/data/bond/UserYuanfenStone.h"
#include "game/screens/bonds/YuanfenStonePanel.h"
#include "game/screens/bonds/YuanfenStoneSlot.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// What the two stone screens share: the stock with its filter, the slots that stones are dragged into, and the panel
// about the stone in focus. What placing a stone in a slot means is up to each screen.
class YuanfenStonesView : public BaseView {
public:
	// Called by its cells.
	virtual void clickCell(YuanfenStoneCell& cell, bool isSecond); // `isSecond`: right after another click
	void focusCell(const UserYuanfenStoneView& stone);

protected:
	void onStart() override;

	// Whether the stone in this slot keeps the given one out of all other slots.
	virtual bool excludes(const YuanfenStoneSlot&, const UserYuanfenStone&) const { return false; }
	virtual void placed(YuanfenStoneCell&, const YuanfenStoneSlot&) {} // it lies in that slot now
	virtual void putBack(YuanfenStoneCell&) {}                         // it leaves its slot for the stock
	virtual void slotsChanged();
	virtual void dragCell(Node& dragged);
	virtual std::vector<UserYuanfenStoneView> loadStock() const; // those that the filter lets through
	virtual void refreshTable();
	virtual bool canDrag() const { return true; }
	virtual bool swapsWithStock() const { return true; } // a stone from a slot, with the one that it is dropped on

	void focusFirst(std::optional<UserYuanfenStoneView> stone);
	void focusAgain(std::optional<UserYuanfenStoneView> first); // `first` if the stone in focus is gone
	void fillSlot(YuanfenStoneSlot& slot, UserYuanfenStoneView stone);
	void clearSlots();
	void refreshSelected();
	UserYuanfenStoneView* listed(const UserYuanfenStone& stone); // its row in the stock, or null
	YuanfenStoneSlot* slotOf(const UserYuanfenStone& stone) const;
	void clickAll() { clickFilter(0, "yuanfen.filter"); }
	bool closeFilterMenu(); // false if it wasn't open

	std::vector<Ref<YuanfenStoneSlot>> infos;        // by index
	std::vector<UserYuanfenStoneView> yuanfenStones; // the stock as it is listed

private:
	BIND(YuanfenStonesView, infos, table, emptyLabel, filterMenu, filterLabel, yuanfenContainer, panel)
	HANDLERS(YuanfenStonesView, clickAll, clickQualityOrange, clickQualityPurple, clickQualityRed, clickFilterMenu)

	void clickQualityOrange() { clickFilter(YuanfenStone::QUALITY_ORANGE, "yuanfen.stone.orange"); }
	void clickQualityPurple() { clickFilter(YuanfenStone::QUALITY_PURPLE, "yuanfen.stone.purple"); }
	void clickQualityRed() { clickFilter(YuanfenStone::QUALITY_RED, "yuanfen.stone.red"); }
	void clickFilter(std::int32_t quality, const char* text);
	void clickFilterMenu();

	void prepare(YuanfenStoneCell& cell, UserYuanfenStoneView& stone, bool inSlot);
	void autoDecorate(YuanfenStoneCell& cell); // sends a stone of the stock to the first free slot

	// Where a dragged stone lies, and whether a slot refuses it.
	struct Landing {
		YuanfenStoneSlot* slot = nullptr;
		bool isRefused = false;
	};
	Landing landingOf(const YuanfenStoneCell& cell) const;
	YuanfenStoneCell* findInStock(const YuanfenStoneCell& cell, const YuanfenStoneSlot& source, bool& isRefused) const;
	void moveTo(YuanfenStoneSlot& slot, YuanfenStoneCell& cell);
	void putInSlot(YuanfenStoneCell& cell, YuanfenStoneSlot* source, YuanfenStoneSlot& target);
	void takeOut(YuanfenStoneCell& cell, YuanfenStoneSlot& source, bool& isRefused);

	std::int64_t selectedId = 0;  // the stone in focus
	std::int32_t currentType = 0; // the quality that is listed; 0 for all
	std::int32_t formerType = 0;  // the one listed before
	bool showFilterMenu = false;
	Ref<PaginationGrid> table;
	Ref<Node> emptyLabel; // in place of an empty list
	Ref<Node> filterMenu;
	Ref<Label> filterLabel;
	Ref<Node> yuanfenContainer; // holds the stones that lie in slots, and the one that is dragged
	Ref<YuanfenStonePanel> panel;
};
