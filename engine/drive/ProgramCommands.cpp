#include "engine/audio/Audio.h"
#include "engine/core/Text.h"
#include "engine/device/Device.h"
#include "engine/drive/Driver.h"
#include "engine/graphics/Screen.h"
#include "engine/graphics/Sprites.h"
#include "engine/http/HttpClient.h"
#include "engine/storage/Database.h"

#include <algorithm>

// What a player cannot see or do, but a test must.

namespace engine {

namespace {

const DriveCommand sql("sql", [](Driver&, Words& words) {
	Database& database = Database::current();
	const std::string statement = words.rest();
	// The game's data only changes by playing.
	struct ReadOnly {
		Database& database;
		explicit ReadOnly(Database& database) : database(database) { database.execute("PRAGMA query_only = 1"); }
		~ReadOnly() { database.execute("PRAGMA query_only = 0"); }
	} const readOnly(database);
	std::vector<std::string> rows;
	for (const auto& row : database.texts(statement)) rows.push_back(join(row, "\t"));
	return join(rows, "\n");
});

const DriveCommand missing("missing", [](Driver&, Words&) {
	std::vector<std::string> names = Sprites::missing();
	std::ranges::copy(Audio::missing(), std::back_inserter(names));
	return names.empty() ? "ok" : join(names, "\n");
});

// Resizes the window: `size 1024x768`.
const DriveCommand size("size", [](Driver& driver, Words& words) {
	const auto sides = split(words.next("WxH"), "x");
	if (sides.size() != 2) throw DriveError("a size looks like 1366x768");
	Screen::current().resize(int(Words(sides[0]).nextNumber("W")), int(Words(sides[1]).nextNumber("H")));
	driver.step();
	return "ok";
});

// `latency 60 3`: from now on each answer takes up to 60 frames, drawn at random with seed 3.
const DriveCommand latency("latency", [](Driver&, Words& words) {
	const int frames = int(words.nextNumber("number of frames"));
	HttpClient::instance().setLatency(frames, words.empty() ? 1 : std::uint64_t(words.nextNumber("seed")));
	return "ok";
});

const DriveCommand pause("pause", [](Driver& driver, Words&) {
	Device::pause();
	driver.step();
	return "ok";
});

const DriveCommand cross("cross", [](Driver& driver, Words&) {
	Device::close();
	driver.step();
	return Device::isQuitting() ? "closed" : "ok";
});

const DriveCommand resume("resume", [](Driver& driver, Words&) {
	Device::resume();
	driver.step();
	return "ok";
});

} // namespace

} // namespace engine
