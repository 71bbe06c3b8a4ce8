#include "Game.h"

#include "engine/core/Clock.h"
#include "host/Managers.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

class HostSocial : public testing::Test {
protected:
	HostSocial() {
		engine::Clock::stop(engine::DateTime::parse("2030-03-04 12:00:00"));
		game.makeTeam();
	}
	~HostSocial() override { engine::Clock::follow(); }

	static void pass(double seconds) { engine::Clock::stop(engine::DateTime::now().addSeconds(seconds)); }
	JsonValue ask(const std::string& path, const char* field = "", const std::string& value = "") {
		return game.ask(path, {{field, value}});
	}
	bool succeeds(const std::string& path, const char* field = "", const std::string& value = "") {
		return ask(path, field, value)["success"].flag();
	}

	Game game;
};

TEST_F(HostSocial, APresentInAMailIsTakenOnceAndNeverThrownAway) {
	const JsonValue mails = game.ask("/player/userInfo.html")["data"]["userMails"];
	ASSERT_EQ(mails.items().size(), 2u);
	const std::string letter = mails.items()[0]["id"].toText(), present = mails.items()[1]["id"].toText();
	EXPECT_FALSE(succeeds("/mail/receiveMailReward.html", "userMailId", letter));
	EXPECT_FALSE(succeeds("/mail/deleteMail.html", "userMailId", present));
	const JsonValue received = ask("/mail/receiveMailReward.html", "userMailId", present)["data"];
	EXPECT_EQ(received["update"]["userMails"].items()[0]["status"].text(), "RECEIVED");
	EXPECT_EQ(received["user"]["gameCoin"].integer(), 5500);
	EXPECT_FALSE(succeeds("/mail/receiveMailReward.html", "userMailId", present));
	EXPECT_TRUE(succeeds("/mail/readMail.html", "userMailId", letter));
	EXPECT_EQ(ask("/mail/deleteMail.html", "userMailId", present)["data"]["delete"]["userMails"].items().size(), 1u);

	pass(2 * 86400);
	EXPECT_TRUE(game.ask("/player/userInfo.html")["data"]["userMails"].items().empty()) << "read, and out of sight";
}

TEST_F(HostSocial, OtherManagersThinkARequestOverAndAskThemselves) {
	const std::string weakest = "900001";
	for (const std::string& nobody : {std::string("anna"), std::string("1e5"), std::string("12345678901234567890"),
			 std::string("7"), game.ask("/player/userInfo.html")["data"]["user"]["id"].toText()})
		EXPECT_FALSE(succeeds("/friend/requestFriend.html", "requestId", nobody)) << nobody;
	EXPECT_TRUE(succeeds("/friend/requestFriend.html", "requestId", weakest));
	EXPECT_FALSE(succeeds("/friend/requestFriend.html", "requestId", weakest));
	EXPECT_EQ(ask("/friend/listFriends.html")["data"]["friendCount"].integer(), 0);
	pass(3600);
	const JsonValue friends = ask("/friend/listFriends.html")["data"]["friends"];
	ASSERT_EQ(friends.items().size(), 1u);
	EXPECT_EQ(friends.items()[0]["friendId"].toText(), weakest);

	const std::string id = friends.items()[0]["id"].toText();
	EXPECT_TRUE(succeeds("/friend/praise.html", "id", id));
	EXPECT_FALSE(succeeds("/friend/praise.html", "id", id));
	EXPECT_FALSE(succeeds("/friend/multiPraise.html")) << "a right of higher VIP levels";

	game.change([](Player& player) { player.user.level = player.gameData().friendshipActiveLevel; });
	pass(86400);
	EXPECT_TRUE(succeeds("/friend/praise.html", "id", id));
	const JsonValue requests = ask("/friend/listFriendRequests.html")["data"]["friends"];
	ASSERT_EQ(requests.items().size(), 1u);
	EXPECT_EQ(
		ask("/friend/agreeRequest.html", "id", requests.items()[0]["id"].toText())["data"]["friendCount"].integer(), 2);

	const auto praises = [&] { return ask("/friend/listFriendMessages.html")["data"]["messages"]; };
	for (int day = 0; day < 30 && praises().items().empty(); ++day) pass(86400); // until one of them feels like it
	EXPECT_TRUE(succeeds("/friend/thanks.html", "id", praises()[0]["id"].toText()));
}

TEST_F(HostSocial, NobodyHasMoreFriendsThanHisLevelAllows) {
	constexpr int limit = 11; // at level 1
	for (int i = 0; i <= limit; ++i)
		EXPECT_TRUE(succeeds("/friend/requestFriend.html", "requestId", std::to_string(900001 + i)));
	pass(86400 / 2 - 1);
	EXPECT_EQ(ask("/friend/listFriends.html")["data"]["friends"].items().size(), std::size_t(limit));
	EXPECT_FALSE(succeeds("/friend/requestFriend.html", "requestId", "900099"));
}

TEST_F(HostSocial, TheChatTellsEachLineOnceTheNewestFirst) {
	game.change([](Player& player) { player.user.level = player.gameData().chatActiveLevel; });
	std::int64_t newest = 0;
	const auto hear = [&](const JsonValue& answer) {
		const JsonValue lines = answer["data"]["coseList"];
		for (std::size_t i = 1; i < lines.items().size(); ++i)
			EXPECT_LT(lines.items()[i]["id"].integer(), lines.items()[i - 1]["id"].integer());
		if (!lines.items().empty()) {
			EXPECT_GT(lines.items().back()["id"].integer(), newest);
			newest = lines.items()[0]["id"].integer();
		}
		return lines.items().size();
	};
	EXPECT_EQ(hear(ask("/cose/refresh.html", "startId", "0")), 20u);
	EXPECT_EQ(hear(ask("/cose/refresh.html", "startId", std::to_string(newest))), 0u);
	const auto say = [&](const std::string& text) {
		return game.ask("/cose/say.html", {{"startId", std::to_string(newest)}, {"content", text}});
	};
	EXPECT_EQ(hear(say("[FF0000]\n<b>ÄÖÜ</b>")), 1u);
	EXPECT_EQ(hear(say("Twice in a second")), 1u);
	EXPECT_FALSE(say("  ")["success"].flag());
	EXPECT_FALSE(say(std::string(31, 'x'))["success"].flag());
	std::size_t heard = 0;
	for (int i = 0; i < 30; ++i) {
		pass(10);
		heard += hear(ask("/cose/refresh.html", "startId", std::to_string(newest)));
	}
	EXPECT_GT(heard, 2u);
}

TEST_F(HostSocial, ANewsPictureIsAPictureAndNothingElse) {
	const auto picture = [&](const std::string& name) {
		return game.host->answer({"/news//image/" + name, Form(), game.session}).body;
	};
	EXPECT_TRUE(picture("1.html").starts_with("<svg"));
	EXPECT_FALSE(picture("../texts/english/common.html").starts_with("#"));
	EXPECT_FALSE(picture("99.html").starts_with("<svg"));
}

} // namespace
