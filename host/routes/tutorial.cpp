// The guided first steps: which of them a player has been through.

#include "game/data/player/UserTutorialDao.h"
#include "host/Player.h"
#include "host/Route.h"

namespace {

constexpr std::int32_t lastType = 27;

// Those that lead through the first features come in order; some wait for their moment in a match, the others for their
// feature to open.
std::int32_t mainTypeOf(std::int32_t type) {
	if (type <= 13) return 0;
	return type >= 20 && type <= 24 ? 1 : 2;
}

const Founding addTutorials([](Player& player) {
	for (std::int32_t type = 0; type <= lastType; ++type) {
		UserTutorial row;
		row.id = player.newId();
		row.userId = player.id;
		row.tutorialType = type;
		row.mainType = mainTypeOf(type);
		player.add(row);
	}
});

// The game names everything that it has finished, every time.
VHResponse finishTutorial(Player&, const Form& form) {
	for (const std::int64_t id : form.list("ids")) {
		auto row = DaoManager::userTutorialDao->getById(id);
		if (!row || row->finished) continue;
		row->finished = true;
		DaoManager::userTutorialDao->update(*row); // the game has it already
	}
	return {};
}
ROUTE("/tutorial/finishTutorial.html", finishTutorial)

} // namespace
