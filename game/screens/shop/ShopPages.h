#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/PageView.h"

#include <algorithm>
#include <string>
#include <vector>

// The number of the page, from 0, that a paged list shows or is on its way to.
inline int pageInSight(const Grid& pages) {
	const auto all = pages.node().children();
	const auto found = std::ranges::find(all, pages.get<engine::PageSettler>()->centred());
	return found == all.end() ? 0 : int(found - all.begin());
}

// Refills the pages of a shop, one a frame, and moves to page `opened`, from 0. `addArticle` puts a cell into its page.
template <class Article, class Add>
Routine fillShopPages(
	Ref<Grid> pages, Ref<PageView> dots, std::string layout, std::vector<Article> goods, Add addArticle, int opened) {
	constexpr std::size_t pageSize = 6;
	constexpr int dotDepth = 30;
	pages->node().destroyChildren();
	dots->init(int((goods.size() + pageSize - 1) / pageSize), dotDepth);
	auto& scroll = *pages->node().getAbove<ScrollView>();
	if (opened == 0) scroll.springTo({0, scroll.node().position().y}, 100);
	Grid* page = nullptr;
	for (std::size_t i = 0; i < goods.size(); ++i) {
		if (i % pageSize == 0) {
			co_await nextFrame();
			page = &Layout::create<Grid>(layout, &pages->node());
			pages->arrange();
			if (opened > 0 && i / pageSize == std::size_t(opened))
				pages->get<engine::PageSettler>()->settleOn(page->node(), true);
		}
		addArticle(page->node(), goods[i]);
	}
}
