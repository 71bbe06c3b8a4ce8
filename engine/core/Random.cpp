#include "engine/core/Random.h"

#include <algorithm>
#include <random>

namespace engine {

struct Random::Generator : std::mt19937_64 {
	using std::mt19937_64::mt19937_64;
};

Random::Random(std::uint64_t seed) : generator(std::make_unique<Generator>(seed)) {}
Random::~Random() = default;

Random& Random::current() {
	thread_local Random source(std::random_device{}());
	return source;
}

void Random::seed(std::uint64_t seed) {
	generator->seed(seed);
}

double Random::real(double low, double high) {
	// 53 bits, divided by their largest value, so that both 0 and 1 can occur.
	constexpr std::uint64_t largest = (std::uint64_t{1} << 53) - 1;
	const double share = static_cast<double>((*generator)() >> 11) / static_cast<double>(largest);
	return low * (1 - share) + high * share;
}

std::int64_t Random::integer(std::int64_t first, std::int64_t last) {
	return std::uniform_int_distribution<std::int64_t>(std::min(first, last), std::max(first, last))(*generator);
}

std::size_t Random::index(std::size_t count) {
	return count == 0 ? 0 : static_cast<std::size_t>(integer(0, static_cast<std::int64_t>(count) - 1));
}

} // namespace engine
