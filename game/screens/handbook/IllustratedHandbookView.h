#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/DropDown.h"
#include "game/app/widgets/PaginationGrid.h"

#include <cstdint>

// The album of all cards. Those that the player has ever had are in colour.
class IllustratedHandbookView : public BaseView {
protected:
	void onStart() override;
	void answerBackKey() override;

private:
	BIND(IllustratedHandbookView, table, qualityMenu, positionMenu, countLabel)

	void refresh();
	void showDetail(std::int64_t cardId);

	Ref<PaginationGrid> table;
	Ref<DropDown> qualityMenu;
	Ref<DropDown> positionMenu;
	Ref<Label> countLabel; // cards collected, out of all
};
