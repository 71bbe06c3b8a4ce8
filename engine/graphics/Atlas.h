#pragma once

#include "engine/graphics/Pixels.h"

#include <memory>
#include <vector>

namespace engine {

// Large pages of pixels that many pictures share, so that what is drawn in a row comes from one texture of the graphics
// device. A page is divided into shelves: a picture takes room on one of its own height, and gives it back.
class Atlas {
public:
	static constexpr int pageSize = 2048;

	struct Page {
		Pixels pixels;
		std::uint64_t number; // never used twice
		struct Area {
			int x, y, width, height;
		};
		std::vector<Area> changes; // all since the page was made; a copy remembers how many it has seen

	private:
		friend class Atlas;
		struct Shelf {
			int top, height;
			std::vector<std::pair<int, int>> free; // from, to
		};
		std::vector<Shelf> shelves;
		int used = 0; // pictures on it
	};

	// The room of one picture.
	class Slot {
	public:
		Slot(const Pixels& picture);
		~Slot();
		Slot(const Slot&) = delete;
		Slot& operator=(const Slot&) = delete;
		Page* page;
		int x, y, width, height; // of the picture, without its margin
	};

	static const std::vector<std::unique_ptr<Page>>& pages();
	static const Slot& white(); // a few white pixels, for what has no picture

private:
	static Page& addPage(int width, int height);
	static bool place(Page& page, int width, int height, int& x, int& y);
};

} // namespace engine
