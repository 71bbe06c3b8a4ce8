#include "engine/drive/Driver.h"
#include "game/app/MainController.h"
#include "game/data/device/ChannelToken.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Login.h"
#include "game/platform/HostActivity.h"
#include "game/platform/PlatformManager.h"

#include <functional>
#include <memory>
#include <optional>

using engine::DriveError;
using engine::Driver;
using engine::Words;

namespace {

const std::string& reason(const VHResponse& answer) {
	return answer.message;
}
const std::string& reason(const LoginResult& result) {
	return result.errorMessage;
}

// Begins something that calls back, and plays on until it has.
template <class T>
T await(Driver& driver, const std::function<void(Handler<const T&>)>& begin) {
	constexpr int longest = 5 * 60 * 30;
	const auto told = std::make_shared<std::optional<T>>();
	begin({&MainController::instance(), "newgame", [told](const T& answer) { *told = answer; }});
	for (int frame = 0; !*told && frame < longest; ++frame) driver.step();
	if (!*told) throw DriveError("nothing came of it");
	if (!(*told)->success) throw DriveError("the login failed: " + reason(**told));
	return **told;
}

template <class T>
Routine ask(std::string url, FormFields form, Handler<const T&> told) {
	Answer<T> answer(std::move(url), std::move(form), Veil::none);
	co_await answer;
	told(*answer);
}
template <class T>
T ask(Driver& driver, const Endpoint& endpoint, const FormFields& form) {
	return await<T>(driver, [&](auto told) { MainController::instance().start(ask<T>(endpoint, form, told)); });
}

// Goes from whatever is open to the home screen of a loaded team, as this device's user of the channel.
const engine::DriveCommand newGame("newgame", [](Driver& driver, Words& words) -> std::string {
	const std::string teamName = words.empty() ? "River Rovers" : words.next("a name");
	const auto servers = ask<ListGameServersResponse>(driver, Net::RETREVE_SERVER_URL, {}).data.servers;
	if (servers.empty()) throw DriveError("there is no game server");
	Net::Instance().chooseServer(servers.front());

	BasePlatform& platform = PlatformManager::currentPlatform();
	const std::string uid = HostActivity::user();
	LoginResult result = await<LoginResult>(
		driver, [&](auto callback) { platform.doLogin(std::move(callback), uid, channelToken(uid), "Manager"); });
	if (!result.userInit) {
		const auto team = ask<LoginResponse>(
			driver, Net::URL_INIT_TEAM, {{"teamName", teamName}, {"icon", "icon_1"}, {"iconBg", "iconBg_1"}});
		result = await<LoginResult>(driver, [&](auto callback) { platform.doCheckUserInfo(callback, team); });
	}
	MainController::instance().handleLoginResult(result);
	driver.step();
	return "ok";
});

const engine::DriveCommand channelUser("channel", [](Driver&, Words& words) {
	HostActivity::setUser(words.next("a user"));
	return std::string("ok");
});

} // namespace
