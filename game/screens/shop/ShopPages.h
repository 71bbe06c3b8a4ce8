#pragma once

#include "game/app/Toolkit.h"

#include <algorithm>

// The number of the page, from 0, that a paged list shows or is on its way to.
inline int pageInSight(const Grid& pages) {
	const auto all = pages.node().children();
	const auto found = std::ranges::find(all, pages.get<engine::PageSettler>()->centred());
	return found == all.end() ? 0 : int(found - all.begin());
}
