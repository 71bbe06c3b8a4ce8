#pragma once

#include "game/app/Toolkit.h"

// The row of dots under a paged view: the bright one is the page in sight.
class PageView : public Component {
public:
	static constexpr int pageCellWidth = 18;
	static constexpr int pageCellHeight = 18;

	void init(int pageCount, int depth);
	void changeBottomGridSprite(int pageIndex);
	static void resetGrid(Grid& grid) { grid.node().destroyChildren(); }

private:
	BIND(PageView, grid)

	Routine build(int pageCount, int depth);

	const std::string brightImage = "yellow_btn_bg";
	const std::string grayImage = "gray_btn_bg";
	int shownPage = 0;
	Ref<Grid> grid;
};
