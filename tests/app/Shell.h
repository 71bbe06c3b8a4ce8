#pragma once

#include "TemporaryFolder.h"
#include "game/app/MainController.h"

#include "engine/core/Stage.h"

#include <gtest/gtest.h>

// The running scene with empty screens in place of the real ones. The home screen is open.
class ShellTest : public testing::Test {
protected:
	ShellTest();

	void frames(int count) {
		for (int i = 0; i < count; ++i) stage.frame();
	}
	void press(engine::Key key) {
		engine::Keys::current().down(key);
		stage.frame();
		engine::Keys::current().up(key);
		stage.frame();
	}
	std::vector<std::string> shown() const; // the active screens, bottom first

private:
	MainController& start();

	TemporaryFolder folder;

protected:
	engine::Stage stage;
	MainController& main;
};
