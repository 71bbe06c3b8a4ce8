#pragma once

#include "TemporaryFolder.h"
#include "engine/json/Json.h"
#include "game/data/device/ChannelToken.h"
#include "host/Host.h"

#include <functional>
#include <string>
#include <utility>

// A host, and a game that talks to it without a network.
struct Game {
	TemporaryFolder folder;
	std::unique_ptr<Host> host = std::make_unique<Host>(folder.path());
	std::string session;

	engine::JsonValue ask(const std::string& path, std::multimap<std::string, std::string> fields = {}) {
		const Host::Reply reply = host->answer({path, Form(std::move(fields)), session});
		if (!reply.newSession.empty()) session = reply.newSession;
		return engine::JsonValue::parse(reply.body);
	}
	void restartHost() {
		host.reset();
		host = std::make_unique<Host>(folder.path());
	}
	engine::JsonValue logIn(const std::string& uid = "anna") {
		const auto ticket = ask("/channelLogin.html");
		return ask(ticket["data"]["url"].text(),
			{{"lt", ticket["data"]["lt"].text()}, {"uid", uid}, {"token", channelToken(uid)}});
	}
	// Changes the player's data behind the game's back.
	void change(const std::function<void(Player&)>& work) {
		Player& player = host->player(host->accounts.lastPlayer());
		player.begin();
		work(player);
		player.forgetChanges();
		player.commit();
	}
	void makeTeam() {
		logIn();
		ask("/player/initTeam.html", {{"teamName", "River Rovers"}, {"icon", "icon_1"}, {"iconBg", "iconBg_1"}});
	}
};
