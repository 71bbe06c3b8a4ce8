#include "Campaign.h"
#include "engine/core/Clock.h"
#include "engine/core/Random.h"
#include "engine/core/Text.h"
#include "engine/storage/Files.h"
#include "game/data/activity/ActivityDao.h"
#include "game/data/club/UserConsortiumTaskDao.h"
#include "game/data/competition/League.h"
#include "game/data/event/Event.h"
#include "game/data/event/EventDetail4TaskDao.h"
#include "game/data/event/UserEventDao.h"
#include "game/data/player/TeamLevelDao.h"
#include "game/data/player/User.h"
#include "game/data/player/UserBuffDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/shop/UserCashShopItem.h"
#include "game/data/task/UserAchievementDao.h"
#include "game/data/task/UserDailyTaskRewardDao.h"
#include "game/data/time/GameTime.h"
#include "host/Calendar.h"
#include "host/Matches.h"
#include "host/RandomEvents.h"
#include "host/Rewards.h"
#include "host/progress/DailyTasks.h"
#include "host/progress/Deed.h"

#include <gtest/gtest.h>

#include <chrono>
#include <filesystem>

using engine::Clock;
using engine::Database;
using engine::DateTime;
using engine::JsonValue;

namespace {

// A host whose clock the test moves.
struct Calendar : Campaign {
	Calendar() { Clock::stop({2030, 3, 4, 12}); }
	~Calendar() { Clock::follow(); }

	JsonValue open(int activity) {
		return ask("/activity/checkActivityOpen.html", {{"activityId", std::to_string(activity)}});
	}
};

std::string achieved(std::int64_t achievement) {
	for (const UserAchievement& row : DaoManager::userAchievementDao->rows())
		if (row.achievementId == achievement) return row.status + " " + std::to_string(row.finished);
	return "";
}

TEST(HostProgress, AnAchievementOfANewerGameBeginsWithWhatIsDoneAlready) {
	constexpr std::int64_t winOne = 1290, winTen = 1291;
	Campaign game;
	game.play(50101, 3, 0);
	game.change([](Player& player) {
		for (const UserAchievement& row : DaoManager::userAchievementDao->rows())
			if (row.achievementId == winOne || row.achievementId == winTen) player.remove(row);
		EXPECT_EQ(achieved(winTen), "");
	});
	game.logIn();
	game.change([](Player&) {
		EXPECT_EQ(achieved(winOne), "COMPLETED 1");
		EXPECT_EQ(achieved(winTen), "DOING 1");
	});
}

TEST(HostProgress, AWonMatchCountsOnceForEverythingThatAsksForIt) {
	constexpr std::int64_t winTen = 1291, mayorWatches = 16, winTwo = 82;
	Campaign game;
	game.change([](Player& player) {
		UserEvent favour;
		favour.id = player.newId();
		favour.eventId = mayorWatches;
		favour.status = UserEvent::STATUS_CREATE;
		favour.targetCount = 3;
		favour.expireDateTime = DateTime::now().addDays(1);
		player.add(favour);
		for (const std::int64_t tollgate : {0, 50101, 50102}) {
			UserConsortiumTask task;
			task.id = player.newId();
			task.consortiumTaskId = winTwo;
			task.linkId = tollgate;
			task.status = "DOING";
			player.add(task);
		}
	});
	const std::string record = Campaign::recordOf(game.start(50101));
	const JsonValue told = game.finish(record, 50101, 3, 0)["data"]["changeResult"]["update"];
	EXPECT_EQ(told["userEvents"][0]["currentCount"].integer(), 1);
	EXPECT_TRUE(game.finish(record, 50101, 3, 0)["success"].flag()) << "the answer was lost";
	EXPECT_TRUE(game.play(50101, 0, 1)["success"].flag());

	game.change([](Player& player) {
		EXPECT_EQ(achieved(winTen), "DOING 1");
		EXPECT_EQ(doneToday(player, 29), 1);
		EXPECT_EQ(DaoManager::userEventDao->rows().front().currentCount, 1);
		for (const UserConsortiumTask& task : DaoManager::userConsortiumTaskDao->rows())
			EXPECT_EQ(task.taskFinished, task.linkId == 50102 ? 0 : 1) << task.linkId;
	});
}

TEST(HostProgress, DailyBoxesOpenWithTheTasksAndCloseAtMidnight) {
	Calendar game;
	const auto boxes = [&] { return game.stored()["userDailyTaskReward"]; };
	const std::int64_t first = boxes()["id"].integer();
	EXPECT_EQ(boxes()["rewardIndex1"].integer(), UserDailyTaskReward::STATUS_NOT_FINISH);
	game.change([](Player& player) {
		did(player, Deed::FootballerRecruited);
		did(player, Deed::FanParty);
	});
	EXPECT_EQ(boxes()["rewardIndex2"].integer(), UserDailyTaskReward::STATUS_FINISH);
	EXPECT_EQ(boxes()["rewardIndex3"].integer(), UserDailyTaskReward::STATUS_NOT_FINISH);
	Clock::advance(86'400);
	EXPECT_EQ(boxes()["rewardIndex1"].integer(), UserDailyTaskReward::STATUS_NOT_FINISH);
	EXPECT_NE(boxes()["id"].integer(), first);
}

TEST(HostProgress, AnActivityCountsFromItsFirstDayAndComesBackAfterAMonth) {
	constexpr int ranking = 5, equipment = 8;
	Calendar game;
	EXPECT_FALSE(game.open(equipment)["success"].flag()) << "not its week";
	game.change([](Player& player) { hasReached(player, Mark::RankingGrade, 7); });
	const JsonValue steps = game.open(ranking)["data"]["add"]["userActivityDetails"];
	EXPECT_TRUE(steps[0]["finished"].flag());
	EXPECT_FALSE(steps[1]["finished"].flag());

	// New tables of the game bring the dates that they were written with.
	const NewerVersion newer("update GameData set freeTiwuCount=3");
	game.restartHost();
	EXPECT_EQ(game.stored()["userActivityRecords"].items().size(), 1u);
	EXPECT_TRUE(game.open(ranking)["success"].flag());

	// What was earned and not collected comes by mail, once.
	const auto presents = [&] {
		const JsonValue stored = game.stored();
		const auto mails = stored["userMails"].items();
		return std::ranges::count(mails, "Climb the ranking", [](auto& mail) { return mail["mailTitle"].text(); });
	};
	Clock::setLocalTime({2030, 3, 8});
	EXPECT_EQ(presents(), 0) << "its page may still be open";
	game.logIn();
	EXPECT_EQ(presents(), 1);

	Clock::setLocalTime({2030, 4, 2});
	EXPECT_FALSE(game.open(ranking)["data"]["add"]["userActivityDetails"][0]["finished"].flag());
	EXPECT_EQ(presents(), 0) << "it doesn't come again";
	for (const int day : {8, 9, 10}) {
		Clock::setLocalTime({2030, 4, day});
		game.stored();
	}
	const JsonValue signing = game.open(equipment)["data"]["add"];
	EXPECT_EQ(signing["userActivityDetails4Equipments"][0]["signInfo"].text(), "1110000");
	EXPECT_TRUE(signing["userActivityDetails"][0]["finished"].flag()) << "three days in a row";
}

TEST(HostProgress, WhatHasOpenedForATeamStaysOpenInANewerVersion) {
	Calendar game;
	std::int32_t refining = 0;
	game.change([&](Player& player) {
		refining = player.gameData().rollActiveLevel;
		ASSERT_LT(refining, player.gameData().devilTrainActiveLevel);
		player.user.level = refining;
	});
	const NewerVersion newer(
		"update GameData set devilTrainActiveLevel = 90, rollActiveLevel = 91, pveGoldUnlockLevel = 92");
	game.restartHost();
	const JsonValue levels = game.ask("/player/refreshUserInfo.html")["data"]["gameData"];
	EXPECT_EQ(levels["devilTrainActiveLevel"].integer(), 90);
	EXPECT_EQ(levels["rollActiveLevel"].integer(), refining);
	EXPECT_LT(levels["pveGoldUnlockLevel"].integer(), refining);
}

TEST(HostProgress, WhoeverWentBackToAnOlderVersionFindsTheNewTablesAgain) {
	Calendar game;
	game.change([](Player&) { // the older version has put in its own, and ignores the note about them
		for (const char* change : {"update GameDataVersion set dataVersion = 7", "delete from GrowthFund"})
			engine::Database::current().execute(change);
	});
	game.restartHost();
	EXPECT_TRUE(game.ask("/player/refreshUserInfo.html")["success"].flag());
}

// In firstClub.sql is what the first version stored of a club. A column that is renamed would be gone from every club.
TEST(HostProgress, ANewerVersionKeepsAllThatAClubHas) {
	const TemporaryFolder folder;
	const std::string file = folder.path("1.db");
	std::map<std::string, std::vector<std::vector<std::string>>> rows; // by the question for them
	{
		Database club(file);
		for (const std::string& table : engine::split(engine::readFile("tests/host/firstClub.sql").value(), "\n"))
			club.execute(table);
		for (const auto& table : club.texts("select name from sqlite_schema")) {
			const std::string question =
				"select [" + engine::join(club.columns(table[0]), "], [") + "] from " + table[0];
			rows[question] = club.texts(question);
		}
	}
	const Player player(file, 1);
	Database club(file);
	for (const auto& [question, stored] : rows) EXPECT_EQ(club.texts(question), stored) << question;
}

TEST(HostRandomEvents, OneMatchInTwelveBringsOneAndAGoodMoodWearsOff) {
	Campaign game;
	game.change([](Player& player) {
		engine::Random::current().seed(1);
		const auto met = [&](int matches) {
			int events = 0;
			while (matches-- > 0) {
				meetEvent(player);
				for (const UserEvent& event : DaoManager::userEventDao->rows()) {
					EXPECT_EQ(event.isFinished(), event.type == Event::TYPE_CHAT)
						<< "a talk has brought its present along";
					const auto favour = DaoManager::eventDetail4TaskDao->loadByEventId(event.eventId);
					EXPECT_FALSE(favour && favour->viewName == "rankingMatch") << "it opens later";
					++events;
					player.remove(event);
				}
			}
			return events;
		};
		EXPECT_EQ(met(100), 0) << "too young";
		player.user.level = player.gameData().eventActiveLevel;
		EXPECT_NEAR(met(1200), 100, 30);

		for (const UserBuff& buff : DaoManager::userBuffDao->rows()) player.remove(buff);
		while (DaoManager::userBuffDao->rows().empty()) meetEvent(player);
		const UserBuff mood = DaoManager::userBuffDao->rows().front();
		EXPECT_GT(mood.effect, 0);
		EXPECT_LT(mood.effect, 1);
		constexpr std::int64_t ofDraw = 5014; // coins and experience
		for (int match = 0; match < mood.buffCount; ++match) {
			EXPECT_EQ(DaoManager::userBuffDao->listActiveBuff().size(), 1u);
			grantForMatch(player, DaoManager::rewardDetailDao->listByRewardId(ofDraw), true);
		}
		EXPECT_TRUE(DaoManager::userBuffDao->listActiveBuff().empty());
		EXPECT_EQ(DaoManager::userEventDao->getById(mood.linkId)->status, UserEvent::STATUS_EXPIRED);

		UserBuff eager = mood;
		eager.id = player.newId();
		eager.type = UserBuff::TYPE_EXP;
		eager.useCount = 0;
		player.add(eager);
		grantForMatch(player, {}, true);
		EXPECT_EQ(DaoManager::userBuffDao->getById(eager.id)->useCount, 0) << "there was no experience to add to";
	});
}

TEST(HostCalendar, WhatIsCountedADayBeginsAnewAtMidnight) {
	Calendar game;
	const auto eachOfToday = [](const std::function<void(const Table&, const Table::Column&)>& visit) {
		for (const Table* table : Table::all())
			for (const Table::Column& column : table->columns())
				if (table->group() == TableGroup::User && column.name.find("oday") != std::string::npos)
					visit(*table, column);
	};
	game.change([&](Player& player) {
		player.add(UserCashShopItem());
		eachOfToday([&](const Table& table, const Table::Column& column) {
			if (table.name() == "User")
				table.set(player.user, column, column.field->type->kind == engine::Kind::Boolean ? "true" : "7");
			else
				EXPECT_GT(
					engine::Database::current().execute("update " + table.name() + " set " + column.name + "=7"), 0);
		});
		for (const char* table : {"UserCashShopItem", "UserLegendTollgate"}) Table::find(table)->sign();
	});
	Clock::advance(86'400);
	game.stored();
	game.change([&](Player&) {
		eachOfToday([](const Table& table, const Table::Column& column) {
			EXPECT_EQ(engine::Database::current().scalar("select max(" + column.name + ") from " + table.name()), 0)
				<< table.name() << "." << column.name;
		});
	});
}

TEST(HostCalendar, EnergyComesWhenItIsDue) {
	constexpr int lacking = 5;
	Calendar game;
	game.stored();
	game.change([](Player& player) { player.user.pvePower = User::MAX_PVE_POWER - lacking; });
	const auto after = [&](double seconds) {
		Clock::advance(seconds);
		return game.stored()["user"]["pvePower"].integer() - (User::MAX_PVE_POWER - lacking);
	};
	const double period = GameTime::TIME_PVE_POWER;
	EXPECT_EQ(after(period - 1), 0);
	EXPECT_EQ(after(1), 1);
	EXPECT_EQ(after(period), 2);
	EXPECT_EQ(after(2 * period), 4);
	EXPECT_EQ(after(20 * period), lacking) << "never more than there is room for";
}

TEST(HostProgress, ATeamLevelBringsRoomForMoreFootballers) {
	Campaign game;
	game.change([](Player& player) {
		const auto room = [](std::int32_t level) { return DaoManager::teamLevelDao->getByLevel(level)->packageLimit; };
		const std::int32_t bought = player.user.packageSize += 5;
		addExperience(player, DaoManager::teamLevelDao->getByLevel(4)->expBegin); // several levels at once
		EXPECT_EQ(player.user.level, 4);
		EXPECT_EQ(player.user.packageSize, bought + room(4) - room(1));
		EXPECT_GT(player.user.packageSize, bought);
	});
}

// Whatever the clock does, everything is up to date after the next request.
TEST(HostCalendar, AnyJumpLeadsToACompletePresent) {
	Calendar game;
	game.stored();
	for (const DateTime& now : std::vector<DateTime>{
			 {2030, 3, 5}, {2030, 4, 30, 23, 59}, {2031, 2, 28, 15}, {2040, 2, 29, 15}, {2030, 3, 4}}) {
		SCOPED_TRACE(now.toText());
		Clock::setLocalTime(now);
		const JsonValue refreshed = game.ask("/player/refreshUserInfo.html")["data"];
		EXPECT_EQ(refreshed["changeResult"]["user"]["pvePower"].integer(), User::MAX_PVE_POWER);
		const League league = refreshed["leagues"][0].to<League>();
		EXPECT_LE(now, league.getCurrentPhaseEndTime());
		EXPECT_EQ(weekOf(league.qualifierBeginTimeFormate), weekOf(now));
		EXPECT_EQ(league.qualifierBeginTimeFormate.dayOfWeek(), 1);
		game.change([&](Player&) { EXPECT_GE(DaoManager::activityDao->listAll().size(), 3u); });
	}
}

} // namespace
