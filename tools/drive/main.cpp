#include "game/Session.h"
#include "tools/drive/Guide.h"
#include "tools/drive/HostCommands.h"
#include "tools/drive/Run.h"

#include <cstdio>
#include <exception>

// Plays the game from typed commands; docs/driving.md lists them.
int main(int count, char** words) {
	try {
		Run run({words, words + count});
		Session session({run.options().screen, run.options().data});
		driveHost(run.options().seed);
		knowTheGame();
		engine::Driver driver;
		return run.play(driver);
	} catch (const std::exception& error) {
		std::fprintf(stderr, "%s\n", error.what());
		return 2;
	}
}
