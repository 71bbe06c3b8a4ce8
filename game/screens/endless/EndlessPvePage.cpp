#include "game/screens/endless/EndlessPvePage.h"

#include "game/screens/endless/EndlessPveCell.h"
#include "game/screens/endless/EndlessPveView.h"

void EndlessPvePage::init(int page, std::int32_t floor, float width, EndlessPveView& screen) {
	pageCount = page;
	currentIndex = floor;
	endlessPveView = &screen;
	table->cellWidth = width / EndlessPveView::PAGE_CELL_COUNT;
}

void EndlessPvePage::onStart() {
	for (int place = 1; place <= EndlessPveView::PAGE_CELL_COUNT; ++place)
		Layout::create<EndlessPveCell>("Prefabs/endlessPveCell", &table->node())
			.init(pageCount * EndlessPveView::PAGE_CELL_COUNT + place, currentIndex, *endlessPveView);
	table->arrange();
}
