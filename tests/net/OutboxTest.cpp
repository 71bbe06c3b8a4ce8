#include "GameServer.h"

#include "game/data/player/UserDao.h"
#include "game/net/Outbox.h"
#include "game/net/PlayerDataBehind.h"

namespace {

TEST_F(GameServerTest, AChangeOnTheDeviceIsSentUntilTheServerHasAnswered) {
	User user;
	user.id = 7;
	DaoManager::userDao->insert(user);
	Outbox::put("skills 5", Net::URL_UPGRADE_SKILL, {{"level", "2"}});
	Outbox::put("skills 5", Net::URL_UPGRADE_SKILL, {{"level", "3"}});
	answers[Net::URL_UPGRADE_SKILL.path] = {"half an ans"};

	// Somebody else has logged in on this device.
	controller.start(Outbox::sendFormer(8));
	stage.frame();
	EXPECT_TRUE(requests.empty());

	Outbox::send();
	runUntil([&] { return !controller.events.empty(); }); // the player is told
	EXPECT_TRUE(PlayerDataBehind::isSet());               // what the answer would have told is lost
	PlayerDataBehind::reset();
	answers[Net::URL_UPGRADE_SKILL.path] = {R"({"success":false,"code":1,"message":"The disk is full."})", 503};
	runUntil([&] { return controller.events.size() > 2; });
	answers[Net::URL_UPGRADE_SKILL.path] = {R"({"success":false,"code":10,"message":"Too high"})"};
	runUntil([&] { return log.contains("error:Too high"); });
	const std::string last = "/skill/upgradeSkill.html level=3";
	EXPECT_EQ(requests, (std::vector{last, last, last}));
	EXPECT_TRUE(PlayerDataBehind::isSet()); // what was refused is on this device only

	Outbox::send();
	for (int frame = 0; frame < 10; ++frame) stage.frame();
	EXPECT_EQ(requests.size(), 3u);
}

} // namespace
