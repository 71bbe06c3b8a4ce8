#include "tools/balance/Client.h"

#include "engine/core/Clock.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/device/ChannelToken.h"

#include <algorithm>

Client::Client(const std::string& folder) : host(folder) {
	logIn();
	ask("/player/initTeam.html", {{"teamName", "Regulars"}, {"icon", "icon_1"}, {"iconBg", "iconBg_1"}});
	rows =
		std::make_unique<engine::Database>(folder + "/players/" + std::to_string(host.accounts.lastPlayer()) + ".db");
	rows->makeCurrent();
	gameData = DaoManager::gameDataDao->getGameData().value();
	user = BaseDao::getCachObjectWithoutValidate<User>("select * from User").value();
}

void Client::logIn() {
	const std::string uid = "regular";
	ask("/channelLogin.html");
	const std::string path = answer["url"].text();
	ask(path, {{"lt", answer["lt"].text()}, {"uid", uid}, {"token", channelToken(uid)}});
}

void Client::change(const std::function<void(Player&)>& work) {
	Player& player = host.player(host.accounts.lastPlayer());
	player.begin();
	work(player);
	player.commit();
}

bool Client::ask(const std::string& path, const Fields& fields, double seconds) {
	const Host::Reply reply = host.answer({path, Form(fields), session});
	if (!reply.newSession.empty()) session = reply.newSession;
	const engine::JsonValue response = engine::JsonValue::parse(reply.body);
	if (!response["success"].flag()) return false;
	answer = response["data"];
	message = response["message"].text();
	engine::Clock::advance(seconds);
	if (!rows) return true; // still at the login
	const User before = user;
	user = BaseDao::getCachObjectWithoutValidate<User>("select * from User").value();
	for (std::size_t i = 0; i < currencies.size(); ++i)
		earned[i] += std::max<std::int64_t>(0, user.*currencies[i].purse - before.*currencies[i].purse);
	return true;
}
