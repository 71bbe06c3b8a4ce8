#include "engine/core/Log.h"
#include "engine/storage/Files.h"
#include "engine/storage/Preferences.h"
#include "engine/storage/Settings.h"

#include "TemporaryFolder.h"

#include <gtest/gtest.h>

#include <array>
#include <thread>

#include <sys/wait.h>
#include <unistd.h>

namespace {

using namespace std::chrono_literals;
using engine::Preferences;
using engine::Settings;

struct StoredChoices : testing::Test {
	TemporaryFolder folder;
	std::string before = engine::dataFolder();
	StoredChoices() { engine::setDataFolder(folder.path()); }
	~StoredChoices() override { engine::setDataFolder(before); }
};

TEST_F(StoredChoices, AreOnDiskWhenTheCallReturns) {
	Preferences::setInt("server", 9007199254740993);
	Preferences::setText("name", "Zoë = \"1\"\n");
	const std::string file = folder.read("preferences.json");

	const TemporaryFolder other;
	engine::setDataFolder(other.path());
	EXPECT_FALSE(Preferences::has("server"));
	other.write("copy/preferences.json", file);
	engine::setDataFolder(other.path("copy"));
	EXPECT_EQ(Preferences::getInt("server"), 9007199254740993);
	EXPECT_EQ(Preferences::getText("name"), "Zoë = \"1\"\n");
	Preferences::remove("name");
	EXPECT_EQ(Preferences::getText("name", "none"), "none");
}

TEST_F(StoredChoices, ADamagedFileOrAFullDiskLeavesTheGameRunning) {
	const engine::LogCapture log;
	folder.write("damaged/preferences.json", "{\"server\":\"3");
	engine::setDataFolder(folder.path("damaged"));
	EXPECT_EQ(Preferences::getInt("server", 1), 1);
	// Something else is in the place of the new file.
	std::filesystem::create_directories(folder.path("damaged/preferences.json.new"));
	EXPECT_FALSE(Preferences::setText("server", "4"));
	EXPECT_EQ(Preferences::getInt("server"), 4);
	EXPECT_EQ(folder.read("damaged/preferences.json"), "{\"server\":\"3");
	EXPECT_EQ(log.lines().size(), 2U);
	// What can't be read isn't gone.
	std::filesystem::create_directories(folder.path("unreadable/preferences.json"));
	engine::setDataFolder(folder.path("unreadable"));
	for (int attempt = 1; attempt <= 2; ++attempt)
		EXPECT_THROW(Preferences::setText("server", "4"), std::exception) << attempt;
}

TEST_F(StoredChoices, BelongToOneRunOfTheGameAtATime) {
	// In a process of its own, since a claim lasts until the process ends.
	const auto isFree = [&] {
		const pid_t other = fork();
		if (other == 0) _exit(engine::claimFolder(folder.path(), 0s) ? 0 : 1);
		int status = 0;
		waitpid(other, &status, 0);
		return status == 0;
	};
	EXPECT_TRUE(isFree());
	std::array<int, 2> claimed{}, seen{};
	ASSERT_EQ(pipe(claimed.data()) + pipe(seen.data()), 0);
	const pid_t ending = fork();
	if (ending == 0) {
		engine::claimFolder(folder.path(), 0s);
		close(claimed[1]);
		close(seen[1]);
		char none;
		const ssize_t end = read(seen[0], &none, 1);
		std::this_thread::sleep_for(100ms);
		_exit(int(end));
	}
	close(claimed[1]);
	char none;
	EXPECT_EQ(read(claimed[0], &none, 1), 0);
	EXPECT_FALSE(isFree());
	close(seen[1]);
	EXPECT_TRUE(engine::claimFolder(folder.path(), 30s)) << "it could have waited for the other one's end";
	EXPECT_FALSE(isFree());
	waitpid(ending, nullptr, 0);
}

struct InstallationSettings : testing::Test {
	TemporaryFolder folder;
	std::string before = getenv("TOUCHLINE_SETTINGS") ? getenv("TOUCHLINE_SETTINGS") : "";
	InstallationSettings() { setenv("TOUCHLINE_SETTINGS", folder.path("own/settings.ini").c_str(), 1); }
	~InstallationSettings() override {
		before.empty() ? unsetenv("TOUCHLINE_SETTINGS") : setenv("TOUCHLINE_SETTINGS", before.c_str(), 1);
	}
};

TEST_F(InstallationSettings, ProgramsThatStartTogetherAgreeOnTheKeys) {
	std::array<int, 2> pipe{};
	ASSERT_EQ(::pipe(pipe.data()), 0);
	constexpr int programs = 8;
	for (int i = 0; i < programs; ++i)
		if (fork() == 0) {
			const std::string key = Settings::secret("passPhrase", 20) + Settings::secret("salt", 12);
			_exit(write(pipe[1], key.data(), key.size()) == 32 ? 0 : 1);
		}
	std::string keys(32 * programs, '\0');
	for (int i = 0; i < programs; ++i) ASSERT_EQ(read(pipe[0], &keys[32U * i], 32), 32);
	while (wait(nullptr) > 0) {
	}
	close(pipe[0]);
	close(pipe[1]);
	const std::string first = keys.substr(0, 32);
	EXPECT_EQ(first.find_first_not_of("abcdefghijklmnopqrstuvwxyz"), std::string::npos);
	for (int i = 0; i < programs; ++i) EXPECT_EQ(keys.substr(32U * i, 32), first);
	EXPECT_EQ(Settings::secret("passPhrase", 20), first.substr(0, 20));
}

TEST_F(InstallationSettings, WhatThePlayerWroteStays) {
	folder.write("own/settings.ini", "# mine\nhost = game.example.org \nport=9");
	EXPECT_EQ(Settings::text("host"), "game.example.org");
	EXPECT_EQ(Settings::text("scheme", "https"), "https");
	Settings::secret("salt", 12);
	EXPECT_TRUE(folder.read("own/settings.ini").starts_with("# mine\nhost = game.example.org \nport=9\nsalt = "));
}

} // namespace
