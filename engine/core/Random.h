#pragma once

#include <cstddef>
#include <cstdint>
#include <memory>

namespace engine {

// A source of random draws. The rules of the game tell in which order they draw, so the same seed gives the same game.
class Random {
public:
	explicit Random(std::uint64_t seed);
	~Random();

	// The source that this thread draws from. It starts from an unforeseeable seed.
	static Random& current();
	void seed(std::uint64_t seed);

	double real(double low, double high);                        // both ends included
	std::int64_t integer(std::int64_t first, std::int64_t last); // both ends included
	std::size_t index(std::size_t count); // of a list of that many: 0 to count - 1; 0 for an empty one

private:
	struct Generator;
	std::unique_ptr<Generator> generator;
};

} // namespace engine
