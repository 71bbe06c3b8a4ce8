#include "engine/graphics/Atlas.h"

#include <algorithm>

namespace engine {

namespace {

// Each picture's outermost pixels are repeated around it, so smoothing at its edge never picks up a neighbour.
constexpr int margin = 1;
// Larger pictures get a page of their own.
constexpr int largestShared = 1024;

// Never destroyed: pictures may still be held while the program ends.
std::vector<std::unique_ptr<Atlas::Page>>& allPages() {
	static auto* const pages = new std::vector<std::unique_ptr<Atlas::Page>>;
	return *pages;
}

} // namespace

const std::vector<std::unique_ptr<Atlas::Page>>& Atlas::pages() {
	return allPages();
}

Atlas::Page& Atlas::addPage(int width, int height) {
	static std::uint64_t number = 0;
	auto page = std::make_unique<Page>();
	page->pixels = Pixels(width, height);
	page->number = ++number;
	allPages().push_back(std::move(page));
	return *allPages().back();
}

bool Atlas::place(Page& page, int width, int height, int& x, int& y) {
	const int shelfHeight = (height + 7) / 8 * 8;
	for (auto& shelf : page.shelves) {
		if (shelf.height != shelfHeight) continue;
		for (auto& [from, to] : shelf.free) {
			if (to - from < width) continue;
			x = from;
			y = shelf.top;
			from += width;
			return true;
		}
	}
	const int top = page.shelves.empty() ? 0 : page.shelves.back().top + page.shelves.back().height;
	if (top + shelfHeight > page.pixels.height || width > page.pixels.width) return false;
	page.shelves.push_back({top, shelfHeight, {{width, page.pixels.width}}});
	x = 0;
	y = top;
	return true;
}

Atlas::Slot::Slot(const Pixels& picture) : page(nullptr), width(picture.width), height(picture.height) {
	const int outerWidth = width + 2 * margin, outerHeight = height + 2 * margin;
	if (std::max(outerWidth, outerHeight) > largestShared) {
		page = &addPage(outerWidth, (outerHeight + 7) / 8 * 8);
		place(*page, outerWidth, outerHeight, x, y);
	} else {
		for (const auto& candidate : allPages())
			if (place(*candidate, outerWidth, outerHeight, x, y)) {
				page = candidate.get();
				break;
			}
		if (!page) {
			page = &addPage(pageSize, pageSize);
			place(*page, outerWidth, outerHeight, x, y);
		}
	}
	++page->used;
	for (int line = 0; line < outerHeight; ++line) {
		const std::uint32_t* from = picture.row(std::clamp(line - margin, 0, height - 1));
		std::uint32_t* to = page->pixels.row(y + line) + x;
		std::fill_n(to, margin, from[0]);
		std::copy_n(from, width, to + margin);
		std::fill_n(to + margin + width, margin, from[width - 1]);
	}
	page->changes.push_back({x, y, outerWidth, outerHeight});
	x += margin;
	y += margin;
}

Atlas::Slot::~Slot() {
	if (--page->used == 0) {
		std::erase_if(allPages(), [&](const auto& other) { return other.get() == page; });
		return;
	}
	const auto shelf = std::ranges::find(page->shelves, y - margin, &Page::Shelf::top);
	auto& free = shelf->free;
	const int from = x - margin, to = x + width + margin;
	const auto next = std::ranges::find_if(free, [&](const auto& span) { return span.first >= to; });
	const auto here = free.insert(next, {from, to});
	if (here + 1 != free.end() && here->second == (here + 1)->first) {
		here->second = (here + 1)->second;
		free.erase(here + 1);
	}
	if (here != free.begin() && (here - 1)->second == here->first) {
		(here - 1)->second = here->second;
		free.erase(here);
	}
}

const Atlas::Slot& Atlas::white() {
	static const auto* const slot = new Slot(Pixels(4, 4, 0xFFFFFFFF));
	return *slot;
}

} // namespace engine
