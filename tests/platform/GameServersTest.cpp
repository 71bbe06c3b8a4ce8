#include "FixedServer.h"
#include "TemporaryFolder.h"

#include "engine/core/Stage.h"
#include "engine/http/HttpClient.h"
#include "engine/storage/Files.h"
#include "game/app/MainController.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"

#include <gtest/gtest.h>

namespace {

TEST(GameServers, AnEmptyListIsAskedForAgain) {
	const TemporaryFolder folder;
	engine::setDataFolder(folder.path());
	FixedServer server;
	server.answers["/game/checkVersion.html"] = {R"({"success":true,"data":{"latestVersionCode":0}})"};
	server.answers["/game/listAllServers.html"] = {R"({"success":true,"data":{"servers":[]}})"};
	engine::Stage stage;
	MainController& main = startGame();
	const auto frames = [&](int count) {
		for (int i = 0; i < count; ++i) {
			engine::HttpClient::instance().waitForAnswers();
			stage.frame();
		}
	};
	const auto canPlay = [&] { return main.currentView()->node().findBelow("loginButton")->isActive(); };
	frames(20);
	EXPECT_FALSE(canPlay());
	ASSERT_TRUE(main.dialog().isActive());

	server.answers["/game/listAllServers.html"] = {R"({"success":true,"data":{"servers":[{"id":1,"name":"Home"}]}})"};
	main.dialog().clickAlert();
	frames(20);
	EXPECT_TRUE(canPlay());
	engine::HttpClient::instance().reset();
}

} // namespace
