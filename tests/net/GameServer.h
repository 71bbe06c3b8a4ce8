#pragma once

#include "TestDatabase.h"

#include "engine/core/InterfaceText.h"
#include "engine/core/Log.h"
#include "engine/core/Stage.h"
#include "engine/core/Text.h"
#include "engine/device/Device.h"
#include "engine/http/HttpClient.h"
#include "engine/storage/Files.h"
#include "game/net/Answer.h"

#include "FixedServer.h"
#include "TemporaryFolder.h"
#include "game/net/RequestController.h"

#include <gtest/gtest.h>

// The main controller as requests see it. It writes down what it is asked for.
class TestController : public engine::Component, public RequestController {
public:
	std::vector<std::string> events;
	int veils = 0;

	engine::Component& component() override { return *this; }
	int showVeil(Veil::Look) override { return ++veils; }
	void hideVeil(int) override { --veils; }
	void showToastMessage(const std::string& message) override { events.push_back("toast " + message); }
	void responseError(std::int32_t code, const std::string&) override {
		events.push_back("error " + std::to_string(code) + " under " + std::to_string(veils) + " veils");
	}
	void showFightCapacityChangeAnimation(std::int32_t from, std::int32_t to) override {
		events.push_back("strength " + std::to_string(from) + " to " + std::to_string(to));
	}
	void playerDataChanged() override { events.push_back("player changed"); }
	void gameTablesChanged() override { events.push_back("tables changed"); }
};

// A game server that gives fixed answers, a player's database, and a game that runs frame by frame.
class GameServerTest : public testing::Test, public FixedServer {
public:
	engine::LogCapture log;
	TemporaryFolder folder;
	TestDatabase tables;
	engine::Stage stage;
	TestController& controller = stage.root().add<TestController>();

	GameServerTest() { engine::setDataFolder(folder.path()); }
	~GameServerTest() override { engine::HttpClient::instance().reset(); }

	// Runs the game until the condition holds, and returns how many frames that took.
	template <class Condition>
	int runUntil(Condition&& condition) {
		for (int frame = 0; frame < 3000; ++frame) {
			if (condition()) return frame;
			engine::HttpClient::instance().waitForAnswers();
			stage.frame();
		}
		ADD_FAILURE() << "waited in vain";
		return 3000;
	}

	// Sends a request and returns what its sender was told.
	template <class T>
	T ask(const std::string& address, Veil::Look veil = Veil::loading) {
		std::optional<T> told;
		controller.start(wait(address, veil, told));
		runUntil([&] { return told.has_value(); });
		return told.value_or(T());
	}
	template <class T>
	engine::Routine wait(std::string address, Veil::Look veil, std::optional<T>& told) {
		::Answer<T> answer(address, {}, veil);
		co_await answer;
		controller.events.push_back(answer->success ? "told success" : "told failure");
		told = *answer;
	}

	std::string everything() { // in the player's tables
		std::string rows;
		for (const Table* table : Table::all())
			if (table->name() != "DbLock")
				for (const auto& row : tables.database.texts("select * from " + table->name()))
					rows += table->name() + " " + engine::join(row, "|") + "\n";
		return rows;
	}
	bool isLocked() { return tables.database.scalar("select count(*) from DbLock where lockStatus=1") != 0; }
};
