// Logging in, the server list, and accounts with a password.

#include "game/net/responses/Login.h"
#include "engine/core/InterfaceText.h"
#include "engine/core/Numbers.h"
#include "engine/storage/Settings.h"
#include "game/data/App.h"
#include "game/data/device/ChannelToken.h"
#include "game/data/rules/Credentials.h"
#include "host/Host.h"
#include "host/Route.h"

namespace {

// The first half of every login: a ticket, good once, that the second half has to present.
std::string ticketFor(Visit& visit, const char* purpose) {
	PreLoginResponse response;
	response.data.lt = visit.host.accounts.makeTicket(purpose);
	response.data.execution = "e1s1";
	response.data._eventId = "submit";
	response.data.url = std::string("/login/") + purpose;
	return succeeded(response);
}

const Route ticketPages[] = {
	{"/channelLogin.html", [](Visit& visit, const Form&) { return ticketFor(visit, "channel"); }},
	{"/fastLogin.html", [](Visit& visit, const Form&) { return ticketFor(visit, "fast"); }},
	{"/login.html", [](Visit& visit, const Form&) { return ticketFor(visit, "account"); }},
	{"/registerAndLogin.html", [](Visit& visit, const Form&) { return ticketFor(visit, "register"); }},
	{"/znSdkLogin.html", [](Visit& visit, const Form&) { return ticketFor(visit, "partner"); }},
};

void useTicket(Visit& visit, const Form& form, const char* purpose) {
	demand(visit.host.accounts.useTicket(form.text("lt"), purpose), "Your login took too long. Try again.");
}

LoginResponse enter(Visit& visit, std::int64_t id, const char* platform, const std::string& uid, bool isNew) {
	visit.logIn(id);
	LoginResponse response;
	response.code = VHResponse::CODE_LOGIN_SUCCESS;
	response.data.userId = id;
	response.data.userInit = visit.player && visit.player->hasTeam();
	response.data.userPlatform = platform;
	response.data.uid = uid;
	response.data.exchangeLinkEnabled = true;
	response.data.growthFundEnabled = true;
	response.data.newUser = isNew;
	if (!response.data.userInit) return response; // the player founds a team next

	Player& player = *visit.player;
	player.makeLastChangeGood(visit.request.form.number("version", 0));
	SigningIn::run(player);
	response.data.version = player.user.version;
	response.data.nickName = player.user.teamName;
	response.data.rebateLinkEnabled = player.user.isRecharged() && player.note("done rebate").empty();
	fillVersions(response.data);
	return response;
}

// Logs in the player with that identity, or a new one if there is none.
LoginResponse enterAs(Visit& visit, const char* way, const std::string& value, const char* platform) {
	demand(!value.empty(), "Your login lacks a user.");
	const auto known = visit.host.accounts.find(way, value);
	return enter(visit, known ? *known : visit.host.accounts.create(way, value), platform, value, !known);
}

LoginResponse channelLogin(Visit& visit, const Form& form) {
	useTicket(visit, form, "channel");
	demand(form.text("token") == channelToken(form.text("uid")), "Your login isn't valid.");
	return enterAs(visit, "channel", form.text("uid"), "CHANNEL");
}
VISIT_ROUTE("/login/channel", channelLogin)

LoginResponse fastLogin(Visit& visit, const Form& form) {
	useTicket(visit, form, "fast");
	return enterAs(visit, "device", form.text("vendorId"), "VH");
}
VISIT_ROUTE("/login/fast", fastLogin)

// Checks that the partner's SDK has signed the user in. It gives each login a key of its own.
void demandPartnerUser(const Form& form) {
	const std::string user = form.text("userId");
	const std::string uid = user.substr(0, user.rfind('-'));
	demand(!form.text("loginKey").empty() && user == partnerUser(uid), "Your login isn't valid.");
}

LoginResponse partnerLogin(Visit& visit, const Form& form) {
	useTicket(visit, form, "partner");
	demandPartnerUser(form);
	return enterAs(visit, "partner", form.text("userId"), "ZN");
}
VISIT_ROUTE("/login/partner", partnerLogin)

LoginResponse accountLogin(Visit& visit, const Form& form) {
	useTicket(visit, form, "account");
	const auto player = visit.host.accounts.checkPassword(form.text("username"), form.text("password"));
	demand(player.has_value(), "No account here has this address and password.");
	return enter(visit, *player, "VH", form.text("username"), false);
}
VISIT_ROUTE("/login/account", accountLogin)

void check(const std::string& wrong) {
	if (!wrong.empty()) throw Refusal(engine::interfaceText(wrong));
}

void checkNewAccount(const Form& form, const Accounts& accounts) {
	check(wrongAccount(form.text("username"), form.text("password"), form.text("confirmPassword")));
	demand(!accounts.isTaken(form.text("username")), "This address has an account already.");
}

LoginResponse registerAndLogin(Visit& visit, const Form& form) {
	useTicket(visit, form, "register");
	Accounts& accounts = visit.host.accounts;
	checkNewAccount(form, accounts);
	const std::int64_t player = accounts.create("address", form.text("username"));
	accounts.register_(player, form.text("username"), form.text("password"));
	return enter(visit, player, "VH", form.text("username"), true);
}
VISIT_ROUTE("/login/register", registerAndLogin)

VHResponse changePassword(Visit& visit, const Form& form) {
	check(wrongPasswordChange(
		form.text("username"), form.text("oldPassword"), form.text("newPassword"), form.text("confirmPassword")));
	Accounts& accounts = visit.host.accounts;
	const std::string name = form.text("username"), password = form.text("newPassword");
	// If the game asks again because the first answer was lost, the new password is set already.
	demand(accounts.changePassword(name, form.text("oldPassword"), password) || accounts.checkPassword(name, password),
		"The old password is wrong.");
	return saying("Your password is changed.");
}
VISIT_ROUTE("/account/changePassword.html", changePassword)

// Lets the team on this device be reached with an address and a password, too.
VHResponse bindAccount(Visit& visit, const Form& form) {
	const Player& player = playerOf(visit);
	Accounts& accounts = visit.host.accounts;
	const std::string name = form.text("username"), password = form.text("password");
	if (accounts.checkPassword(name, password) != player.id) { // otherwise only the first answer was lost
		checkNewAccount(form, accounts);
		accounts.register_(player.id, name, password);
	}
	return saying("Your team is safe with this account.");
}
VISIT_ROUTE("/account/bindingAccount.html", bindAccount)

VHResponse bindPartner(Visit& visit, const Form& form) {
	const Player& player = playerOf(visit);
	demandPartnerUser(form);
	const auto known = visit.host.accounts.find("partner", form.text("userId"));
	demand(!known || *known == player.id, "This account has another team already.");
	visit.host.accounts.bind(player.id, "partner", form.text("userId"));
	return saying("Your team is safe with this account.");
}
VISIT_ROUTE("/account/bindingZNAccountSdk.html", bindPartner)

ListGameServersResponse listAllServers(Visit& visit, const Form& form) {
	ListGameServersResponse response;
	GameServer server;
	server.id = 1;
	server.name = "Home Ground";
	server.host = visit.host.address;
	server.httpPort = visit.host.port;
	server.statusText = GameServer::TextRecommand;
	server.statusCode = 1;
	response.data.servers.push_back(server);
	if (visit.host.accounts.isPlayer(engine::toInt64(form.text("userId")))) response.data.myServers.push_back(server);
	return response;
}
VISIT_ROUTE("/game/listAllServers.html", listAllServers)

CheckVersionResponse checkVersion(Visit& visit, const Form& form) {
	CheckVersionResponse response;
	ChannelData& newest = response.data.emplace();
	newest.channelId = form.text("channelId");
	newest.latestVersion = CurrentBundleVersion::version;
	newest.latestVersionCode = visit.host.newestVersion;
	newest.updateUrl = engine::Settings::text("updateAddress");
	return response;
}
VISIT_ROUTE("/game/checkVersion.html", checkVersion)

} // namespace
