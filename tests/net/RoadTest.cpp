#include "GameServer.h"

#include "game/data/cipher/AESEncryption.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/net/responses/Login.h"
#include "game/net/responses/Tollgate.h"

namespace {

using Events = std::vector<std::string>;

// A player with one prop, whose tables are as new as the server's, and an answer that changes both.
class Road : public GameServerTest {
public:
	Road() {
		User user;
		user.id = 7;
		user.version = 5;
		DaoManager::userDao->insert(user);
		GameDataVersion version;
		version.dataVersion = 1;
		DaoManager::gameDataVersionDao->insert(version);
		UserProp prop;
		prop.id = 1;
		prop.count = 3;
		DaoManager::userPropDao->insert(prop);

		VhDataChangeResponse change;
		change.success = true;
		change.data = DataChangeResponseData(user);
		change.data->user->gameCoin = 100;
		change.data->user->gameDataVersion = 1;
		change.data->user->version = 6;
		prop.count = 2;
		change.data->update->userProps = {prop};
		good = engine::toJson(change);
	}
	std::string good;
	const std::string address = Net::URL_BUY_FUND;
	const std::string path = Net::URL_BUY_FUND.path;
};

TEST_F(Road, ASuccessIsStoredBeforeTheSenderIsTold) {
	answers[path] = {good};
	std::optional<VhDataChangeResponse> answer;
	controller.start(wait(address, Veil::loading, answer));
	EXPECT_EQ(controller.veils, 1);
	runUntil([&] { return answer.has_value(); });
	EXPECT_EQ(DaoManager::userPropDao->getById(1)->count, 2);
	EXPECT_EQ(answer->data->user->gameCoin, 100);
	EXPECT_EQ(answer->statusCode, 200);
	EXPECT_EQ(controller.veils, 0);
	EXPECT_FALSE(isLocked());
	EXPECT_EQ(controller.events, (Events{"player changed", "told success"}));
	EXPECT_EQ(DaoManager::userDao->currentUser()->version, 6);
}

TEST_F(Road, ABadAnswerChangesNothingAndIsToldOnce) {
	const std::string before = everything();
	const auto with = [&](const std::string& from, const std::string& to) {
		std::string text = good;
		const std::size_t at = text.find(from);
		EXPECT_NE(at, std::string::npos) << from;
		return text.replace(at, from.size(), to);
	};
	const std::pair<const char*, Answer> cases[] = {
		{"cut off", {good.substr(0, good.size() / 2)}},
		{"garbled", {"\x01\x02<html>"}},
		{"empty", {""}},
		{"a list in place of a record", {"[1,2]"}},
		{"a text for a number", {with("\"gameCoin\":100", "\"gameCoin\":\"many\"")}},
		{"no data", {R"({"success":true})"}},
		{"no user", {with("\"user\":", "\"you\":")}},
		{"no delete", {with("\"delete\":", "\"remove\":")}},
		{"encrypted, but not said so", {AESEncryption::AESEncrypt(good)}},
		{"said to be encrypted", {good, 200, "VH_ENCRYPT"}},
		{"an error page", {"<html>", 500}},
	};
	for (const auto& [name, answer] : cases) {
		SCOPED_TRACE(name);
		answers[path] = answer;
		controller.events.clear();
		const auto told = ask<VhDataChangeResponse>(address);
		EXPECT_EQ(controller.events, (Events{"error 1 under 0 veils", "told failure"}));
		EXPECT_EQ(told.message, engine::interfaceText("request.network.error"));
		EXPECT_EQ(controller.veils, 0);
		EXPECT_FALSE(isLocked());
		EXPECT_EQ(everything(), before);
	}
}

TEST_F(Road, AnErrorHalfwayUndoesWhatWasStored) {
	const std::string before = everything();
	tables.database.execute(
		"create trigger Full before update on UserProp begin select raise(abort, 'disk full'); end");
	answers[path] = {good};
	EXPECT_EQ(ask<VhDataChangeResponse>(address).code, VHResponse::CODE_FAILED);
	EXPECT_EQ(everything(), before);
	EXPECT_FALSE(isLocked());
	EXPECT_EQ(controller.veils, 0);

	// The player was changed on the server all the same: the next answer makes the game load them again.
	tables.database.execute("drop trigger Full");
	ask<VhDataChangeResponse>(address);
	EXPECT_NE(std::ranges::find(requests, Net::URL_USER_INFO.path), requests.end());
}

TEST_F(Road, WithoutAnAnswerTheSameRequestKeepsItsNumber) {
	engine::HttpClient& client = engine::HttpClient::instance();
	client.setLatency(1'000'000, 1);
	answers[path] = {good};
	EXPECT_EQ(ask<VhDataChangeResponse>(address).statusCode, 0) << "the veil would have given up";
	client.setLatency(0, 1);
	answers[path] = {"half an ans"};
	ask<VhDataChangeResponse>(address);
	ask<VhDataChangeResponse>(Net::URL_BUY_VIP_REWARD);
	for (const char* answer : {good.c_str(), R"({"success":false,"code":1})", good.c_str()}) {
		answers[path] = {answer};
		ask<VhDataChangeResponse>(address);
	}
	std::optional<VhDataChangeResponse> one, other;
	controller.start(wait(address, Veil::none, one));
	controller.start(wait(address, Veil::none, other));
	runUntil([&] { return one && other; });
	std::vector<std::string> sent;
	for (std::size_t i = 0; i < requests.size(); ++i)
		if (requests[i] == path) sent.push_back(numbers[i]);
	ASSERT_EQ(sent.size(), 7u);
	EXPECT_EQ(std::set(sent.begin(), sent.begin() + 3).size(), 1u);
	EXPECT_EQ(std::set(sent.begin(), sent.end()).size(), 5u) << "two presses at once are two requests";
	EXPECT_FALSE(std::ranges::count(sent, ""));
}

TEST_F(Road, AFullDiskIsNoSuccess) {
	tables.database.execute("create table Rest (bytes)");
	tables.database.execute("create trigger Full before insert on DbLock when new.lockStatus begin "
							"insert into Rest values(zeroblob(1000000)); end");
	tables.database.execute("pragma max_page_count=1"); // no more pages than there are
	answers[path] = {good};
	const auto told = ask<VhDataChangeResponse>(address);
	EXPECT_EQ(told.message, engine::interfaceText("storage.full"));
	EXPECT_EQ(told.statusCode, 0) << "a sender that repeats unanswered requests repeats this one";
	EXPECT_FALSE(isLocked());
}

TEST_F(Road, ARefusalIsExplainedBeforeTheSenderIsTold) {
	answers[path] = {R"({"success":false,"code":4,"message":"Too dear"})"};
	const auto told = ask<VhDataChangeResponse>(address);
	EXPECT_EQ(controller.events, (Events{"error 4 under 0 veils", "told failure"}));
	EXPECT_EQ(told.message, "Too dear");
	EXPECT_EQ(told.statusCode, 200);
}

TEST_F(Road, AVeilGoesWithItsOwnRequestAndWithItsScreen) {
	const Veil another;
	ask<VhDataChangeResponse>(address, Veil::none); // fails
	EXPECT_EQ(controller.veils, 1);

	std::optional<VhDataChangeResponse> answer;
	auto& screen = stage.root().add<engine::Component>();
	screen.start(wait(address, Veil::loading, answer));
	EXPECT_EQ(controller.veils, 2);
	screen.remove();
	EXPECT_EQ(controller.veils, 1);
}

TEST_F(Road, AMatchThatGotNoAnswerIsLeftToItsSender) {
	const auto told = ask<TollgateFinishedResponse>(Net::URL_TOLLGATE_FINISHED);
	EXPECT_EQ(told.code, VHResponse::CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT);
	EXPECT_EQ(told.statusCode, 0);
}

TEST_F(Road, AnEncryptedAnswerIsReadWhereItSaysSo) {
	answers[path] = {AESEncryption::AESEncrypt(good), 200, "VH_ENCRYPT"};
	EXPECT_TRUE(ask<VhDataChangeResponse>(address).success);
}

TEST_F(Road, APictureComesAtOnce) {
	answers["/news//image/3.html"] = {"<svg xmlns='http://www.w3.org/2000/svg' width='4' height='2'/>"};
	std::vector<VHResponse> told;
	const auto show = [&](int number) -> engine::Routine {
		::Answer<VHResponse> picture = ::Answer<VHResponse>::picture(Net::URL_LIST_APP_NEWS_IMAGE.with(number));
		co_await picture;
		told.push_back(*picture);
	};
	for (const int number : {3, 4}) controller.start(show(number));
	runUntil([&] { return told.size() == 2; });
	EXPECT_TRUE(told[0].success);
	EXPECT_EQ(told[0].texture.width, 4);
	EXPECT_FALSE(told[1].success);
	EXPECT_EQ(told[1].code, VHResponse::CODE_FAILED);
	EXPECT_TRUE(controller.events.empty());
}

TEST_F(Road, NothingSecretIsLogged) {
	ask<LoginResponse>(Net::URL_ANYSDK_GAME_LOGIN + "?ticket=ST-secret");
	EXPECT_FALSE(log.contains("secret"));
	EXPECT_TRUE(log.contains("sending url:"));
}

} // namespace
