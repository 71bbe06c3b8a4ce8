#include "game/tutorial/scripts/Tutorial4.h"

#include "game/app/VHConstanString.h"
#include "game/data/squad/UserFootballerDao.h"

#include <algorithm>

namespace {

using Names = VHConstanString;

// A position, and the slot of the line-up where its reserve goes.
struct Beginning {
	const char* position;
	std::size_t slot;
};
constexpr Beginning beginnings[] = {{"GK", 0}, {"DF", 2}, {"MF", 6}, {"FW", 9}};

// Nobody plays alongside another copy of himself.
bool mayPlay(const UserFootballer& reserve) {
	return std::ranges::none_of(DaoManager::userFootballerDao->queryTeamFootballers(),
		[&](const UserFootballer& starter) { return starter.footballerCardId == reserve.footballerCardId; });
}

} // namespace

Routine Tutorial4::play() {
	co_await press("tutorial_4_1").on(Names::VIEW_WELCOME).smallFinger(0, 5);
	std::int64_t reserve = 0;
	std::size_t slot = 0;
	for (const Beginning& beginning : beginnings)
		if (const auto bench = DaoManager::userFootballerDao->queryNormalFootballersByType(beginning.position);
			!reserve && !bench.empty() && mayPlay(bench.front())) {
			reserve = bench.front().id;
			slot = beginning.slot;
		}
	if (!reserve) co_return _endTutorial(true);

	const Find place = [slot] { return childOf("tutorial_4_2", slot); };
	co_await press(place).on(Names::VIEW_TEAM_FORMATION).undimmed().smallFinger();
	co_await drag([] { return childOf("tutorial_4_3", 0); }, place, "tutorial_4_2",
		[reserve] {
			return DaoManager::userFootballerDao->getUserFootballerById(reserve).value_or(UserFootballer()).isActive();
		});
	_endTutorial(false);
	co_await press("tutorial_4_4").bottomLeft("tutorial_4_1").smallFinger();
	_stopTutorial();
}
