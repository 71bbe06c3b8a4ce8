#include "tools/drive/HostCommands.h"

#include "engine/core/Clock.h"
#include "engine/core/Stage.h"
#include "engine/drive/Driver.h"
#include "engine/http/HttpClient.h"
#include "game/net/LocalHost.h"

#include <cmath>

using namespace engine;

namespace {

LocalHost& host() {
	if (!LocalHost::running()) throw DriveError("the game plays on another host");
	return *LocalHost::running();
}

std::uint64_t seed = 1;

// So that the same commands give the same game.
void tellSeed() {
	host().tell("seed " + std::to_string(seed));
}

// The host's clock stands still at the game's time.
void tellTime() {
	host().tell("clock " + Clock::localTime().toText());
}

const DriveCommand tell("host", [](Driver&, Words& words) -> std::string {
	const std::string command = words.rest();
	HttpClient::instance().waitForAnswers(); // earlier requests are settled first
	if (command == "down")
		host().end();
	else if (command == "up") {
		host().begin();
		tellSeed();
		tellTime();
	} else
		return host().tell(command);
	return "ok";
});

} // namespace

void driveHost(std::uint64_t gameSeed) {
	seed = gameSeed;
	if (!LocalHost::running()) return;
	tellSeed();
	const auto follow = [told = DateTime()]() mutable {
		const DateTime now = Clock::localTime();
		if (std::abs(now - told) < 1) return;
		tellTime();
		told = now;
	};
	Stage::current().on(Stage::Step::Input, follow);
}
