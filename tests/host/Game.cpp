#include "Game.h"

#include "engine/core/Resources.h"
#include "game/data/device/ChannelToken.h"

#include <utility>

Game::Game() = default;
Game::~Game() = default;

engine::JsonValue Game::ask(
	const std::string& path, std::multimap<std::string, std::string> fields, const std::string& number) {
	const Host::Reply reply = host->answer({path, Form(std::move(fields)), session, number});
	if (!reply.newSession.empty()) session = reply.newSession;
	return engine::JsonValue::parse(reply.body);
}

void Game::restartHost() {
	host.reset();
	host = std::make_unique<Host>(folder.path());
}

engine::JsonValue Game::logIn(const std::string& uid, std::int64_t knownVersion) {
	const auto ticket = ask("/channelLogin.html");
	return ask(ticket["data"]["url"].text(),
		{{"lt", ticket["data"]["lt"].text()}, {"uid", uid}, {"token", channelToken(uid)},
			{"version", std::to_string(knownVersion)}});
}

void Game::change(const std::function<void(Player&)>& work) {
	Player& player = host->player(host->accounts.lastPlayer());
	player.begin();
	work(player);
	player.forgetChanges();
	player.commit();
}

void Game::makeTeam() {
	logIn();
	ask("/player/initTeam.html", {{"teamName", "River Rovers"}, {"icon", "icon_1"}, {"iconBg", "iconBg_1"}});
}

NewerVersion::NewerVersion(const std::string& statement) {
	assets->write("data/gameData", engine::Resources::read("data/gameData") + statement + ";");
	engine::Resources::addRoot(assets->path());
}

NewerVersion::~NewerVersion() {
	assets.reset();
	engine::Resources::reload();
}
