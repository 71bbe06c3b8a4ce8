#include "Game.h"

#include "engine/core/Clock.h"
#include "engine/core/Random.h"
#include "game/data/social/UserMail.h"
#include "game/net/TypedResponse.h"
#include "host/Route.h"

#include <gtest/gtest.h>

#include <csignal>
#include <set>
#include <sys/wait.h>
#include <unistd.h>

using engine::JsonValue;

namespace {

// Something to be had once, which changes the player's record and adds a row that bears its number.
VhDataChangeResponse fetchReward(Player& player, const Form& form) {
	demand(player.firstTime("reward " + form.text("number")), "You have it already.");
	++player.user.will;
	UserMail mail;
	mail.id = player.newId();
	mail.mailId = form.number("number");
	player.add(mail);
	VhDataChangeResponse response;
	response.data = player.change();
	return response;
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
	// In a process of its own: starts the host and fetches one reward after the other, telling each that was confirmed.
	[[noreturn]] void play(int confirmed) {
		game.restartHost();
		game.makeTeam(); // refused where there is one
		for (std::int64_t number = fetched + 1;; ++number)
			if (!fetch(number) || write(confirmed, &number, sizeof number) != sizeof number) _exit(1);
	}
	// Answers the last reward that was confirmed before the host died.
	std::int64_t playAndKill(double seconds) {
		int ends[2];
		EXPECT_EQ(pipe(ends), 0);
		const pid_t host = fork();
		if (host == 0) play(ends[1]);
		close(ends[1]);
		usleep(static_cast<useconds_t>(seconds * 1e6));
		::kill(host, SIGKILL);
		int status = 0;
		waitpid(host, &status, 0);
		EXPECT_TRUE(WIFSIGNALED(status)) << "a reward was refused";
		std::int64_t last = fetched;
		while (read(ends[0], &last, sizeof last) == sizeof last) {
		}
		close(ends[0]);
		return last;
	}
	void expectEachOnce(std::int64_t confirmed) {
		game.restartHost();
		game.makeTeam();
		const JsonValue info = game.ask("/player/userInfo.html")["data"];
		std::set<std::int64_t> numbers;
		for (const JsonValue& mail : info["userMails"].items()) numbers.insert(mail["mailId"].integer());
		fetched = std::int64_t(numbers.size());
		ASSERT_EQ(info["userMails"].items().size(), numbers.size()) << "given twice";
		ASSERT_EQ(info["user"]["will"].integer(), fetched) << "half a reward";
		ASSERT_GE(fetched, confirmed) << "a confirmed reward is lost";
		ASSERT_LE(fetched, confirmed + 1);
		ASSERT_TRUE(fetched == 0 || !fetch(fetched));
		game.host.reset();
	}

	void killAtRandomMoments(int times) {
		engine::Random random(1);
		const double begin = engine::Clock::realTime();
		expectEachOnce(0);
		const double firstStart = engine::Clock::realTime() - begin;
		for (int i = 0; i < times; ++i) {
			SCOPED_TRACE(i);
			if (i % 5 == 0) { // the next one is a first start
				std::filesystem::remove_all(game.folder.path());
				std::filesystem::create_directory(game.folder.path());
				fetched = 0;
			} else if (i % 5 == 1) // or the game has new tables, which the player gets
				std::filesystem::last_write_time(
					game.folder.path("tables.db"), std::filesystem::file_time_type::clock::now());
			expectEachOnce(playAndKill(random.real(0.0, i % 5 == 0 ? firstStart : firstStart / 4)));
			if (HasFatalFailure()) return;
		}
	}
};

TEST_F(KilledHost, GivesEverythingOnceAndLosesNothing) {
	killAtRandomMoments(10);
}

class LongKilledHost : public KilledHost {};

TEST_F(LongKilledHost, GivesEverythingOnceAndLosesNothingAThousandTimes) {
	killAtRandomMoments(1000);
}

} // namespace
