#pragma once

#include <cstddef>
#include <cstdint>
#include <memory>

namespace engine {

// A source of random numbers. The game's rules draw in a fixed order, so the same seed gives the same game.
class Random {
public:
	explicit Random(std::uint64_t seed);
	~Random();

	// This thread's source. It starts from an unpredictable seed.
	static Random& current();
	void seed(std::uint64_t seed);

	double real(double low, double high);                        // both ends included
	std::int64_t integer(std::int64_t first, std::int64_t last); // both ends included
	std::size_t index(std::size_t count); // into a list of that many: 0 to count - 1; 0 for an empty one

private:
	struct Generator;
	std::unique_ptr<Generator> generator;
};

} // namespace engine
