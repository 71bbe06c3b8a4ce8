#include "GameServer.h"

#include "game/data/activity/ActivityDao.h"
#include "game/data/campaign/LegendChapterDao.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/player/UserDao.h"
#include "game/data/reward/RewardDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/shop/GrowthFundDao.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/social/NewsDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/DataLoads.h"
#include "game/net/PlayerCopy.h"
#include "game/net/responses/ContentLoad.h"
#include "game/net/responses/GameDataLoad.h"
#include "game/net/responses/LeagueCup.h"
#include "game/net/responses/PlayerLoad.h"

namespace {

template <class T>
T successful() {
	T answer;
	answer.success = true;
	return answer;
}

// A server with version 14 of the game's tables in two steps, rewards 3, activities 4 and the player 7.
class Loads : public GameServerTest {
public:
	LoadGameInfoResponse first = successful<LoadGameInfoResponse>();
	LoadGameInfoResponse second = first;
	LoadRewardInfoResponse rewards = successful<LoadRewardInfoResponse>();
	LoadActivityInfoResponse activities = successful<LoadActivityInfoResponse>();
	LoadUserInfoResponse player = successful<LoadUserInfoResponse>();
	RefreshUserInfoResponse refresh = successful<RefreshUserInfoResponse>();

	Loads() {
		first.data.currentStep = 1;
		second.data.currentStep = first.data.totalStep = second.data.totalStep = 2;
		first.data.props.resize(2);
		second.data.legendChapters.resize(1);
		second.data.gameDataVersion = 14;
		second.data.rewardVersion = rewards.data.rewardVersion = 3;
		second.data.activityVersion = activities.data.activityVersion = 4;
		rewards.data.rewards.resize(1);
		rewards.data.rewards[0].id = 1;
		activities.data.activities.resize(1);
		activities.data.rewards.resize(2);
		activities.data.rewards[0].id = 1;
		activities.data.rewards[1].id = 2;
		player.data.user.emplace().id = 7;
		User& user = *player.data.user;
		user.version = 50;
		user.gameDataVersion = 14;
		user.rewardVersion = 3;
		user.activityVersion = 4;
		refresh.data.changeResult = DataChangeResponseData(user);
		refresh.data.changeResult->user->version = 51;
		refresh.data.leagues.resize(1);
		refresh.data.systemTime = "2026-05-01 10:00:00";
	}
	LoadResult load(std::function<engine::Routine(DataLoads::Finished)> start) {
		const std::string steps = std::string(Net::URL_GAME_INFO.path) + " dataVersion=14&step=";
		const auto answer = [&](const std::string& path, const auto& content) {
			answers.try_emplace(path, Answer{engine::toJson(content)});
		};
		answer(steps + "1", first);
		answer(steps + "2", second);
		answer(Net::URL_REWARD_INFO.path, rewards);
		answer(Net::URL_ACTIVITY_INFO.path, activities);
		answer(Net::URL_USER_INFO.path, player);
		answer(Net::URL_REFRESH_USER_INFO.path, refresh);
		std::optional<LoadResult> result;
		controller.start(start([&](const LoadResult& end) {
			EXPECT_FALSE(result) << "ended twice";
			result = end;
		}));
		runUntil([&] { return result.has_value(); });
		EXPECT_LE(controller.veils, 0);
		EXPECT_FALSE(isLocked());
		return *result;
	}
	LoadResult loadAll() {
		return load([](auto finished) { return DataLoads::loadGameData(14, 3, 4, finished); });
	}
	// The script that a server offers instead of the steps.
	static std::string script() {
		std::string text = "PRAGMA foreign_keys=OFF;\n";
		for (const Table* table : Table::ofGame()) text += table->createScript();
		GameDataVersion version;
		version.dataVersion = 14;
		version.rewardVersion = 3;
		version.activityVersion = 4;
		return text + GameDataVersionDao::table().insertScript(version) + PropDao::table().insertScript(Prop());
	}
};

TEST_F(Loads, TheGamesTablesComeInStepsWhereThereIsNoScript) {
	DaoManager::propDao->insert(Prop());
	const LoadResult result = loadAll();
	EXPECT_TRUE(result.success) << result.errorMessage;
	EXPECT_EQ(requests,
		(std::vector<std::string>{"/sqlExport/gameData_14.txt", "/player/gameInfo.html dataVersion=14&step=1",
			"/player/gameInfo.html dataVersion=14&step=2", "/player/rewardInfo.html rewardVersion=3",
			"/player/activityInfo.html activityVersion=4", "/player/userInfo.html",
			"/player/refreshUserInfo.html userMailId=0"}));
	EXPECT_EQ(DaoManager::propDao->rows().size(), 2u);
	EXPECT_EQ(DaoManager::legendChapterDao->rows().size(), 1u);
	EXPECT_EQ(DaoManager::rewardDao->rows().size(), 2u);
	EXPECT_EQ(DaoManager::leagueDao->rows().size(), 1u);
	EXPECT_EQ(DaoManager::userDao->currentUser()->version, 51);
	EXPECT_EQ(GameTime::instance().currentTime().year(), 2026);
	const auto version = DaoManager::gameDataVersionDao->getGameDataVersion();
	ASSERT_TRUE(version);
	EXPECT_EQ(version->dataVersion, 14);
	EXPECT_EQ(version->rewardVersion, 3);
	EXPECT_EQ(version->activityVersion, 4);
}

TEST_F(Loads, AScriptBringsAllTablesAtOnce) {
	answers["/sqlExport/gameData_14.txt"] = {script()};
	EXPECT_TRUE(loadAll().success);
	EXPECT_EQ(requests[1], "/player/userInfo.html");
	EXPECT_EQ(DaoManager::propDao->rows().size(), 1u);
}

TEST_F(Loads, AScriptThatIsNotSoundIsReplacedByTheSteps) {
	DaoManager::propDao->insert(std::vector<Prop>(5));
	for (const std::string& bad : {script() + "attach database '/tmp/other' as other;",
			 script().substr(0, script().size() / 2), std::string("<html>")}) {
		requests.clear();
		controller.events.clear();
		answers["/sqlExport/gameData_14.txt"] = {bad};
		EXPECT_TRUE(loadAll().success);
		EXPECT_EQ(requests[1], "/player/gameInfo.html dataVersion=14&step=1");
		EXPECT_EQ(controller.events.front().substr(0, 8), "error 10"); // which the player doesn't see
	}
}

TEST_F(Loads, TheFirstFailureEndsTheChain) {
	answers[Net::URL_REWARD_INFO.path] = {R"({"success":false,"code":1,"message":"Closed for today"})"};
	const LoadResult result = loadAll();
	EXPECT_FALSE(result.success);
	EXPECT_EQ(result.errorMessage, "Closed for today");
	EXPECT_EQ(requests.back(), "/player/rewardInfo.html rewardVersion=3");
	EXPECT_EQ(DaoManager::gameDataVersionDao->getGameDataVersion()->rewardVersion, 0); // to be loaded at the next login
}

TEST_F(Loads, AStepThatCouldNotBeStoredIsMadeGood) {
	DaoManager::propDao->insert(std::vector<Prop>(5));
	DaoManager::lockDb();
	controller.start([]() -> engine::Routine {
		co_await engine::seconds(7); // the first step gives up after five
		DaoManager::unlockDb();
	}());
	// Without that step the tables get no version, so the refresh at the end sees that they must be loaded again.
	load([](auto finished) { return DataLoads::loadGameDataSteps(14, 1, finished); });
	EXPECT_EQ(std::ranges::count(requests, "/player/gameInfo.html dataVersion=14&step=1"), 2);
	EXPECT_EQ(DaoManager::gameDataVersionDao->getGameDataVersion()->dataVersion, 14);
	EXPECT_EQ(DaoManager::propDao->rows().size(), 2u);
}

TEST_F(Loads, APlayerWithoutARecordChangesNothing) {
	DaoManager::userDao->insert(*player.data.user);
	const std::string before = everything();
	player.data.user.reset();
	EXPECT_FALSE(load([](auto finished) { return PlayerCopy::load(false, finished); }).success);
	EXPECT_EQ(everything(), before);
}

// Whatever the player presses meanwhile is worked out from them.
TEST_F(Loads, ThePlayersTablesAreNeverEmptyMeanwhile) {
	DaoManager::userPropDao->insert(player.data.userProps.emplace_back());
	controller.start([]() -> engine::Routine {
		for (;; co_await engine::nextFrame()) EXPECT_FALSE(DaoManager::userPropDao->rows().empty());
	}());
	EXPECT_TRUE(load([](auto finished) { return PlayerCopy::load(false, finished); }).success);
}

TEST_F(Loads, AServerWithOtherVersionsThanItsTablesIsAskedOnce) {
	refresh.data.changeResult->user->rewardVersion = 99;
	EXPECT_TRUE(load([](auto finished) { return DataLoads::refreshUserInfo(finished); }).success);
	EXPECT_LE(requests.size(), 8u);
}

} // namespace
