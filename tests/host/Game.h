#pragma once

#include "TemporaryFolder.h"
#include "engine/json/Json.h"
#include "host/Host.h"

#include <functional>
#include <map>
#include <memory>
#include <string>

// A host, and a game that talks to it without a network.
struct Game {
	TemporaryFolder folder;
	std::unique_ptr<Host> host = std::make_unique<Host>(folder.path());
	std::string session;

	engine::JsonValue ask(
		const std::string& path, std::multimap<std::string, std::string> fields = {}, const std::string& number = "");
	void restartHost();
	engine::JsonValue logIn(const std::string& uid = "anna", std::int64_t knownVersion = 0);
	// Changes the player's data behind the game's back.
	void change(const std::function<void(Player&)>& work);
	void makeTeam();

	Game();
	~Game();
};

// Installs a newer version of the game for as long as this exists: that statement changes its tables.
struct NewerVersion {
	explicit NewerVersion(const std::string& statement);
	~NewerVersion();

private:
	std::unique_ptr<TemporaryFolder> assets = std::make_unique<TemporaryFolder>();
};
