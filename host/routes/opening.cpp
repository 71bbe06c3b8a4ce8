#include "host/Player.h"
#include "host/Route.h"

namespace {

// The player has seen the opening story, or skipped it.
VHResponse finishPiantou(Player& player, const Form&) {
	player.user.piantou = true;
	return {};
}
ROUTE("/player/finishPiantou.html", finishPiantou)

} // namespace
