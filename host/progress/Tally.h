#pragma once

#include "host/Player.h"
#include "host/progress/Deed.h"

#include <algorithm>
#include <cstdint>
#include <vector>

// A deed or a mark on its way to everything that counts.
struct Step {
	std::int32_t type = 0; // the number in the tables
	std::int64_t amount = 0;
	std::int64_t object = 0;
	bool isMark = false;

	// Updates a task's progress; false if that changes nothing.
	template <class Number>
	bool advance(Number& progress) const {
		const auto before = std::exchange(progress, static_cast<Number>(after(progress)));
		return progress != before;
	}
	bool completes(std::int64_t progress, std::int64_t target) const {
		return fewerIsBetter() ? progress <= target : progress >= target;
	}

private:
	std::int64_t after(std::int64_t progress) const {
		if (!isMark) return progress + amount;
		if (fewerIsBetter()) return progress == 0 ? amount : std::min(progress, amount);
		return std::max(progress, amount);
	}
	bool fewerIsBetter() const { return isMark && type == static_cast<std::int32_t>(Mark::RankingPlace); }
};

// One kind of thing that counts what players do. It registers itself from its own file.
class Tally {
public:
	using Count = void (*)(Player&, const Step&);

	explicit Tally(Count count) { all().push_back(count); }
	static void tell(Player& player, const Step& step) {
		for (const Count count : all()) count(player, step);
	}

private:
	static std::vector<Count>& all() {
		static std::vector<Count> counts;
		return counts;
	}
};
