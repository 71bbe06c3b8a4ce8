#pragma once

#include "FixedServer.h"
#include "TemporaryFolder.h"

#include "engine/core/Stage.h"
#include "engine/http/HttpClient.h"
#include "engine/json/Json.h"
#include "engine/storage/Files.h"
#include "game/app/MainController.h"
#include "game/net/responses/ContentLoad.h"
#include "game/net/responses/Login.h"
#include "game/net/responses/PlayerLoad.h"

#include <gtest/gtest.h>

// The running game on its login screen, and a server on which player 7 has a team. The tables of both are in step.
class LoginTest : public testing::Test, public FixedServer {
public:
	TemporaryFolder folder;
	engine::Stage stage;
	MainController& main;

	LoginResponse login;
	LoadRewardInfoResponse rewards;
	LoadActivityInfoResponse activities;
	LoadUserInfoResponse player;
	RefreshUserInfoResponse refresh;

	LoginTest();
	~LoginTest() override { engine::HttpClient::instance().reset(); }

	// Makes the server give the answers above from now on, unless it has another for that path.
	void serve();
	// A callback that adds each result to `results`, to count them.
	LoginCallback told();
	std::vector<LoginResult> results;

	void frames(int count) {
		for (int i = 0; i < count; ++i) {
			engine::HttpClient::instance().waitForAnswers();
			stage.frame();
		}
	}
	// The paths that were asked for since the last call, without those of a login.
	std::string asked();

private:
	MainController& start();
	template <class Answered>
	void serve(const std::string& path, Answered answer) {
		answer.success = true;
		answers.try_emplace(path, Answer{engine::toJson(answer)});
	}
};
