#include "game/app/widgets/PageView.h"

void PageView::init(int pageCount, int depth) {
	shownPage = 0;
	start("build", build(pageCount, depth));
}

Routine PageView::build(int pageCount, int depth) {
	resetGrid(*grid);
	co_await nextFrame();
	for (int page = 0; page < pageCount; ++page) {
		Sprite& dot = Node::create("page", &grid->node()).add<Sprite>();
		dot.setSprite(page == shownPage ? brightImage : grayImage);
		dot.setSize({pageCellWidth, pageCellHeight});
		dot.depth = depth;
	}
	grid->arrangeLater();
}

void PageView::changeBottomGridSprite(int pageIndex) {
	shownPage = pageIndex;
	const auto dots = grid->node().children();
	for (int page = 0; page < int(dots.size()); ++page)
		dots[std::size_t(page)]->get<Sprite>()->setSprite(page == pageIndex ? brightImage : grayImage);
}
