#pragma once

#include "TemporaryFolder.h"
#include "game/app/MainController.h"

#include "engine/core/Stage.h"
#include "engine/http/HttpClient.h"
#include "engine/storage/Files.h"

#include <gtest/gtest.h>

// The running scene with empty screens in place of the real ones. The home screen is open.
class ShellTest : public testing::Test {
protected:
	ShellTest() : main(start()) {
		frames(2); // the login screen opens
		main.gotoView("welcome");
	}
	~ShellTest() override { engine::HttpClient::instance().reset(); } // as the game does at its end

	void frames(int count) {
		for (int i = 0; i < count; ++i) stage.frame();
	}
	void press(engine::Key key) {
		engine::Keys::current().down(key);
		stage.frame();
		engine::Keys::current().up(key);
		stage.frame();
	}
	std::vector<std::string> shown() const { // the active screens, bottom first
		std::vector<std::string> names;
		for (const auto& view : main.views())
			if (view->isActive()) names.push_back(view->viewName);
		return names;
	}

private:
	MainController& start() {
		engine::setDataFolder(folder.path());
		for (const char* view : {"login", "welcome", "team", "footballerList", "popOne", "popTwo", "popThree"})
			Layout::add(std::string("Prefabs/mainView/") + view, "<view class='BaseView'/>");
		return startGame();
	}

	TemporaryFolder folder;

protected:
	engine::Stage stage;
	MainController& main;
};
