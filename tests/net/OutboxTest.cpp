#include "GameServer.h"

#include "game/data/config/GameDataVersionDao.h"
#include "game/data/device/AccountDao.h"
#include "game/data/player/UserDao.h"
#include "game/net/Outbox.h"
#include "game/net/PlayerCopy.h"
#include "game/net/responses/Tollgate.h"

namespace {

class OutboxTest : public GameServerTest {
public:
	User user;

	OutboxTest() {
		user.id = 7;
		DaoManager::userDao->insert(user);
		DaoManager::gameDataVersionDao->insert(GameDataVersion());
		logIn("7");
	}
	static void logIn(const char* userId) {
		Account account("a phone");
		account.userId = userId;
		DaoManager::accountDao->clear();
		DaoManager::accountDao->insert(account);
	}
};

TEST_F(OutboxTest, AChangeOnTheDeviceIsSentUntilTheServerHasAnswered) {
	Outbox::put("skills 5", Net::URL_UPGRADE_SKILL, {{"level", "2"}});
	Outbox::put("skills 5", Net::URL_UPGRADE_SKILL, {{"level", "3"}});
	answers[Net::URL_UPGRADE_SKILL.path] = {"half an ans"};

	logIn("8"); // who has no team yet
	controller.start(Outbox::sendNow(Veil::none));
	stage.frame();
	EXPECT_TRUE(requests.empty());
	logIn("7");

	Outbox::send();
	runUntil([&] { return !controller.events.empty(); }); // the player is told
	EXPECT_TRUE(PlayerCopy::lacksSomething());            // what the answer would have told is lost
	for (const int later : {503, VHResponse::STATUS_DISK_FULL}) {
		answers[Net::URL_UPGRADE_SKILL.path] = {R"({"success":false,"code":1,"message":"Not now"})", later};
		const std::size_t sent = asked();
		runUntil([&] { return asked() > sent; });
		engine::HttpClient::instance().waitForAnswers();
	}
	answers[Net::URL_UPGRADE_SKILL.path] = {R"({"success":false,"code":10,"message":"Too high"})"};
	runUntil([&] { return log.contains("error:Too high"); });
	const std::string last = "/skill/upgradeSkill.html level=3";
	runUntil([&] { return asked() >= 5; });
	engine::HttpClient::instance().waitForAnswers();
	requests.resize(5); // the load is asked for again until it is answered
	EXPECT_EQ(
		requests, (std::vector<std::string>{last, last, last, last, Net::URL_USER_INFO.path})); // it is undone here
}

TEST_F(OutboxTest, TheChangeIsStoredWhateverElseIsAnswered) {
	TollgateFinishedResponse finished;
	finished.success = true;
	user.version = 1;
	user.gameCoin = 100;
	finished.data.changeResult = DataChangeResponseData(user);
	answers[Net::URL_TOLLGATE_FINISHED.path] = {engine::toJson(finished)};
	Outbox::put("match", Net::URL_TOLLGATE_FINISHED, {{"myScore", "2"}});
	Outbox::sendQuietly();
	runUntil([&] { return !Outbox::holds("match"); });
	EXPECT_EQ(DaoManager::userDao->currentUser()->gameCoin, 100);
}

TEST_F(OutboxTest, APlayerWhoWasMissingHereHasNotBecomeStronger) {
	DaoManager::userDao->remove(user); // as at the first start of a newer version
	user.totalFightCapacity = 100;
	answers[Net::URL_EQUIPMENT_DRESS.path] = {
		R"({"success":true,"data":)" + engine::toJson(DataChangeResponseData(user)) + "}"};
	Outbox::put("outfit 5", Net::URL_EQUIPMENT_DRESS, {});
	controller.start(Outbox::sendNow(Veil::none));
	runUntil([&] { return !Outbox::holds("outfit 5"); });
	EXPECT_EQ(DaoManager::userDao->currentUser()->totalFightCapacity, 100);
	EXPECT_EQ(controller.events, (std::vector<std::string>{"player changed"}));
}

TEST_F(OutboxTest, AChangeThatReplacesOneOnItsWayIsSentToo) {
	answers[Net::URL_UPGRADE_SKILL.path] = {R"({"success":false,"code":10,"message":"Too high"})"};
	engine::HttpClient::instance().setLatency(100, 1);
	Outbox::put("skills 5", Net::URL_UPGRADE_SKILL, {{"level", "2"}});
	Outbox::sendQuietly();
	for (int i = 0; i < 5; ++i) stage.frame();
	engine::HttpClient::instance().setLatency(0, 1);
	Outbox::put("skills 5", Net::URL_UPGRADE_SKILL, {{"level", "3"}});
	runUntil([&] { return !Outbox::holds("skills 5"); });
	engine::HttpClient::instance().waitForAnswers();
	EXPECT_EQ(std::ranges::count(requests, "/skill/upgradeSkill.html level=3"), 1);
}

} // namespace
