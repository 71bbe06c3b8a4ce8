#include "game/data/rules/Recruit.h"

#include "engine/core/Random.h"

#include <algorithm>

using engine::Random;

namespace {

struct Chance {
	const char* quality;
	double RecruitOdds::*percent;
};
constexpr Chance chances[] = {{"WHITE", &RecruitOdds::white}, {"GREEN", &RecruitOdds::green},
	{"BLUE", &RecruitOdds::blue}, {"RED", &RecruitOdds::red}, {"PURPLE", &RecruitOdds::purple},
	{"ORANGE", &RecruitOdds::orange}};

const Chance* draw(const RecruitOdds& odds) {
	double rest = Random::current().real(0, 100);
	const Chance* drawn = nullptr;
	for (const Chance& chance : chances) {
		const double percent = odds.*chance.percent;
		if (percent <= 0) continue;
		drawn = &chance; // the last one takes whatever rounding leaves over
		if ((rest -= percent) < 0) break;
	}
	return drawn;
}

} // namespace

std::vector<std::string> drawQualities(const RecruitOdds& odds, int count) {
	std::vector<const Chance*> drawn;
	for (int i = 0; i < count; ++i) drawn.push_back(draw(odds));

	const Chance* sure = std::ranges::find(chances, odds.sureOfTen, &Chance::quality);
	if (count == 10 && sure != std::end(chances) && std::ranges::max(drawn) < sure)
		drawn[Random::current().index(drawn.size())] = sure;

	std::vector<std::string> qualities;
	for (const Chance* chance : drawn) qualities.emplace_back(chance->quality);
	return qualities;
}
