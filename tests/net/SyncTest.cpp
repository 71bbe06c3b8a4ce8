#include "GameServer.h"

#include "game/data/SceneParameters.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/SyncUtil.h"
#include "game/net/TypedResponse.h"

#include "engine/storage/Preferences.h"

namespace {

TEST_F(GameServerTest, AChangedLineUpIsSentUntilTheServerHasIt) {
	User user;
	user.id = 7;
	user.formationId = 4;
	user.totalFightCapacity = 100;
	DaoManager::userDao->insert(user);
	DaoManager::gameDataVersionDao->insert(GameDataVersion());
	std::vector<UserFootballer> team(2);
	team[0].id = 11;
	team[0].teamIndex = 1;
	team[1].id = 12;
	team[0].status = team[1].status = "ACTIVATE";
	DaoManager::userFootballerDao->insert(team);

	int finished = 0;
	const SyncUtil::FinishHandler handler(&controller, "finished", [&] { ++finished; });
	SceneParameters::FORMATION_CHANGE = false;
	SyncUtil::syncTeamFormation(handler);
	EXPECT_EQ(finished, 1); // nothing to send

	engine::Preferences::setInt("unsentFormation", 7); // by an older version of the game
	SyncUtil::takeOverFormerChanges();
	SyncUtil::syncTeamFormation(handler);
	runUntil([&] { return controller.events.size() == 2; }); // the player is told that it doesn't arrive
	EXPECT_TRUE(SceneParameters::FORMATION_CHANGE);
	EXPECT_EQ(requests.back(),
		"/player/changeFormation.html formationId=4&details%5B0%5D.userFootballerId=12&details%5B0%5D.teamIndex=0"
		"&details%5B1%5D.userFootballerId=11&details%5B1%5D.teamIndex=1");

	VhDataChangeResponse change;
	change.success = true;
	change.message = "Saved";
	user.version = 11; // the server counts eleven for it
	user.totalFightCapacity = 120;
	change.data = DataChangeResponseData(user);
	answers[Net::URL_CHANGE_FORMATION.path] = {engine::toJson(change)};
	controller.events.clear();
	SyncUtil::syncTeamFormation(handler);
	runUntil([&] { return finished == 2; });
	EXPECT_FALSE(SceneParameters::FORMATION_CHANGE);
	controller.events.resize(3);
	EXPECT_EQ(controller.events, (std::vector<std::string>{"player changed", "toast Saved", "strength 100 to 120"}));
	EXPECT_EQ(DaoManager::userDao->currentUser()->version, 11);
}

} // namespace
