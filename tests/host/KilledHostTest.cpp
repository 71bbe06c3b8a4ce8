#include "Game.h"

#include "engine/core/Clock.h"
#include "engine/core/Random.h"
#include "game/data/social/UserMail.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/TypedResponse.h"
#include "host/Route.h"

#include <gtest/gtest.h>

#include <csignal>
#include <optional>
#include <set>
#include <stdexcept>
#include <sys/time.h>
#include <sys/wait.h>
#include <unistd.h>

using engine::JsonValue;

namespace {

// Something that can be had once. It changes the player's record and adds a row with its number.
VhDataChangeResponse fetchReward(Player& player, const Form& form) {
	demand(player.firstTime("reward " + form.text("number")), "You have it already.");
	++player.user.will;
	UserMail mail;
	mail.id = player.newId();
	mail.mailId = form.number("number");
	player.add(mail);
	return changed(player);
}
ROUTE("/test/fetchReward.html", fetchReward)

// A host that dies at any moment, while it starts or answers, is started again: the player plays on.
class KilledHost : public testing::Test {
protected:
	Game game;
	std::int64_t fetched = 0; // rewards that the host has given

	KilledHost() { game.host.reset(); }

	bool fetch(std::int64_t number) {
		return game.ask("/test/fetchReward.html", {{"number", std::to_string(number)}})["success"].flag();
	}
	static void dieIn(double seconds) { // never for 0
		const itimerval end{.it_value = {.tv_sec = long(seconds), .tv_usec = long(seconds * 1e6) % 1'000'000}};
		setitimer(ITIMER_REAL, &end, nullptr);
	}
	// Starts the host and fetches one reward after the other, and reports each that was confirmed.
	[[noreturn]] void play(int confirmed, double seconds, bool whileStarting) {
		if (whileStarting) dieIn(seconds);
		game.restartHost();
		game.makeTeam(); // refused if there is one
		if (!whileStarting) dieIn(seconds);
		for (std::int64_t number = fetched + 1;; ++number)
			if (!fetch(number) || write(confirmed, &number, sizeof number) != sizeof number) _exit(1);
	}
	// Plays in a process that dies after that time, counted from its start or from the first request for a reward; for
	// 0 it is killed after the first reward. Returns the last reward that was confirmed.
	std::int64_t playAndKill(double seconds = 0, bool whileStarting = false) {
		int ends[2];
		EXPECT_EQ(pipe(ends), 0);
		const pid_t host = fork();
		if (host == 0) play(ends[1], seconds, whileStarting);
		// Killing -1 would end everything that the developer runs.
		if (host < 0) throw std::runtime_error("No process can begin.");
		close(ends[1]);
		std::int64_t last = fetched;
		while (read(ends[0], &last, sizeof last) == sizeof last)
			if (seconds == 0) ::kill(host, SIGKILL);
		close(ends[0]);
		int status = 0;
		waitpid(host, &status, 0);
		EXPECT_TRUE(WIFSIGNALED(status)) << "a reward was refused";
		return last;
	}
	void expectEachOnce(std::int64_t confirmed) {
		game.restartHost();
		game.makeTeam();
		const JsonValue info = game.ask("/player/userInfo.html")["data"];
		ASSERT_EQ(info["user"]["teamName"].text(), "River Rovers") << "the player can't play on";
		std::set<std::int64_t> numbers;
		for (const JsonValue& mail : info["userMails"].items()) {
			const std::int64_t number = mail["mailId"].integer();
			ASSERT_TRUE(number == 0 || numbers.insert(number).second) << "given twice"; // others come by themselves
		}
		fetched = std::int64_t(numbers.size());
		ASSERT_EQ(info["user"]["will"].integer(), fetched) << "half a reward";
		ASSERT_GE(fetched, confirmed) << "a confirmed reward is lost";
		ASSERT_LE(fetched, confirmed + 1);
		ASSERT_TRUE(fetched == 0 || !fetch(fetched));
		game.host.reset();
	}

	double secondsOfStart() {
		const double begin = engine::Clock::realTime();
		const std::int64_t confirmed = playAndKill();
		const double seconds = engine::Clock::realTime() - begin;
		EXPECT_GT(confirmed, 0);
		expectEachOnce(confirmed);
		return seconds;
	}

	void killAtRandomMoments(int times) {
		engine::Random random(1);
		const double firstStart = secondsOfStart();
		const double start = secondsOfStart();
		for (int i = 0; i < times && !HasFatalFailure(); ++i) {
			SCOPED_TRACE(i);
			const bool isFirst = i % 5 == 0;
			if (isFirst) {
				fetched = 0;
				std::filesystem::remove_all(game.folder.path());
				std::filesystem::create_directory(game.folder.path());
			}
			std::optional<NewerVersion> newer; // whose tables the player gets
			if (i % 5 == 1) newer.emplace("update GameData set freeTiwuCount=" + std::to_string(i));
			const bool whileStarting = random.real(0, 1) < 0.5;
			const double longest = !whileStarting ? 0.1 : isFirst ? firstStart : start;
			expectEachOnce(playAndKill(random.real(0.001, longest), whileStarting));
		}
	}
};

TEST_F(KilledHost, GivesEverythingOnceAndLosesNothing) {
	killAtRandomMoments(6);
}

// The database's log is still beside the player's file, as it is after each game.
TEST_F(KilledHost, GoesOnWithTheTablesOfANewerVersion) {
	const std::int64_t confirmed = playAndKill();
	const NewerVersion newer("update GameData set rankingPvpPower=77");
	expectEachOnce(confirmed);
	game.restartHost();
	EXPECT_EQ(game.host->player(1).gameData().rankingPvpPower, 77);
}

// A suite of its own, since a program keeps the key that it began with.
struct HostWithoutItsSettings : KilledHost {
	static void useSettings(const std::string& file) { setenv("TOUCHLINE_SETTINGS", file.c_str(), 1); }
};

TEST_F(HostWithoutItsSettings, ReadsEveryTeam) {
	useSettings(game.folder.path("lost.ini"));
	const std::int64_t confirmed = playAndKill();
	useSettings(game.folder.path("new.ini"));
	expectEachOnce(confirmed);
	game.restartHost();
	game.change([](Player&) { EXPECT_EQ(DaoManager::userFootballerDao->queryTeamFootballers().size(), 11u); });
}

class LongKilledHost : public KilledHost {};

TEST_F(LongKilledHost, GivesEverythingOnceAndLosesNothingHundredsOfTimes) {
	killAtRandomMoments(300);
}

} // namespace
