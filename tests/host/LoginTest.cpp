#include "FailingRead.h"
#include "Game.h"

#include "engine/core/Clock.h"
#include "game/data/device/ChannelToken.h"
#include "game/net/PlayerCopy.h"

#include <gtest/gtest.h>

#include <chrono>
#include <filesystem>
#include <thread>

using engine::JsonValue;

namespace {

TEST(HostLogin, ANewPlayerGetsATeamThatLastsOverARestart) {
	Game game;
	const JsonValue login = game.logIn();
	EXPECT_TRUE(login["success"].flag());
	EXPECT_EQ(login["code"].integer(), 1000);
	EXPECT_FALSE(login["data"]["userInit"].flag());
	for (const char* early : {"/player/userInfo.html", "/sign/signIn.html"})
		EXPECT_FALSE(game.ask(early)["success"].flag()) << early;
	EXPECT_FALSE(std::filesystem::exists(game.folder.path("players/1.db")));
	const auto found = [&](const char* name, const char* icon) {
		return game
			.ask("/player/initTeam.html", {{"teamName", name}, {"icon", icon}, {"iconBg", "iconBg_1"}})["success"]
			.flag();
	};
	EXPECT_FALSE(found("River Rovers", "icon_13"));
	EXPECT_TRUE(found("  River Rovers ", "icon_1"));
	EXPECT_FALSE(found("Twice", "icon_1"));

	game.restartHost();
	const JsonValue info = game.ask("/player/userInfo.html")["data"];
	EXPECT_EQ(info["user"]["teamName"].text(), "River Rovers");
	std::size_t starters = 0;
	for (const JsonValue& footballer : info["userFootballers"].items())
		starters += footballer["status"].text() == "ACTIVATE";
	EXPECT_EQ(starters, 11u);
	EXPECT_EQ(info["userLegendTollgates"].items().size(), 1u);
	EXPECT_GT(info["user"]["totalFightCapacity"].integer(), 0);
	EXPECT_TRUE(game.logIn()["data"]["userInit"].flag());
	game.change([](Player&) {
		EXPECT_EQ(engine::Database::current().scalar("pragma synchronous"), 2)
			<< "a power cut undoes what was answered";
	});
}

TEST(HostLogin, WhoseTeamIsDamagedIsToldAndBeginsANewOne) {
	for (const std::string& damaged : {std::string(5000, 'x'), std::string()}) {
		Game game;
		game.makeTeam();
		game.host.reset();
		game.folder.write("players/1.db", damaged);
		game.restartHost();
		EXPECT_EQ(game.ask("/player/userInfo.html")["message"].text(),
			"Your team can't be read any more. Log in again to begin a new one.");
		EXPECT_EQ(game.ask("/player/userInfo.html")["code"].integer(), VHResponse::CODE_FAILED_TO_LOGIN);
		EXPECT_FALSE(game.logIn()["data"]["userInit"].flag());
		game.makeTeam();
		EXPECT_TRUE(game.logIn()["data"]["userInit"].flag());
		EXPECT_TRUE(
			game.folder.read("players/1.db.damaged").starts_with(damaged)); // perhaps somebody can still mend it
	}
}

TEST(HostLogin, AFileThatIsDamagedEmptyOrGoneIsItsCopy) {
	Game game;
	game.makeTeam();
	game.ask("/player/userInfo.html"); // each day begins with a copy
	for (const char* file : {"players/1.db", "accounts.db"})
		for (const char* damage : {"damaged", "empty", "gone"}) {
			game.host.reset();
			engine::Database::remove(game.folder.path(file));
			if (damage != std::string("gone"))
				game.folder.write(file, std::string(damage == std::string("empty") ? 0 : 5000, 'x'));
			game.restartHost();
			EXPECT_TRUE(game.logIn()["data"]["userInit"].flag()) << file << " is " << damage;
		}
}

TEST(HostLogin, AFileThatCannotBeReadForAMomentIsNotDamaged) {
	Game game;
	game.makeTeam();
	game.ask("/player/userInfo.html"); // each day begins with a copy
	game.change([](Player& player) { player.user.gameCoin = 12'345; });
	for (int read = 1; read < 1000; read *= 2) {
		game.restartHost();
		const FailingRead failing(read);
		game.ask("/player/userInfo.html"); // may be told to try again
		EXPECT_EQ(game.ask("/player/userInfo.html")["data"]["user"]["gameCoin"].integer(), 12'345) << read;
	}
}

TEST(HostLogin, DamagedAccountsAreTheirCopyAndNobodyGetsAnothersTeam) {
	Game game;
	game.makeTeam();
	const auto damage = [&](std::initializer_list<const char*> files) {
		game.host.reset();
		for (const char* file : files) game.folder.write(file, std::string(5000, 'x'));
		game.restartHost();
	};
	game.folder.write("players/saved by hand.db", "");
	damage({"accounts.db"});
	EXPECT_TRUE(game.logIn()["data"]["userInit"].flag());
	damage({"accounts.db", "accounts.db.copy"});
	EXPECT_FALSE(game.logIn("eve")["data"]["userInit"].flag());
}

TEST(HostLogin, ANewPlayerIsWelcomeWithoutACopyOfTheAccounts) {
	Game game;
	std::filesystem::create_directories(game.folder.path("accounts.db.new/in the way"));
	EXPECT_TRUE(game.logIn()["success"].flag());
}

TEST(HostLogin, ForgedReplayedAndForeignLoginsGetNothing) {
	Game game;
	const std::string ticket = game.ask("/channelLogin.html")["data"]["lt"].text();
	const auto attempt = [&](const std::string& lt, const std::string& uid, const std::string& token) {
		return game.ask("/login/channel", {{"lt", lt}, {"uid", uid}, {"token", token}});
	};
	EXPECT_FALSE(attempt("made up", "anna", channelToken("anna"))["success"].flag());
	EXPECT_FALSE(attempt(ticket, "anna", channelToken("eve"))["success"].flag());
	EXPECT_TRUE(attempt(ticket, "anna", channelToken("anna"))["success"].flag());
	EXPECT_FALSE(attempt(ticket, "anna", channelToken("anna"))["success"].flag());

	game.session = "somebody else's";
	EXPECT_EQ(game.ask("/player/userInfo.html")["code"].integer(), VHResponse::CODE_FAILED_TO_LOGIN);
}

TEST(HostLogin, ANumberedOneAsSomebodyNewIsAnswered) {
	Game game;
	game.makeTeam();
	const JsonValue ticket = game.ask("/channelLogin.html")["data"];
	const JsonValue answer = game.ask(
		ticket["url"].text(), {{"lt", ticket["lt"].text()}, {"uid", "eve"}, {"token", channelToken("eve")}}, "7");
	EXPECT_TRUE(answer["success"].flag());
}

TEST(HostLogin, APasswordOpensItsOwnAccountOnly) {
	Game game;
	const auto enter = [&](const char* page, std::multimap<std::string, std::string> fields) {
		const JsonValue ticket = game.ask(page)["data"];
		fields.emplace("lt", ticket["lt"].text());
		return game.ask(ticket["url"].text(), fields);
	};
	const std::multimap<std::string, std::string> account{
		{"username", "a@b.cc"}, {"password", "secret1"}, {"confirmPassword", "secret1"}};
	EXPECT_TRUE(enter("/registerAndLogin.html", account)["success"].flag());
	EXPECT_FALSE(enter("/registerAndLogin.html", account)["success"].flag());
	EXPECT_TRUE(enter("/login.html", {{"username", "a@b.cc"}, {"password", "secret1"}})["success"].flag());
	EXPECT_FALSE(enter("/login.html", {{"username", "a@b.cc"}, {"password", "secret2"}})["success"].flag());
	std::multimap<std::string, std::string> again = account;
	again.find("username")->second = " A@b.CC";
	EXPECT_FALSE(enter("/registerAndLogin.html", again)["success"].flag());
	EXPECT_TRUE(enter("/login.html", {{"username", " A@b.CC"}, {"password", "secret1"}})["success"].flag());
	const auto change = [&](const std::string& old) {
		return game.ask("/account/changePassword.html",
			{{"username", "a@b.cc"}, {"oldPassword", old}, {"newPassword", "other12"}, {"confirmPassword", "other12"}});
	};
	EXPECT_FALSE(change("wrong99")["success"].flag());
	EXPECT_TRUE(change("secret1")["success"].flag());
	EXPECT_TRUE(change("secret1")["success"].flag()) << "the answer was lost";
	EXPECT_TRUE(enter("/login.html", {{"username", "a@b.cc"}, {"password", "other12"}})["success"].flag());

	game.host.reset();
	engine::Database(game.folder.path("accounts.db")) // as an older version stored "secret1"
		.execute("update Password set salt='5a17', hash='adfa234f1f4b207e0d5c11f7836a77973f044866'");
	game.restartHost();
	EXPECT_TRUE(enter("/login.html", {{"username", "a@b.cc"}, {"password", "secret1"}})["success"].flag());
	EXPECT_FALSE(enter("/login.html", {{"username", "a@b.cc"}, {"password", "secret2"}})["success"].flag());
}

TEST(HostLogin, ATeamIsBoundToAnAddressOnceHoweverOftenItIsAsked) {
	Game game;
	game.makeTeam();
	const auto bind = [&](const char* password) {
		return game
			.ask("/account/bindingAccount.html",
				{{"username", "a@b.cc"}, {"password", password}, {"confirmPassword", password}})["success"]
			.flag();
	};
	EXPECT_TRUE(bind("secret1"));
	EXPECT_TRUE(bind("secret1")) << "the answer was lost";
	EXPECT_FALSE(bind("other12"));
}

TEST(HostLogin, AGameThatDiedRightAfterAChangeLoadsEverythingAnew) {
	Game game;
	game.makeTeam();
	const auto version = [&] { return game.ask("/player/userInfo.html")["data"]["user"]["version"].integer(); };
	const auto versionAtLogin = [&](std::int64_t known = 0) {
		game.session.clear(); // the game has been restarted
		return game.logIn("anna", known)["data"]["version"].integer();
	};
	const std::int64_t before = version();
	EXPECT_EQ(versionAtLogin(before), before);
	game.ask("/cashShop/buyCashShopItem.html", {{"cashShopItemId", "1"}, {"count", "1"}});
	game.ask("/scrollMessage/listMessage.html"); // whatever it asks next, it may not have stored the purchase
	game.ask("/player/refreshUserInfo.html", {{"userMailId", "0"}});
	EXPECT_EQ(versionAtLogin(before + 2), before + 2); // it tells that it has
	EXPECT_GT(versionAtLogin(), before + 2 + PlayerCopy::DATA_REFRESH_VERSION_RANGE);
	const std::int64_t loaded = version();
	EXPECT_EQ(versionAtLogin(loaded), loaded);
	EXPECT_GT(versionAtLogin(loaded - 1), loaded + PlayerCopy::DATA_REFRESH_VERSION_RANGE) << "another device";
}

TEST(HostChanges, AFileThatIsLockedOrDamagedIsWorthAnotherAttempt) {
	Game game;
	game.makeTeam();
	game.ask("/player/userInfo.html"); // each day begins with a copy
	const auto refresh = [&] { return game.host->answer({"/player/refreshUserInfo.html", Form(), game.session, ""}); };
	const auto version = [](const Host::Reply& reply) {
		return JsonValue::parse(reply.body)["data"]["changeResult"]["user"]["version"].integer();
	};
	engine::Database other(game.folder.path("players/1.db"));
	other.begin();
	EXPECT_EQ(refresh().status, 503);
	const std::jthread backup([&] {
		std::this_thread::sleep_for(std::chrono::milliseconds(300));
		other.rollback();
	});
	EXPECT_EQ(refresh().status, 200) << "it is waited for";
	const std::string file = game.folder.path("players/1.db");
	std::filesystem::rename(file, file + ".away");
	std::filesystem::create_symlink(file, file); // leads nowhere
	EXPECT_EQ(refresh().status, 503);
	std::filesystem::rename(file + ".away", file);

	std::int64_t known = 0;
	for (int change = 0; change < 30; ++change) known = version(refresh());
	const auto damage = [&](const char* file, const std::string& table) {
		engine::Database database(game.folder.path(file));
		database.execute("pragma writable_schema=1");
		database.execute("update sqlite_schema set rootpage=900000 where name=?", {table});
		database.execute("pragma schema_version=900000");
	};
	damage("players/1.db", "User");
	EXPECT_EQ(refresh().status, 503);
	EXPECT_GT(version(refresh()), known + PlayerCopy::DATA_REFRESH_VERSION_RANGE) << "the game loads the copy";
	damage("accounts.db", "Session");
	EXPECT_EQ(refresh().status, 503);
	EXPECT_TRUE(game.logIn()["data"]["userInit"].flag());
}

TEST(HostChanges, ARefusedRequestChangesNothingAndACountedOneDoesOnce) {
	Game game;
	game.makeTeam();
	const std::int64_t version = game.ask("/player/userInfo.html")["data"]["user"]["version"].integer();
	const JsonValue refresh = game.ask("/player/refreshUserInfo.html", {{"userMailId", "0"}})["data"]["changeResult"];
	EXPECT_EQ(refresh["user"]["version"].integer(), version + 1);
	for (const char* part : {"add", "update", "delete"}) EXPECT_TRUE(refresh[part].isObject()) << part;
	EXPECT_FALSE(game.ask("/player/refreshUserInfo.html", {{"userMailId", "many"}})["success"].flag());
	EXPECT_EQ(game.ask("/player/userInfo.html")["data"]["user"]["version"].integer(), version + 1);
}

TEST(HostChanges, ARequestThatIsRepeatedUnderItsNumberIsPaidOnce) {
	Game game;
	game.makeTeam();
	game.change([](Player& player) { player.user.gameCoin = 100'000; });
	const auto versionAfter = [&](const char* number) {
		const JsonValue drawn = game.ask("/recruit/draw.html", {{"marketType", "PRIMARY"}, {"times", "1"}}, number);
		return drawn["data"]["changeResult"]["user"]["version"].integer();
	};
	const std::int64_t bought = versionAfter("7");
	game.ask("/player/refreshUserInfo.html", {{"userMailId", "0"}}, "6");
	game.restartHost();
	EXPECT_EQ(versionAfter("7"), bought);
	EXPECT_EQ(versionAfter("8"), bought + 2);
	EXPECT_EQ(versionAfter("7"), bought + 3) << "a later request may have undone it";
	engine::Clock::stop({2040, 3, 4, 23, 59, 30});
	const std::int64_t late = versionAfter("9");
	engine::Clock::stop({2040, 3, 5, 0, 0, 30});
	EXPECT_EQ(versionAfter("9"), late) << "the day doesn't matter";
	engine::Clock::stop({2040, 3, 5, 0, 11});
	const std::int64_t next = versionAfter("9");
	EXPECT_GT(next, late) << "he presses again, and wants that of the new day";
	engine::Clock::stop({2040, 3, 5, 1, 10});
	EXPECT_EQ(versionAfter("9"), next) << "the connection was gone for long";
	engine::Clock::follow();
}

TEST(HostLogin, TheCopyIsOfTodayAndWhoGoesOnWithItLoadsEverythingAnew) {
	Game game;
	game.makeTeam();
	game.ask("/player/userInfo.html");
	engine::Clock::stop(engine::DateTime::now().addDays(1));
	game.change([](Player& player) { player.user.gameCoin = 777; });
	game.ask("/player/userInfo.html");
	const JsonValue refresh = game.ask("/player/refreshUserInfo.html", {{"userMailId", "0"}})["data"]["changeResult"];
	const std::int64_t known = refresh["user"]["version"].integer();
	game.host.reset();
	game.folder.write("players/1.db", std::string(5000, 'x'));
	game.restartHost();
	const std::int64_t told = game.logIn("anna", known)["data"]["version"].integer();
	EXPECT_GT(PlayerCopy::changesBetween(told, known), PlayerCopy::DATA_REFRESH_VERSION_RANGE);
	EXPECT_EQ(game.ask("/player/userInfo.html")["data"]["user"]["gameCoin"].integer(), 777);
	engine::Clock::follow();
}

TEST(HostLogin, ACopyThatCannotBeMadeIsNothingToTheGame) {
	Game game;
	game.makeTeam();
	const auto version = [&] { return game.ask("/player/userInfo.html")["data"]["user"]["version"].integer(); };
	const std::int64_t known = version();
	std::filesystem::create_directories(game.folder.path("players/1.db.new/in the way"));
	engine::Clock::stop(engine::DateTime::now().addDays(1));
	version();
	EXPECT_LE(PlayerCopy::changesBetween(version(), known), PlayerCopy::DATA_REFRESH_VERSION_RANGE);
	engine::Clock::follow();
}

} // namespace
