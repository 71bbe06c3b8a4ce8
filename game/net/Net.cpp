#include "game/net/Net.h"

#include "engine/core/Numbers.h"
#include "engine/http/HttpClient.h"
#include "engine/storage/Preferences.h"
#include "engine/storage/Settings.h"
#include "game/data/database/DaoManager.h"

using engine::Settings;

Endpoint::operator std::string() const {
	return Net::address(host) + path;
}

std::string Endpoint::with(std::int64_t number) const {
	return engine::formatText(std::string(*this), number);
}

NetBase::NetBase()
	: baseHost(Settings::text("serverHost", "localhost")), serverHost(baseHost),
	  serverProtocol(Settings::text("serverProtocol", "https")), casBaseHost(baseHost), masterBaseHost(baseHost),
	  serverPort(Settings::text("serverPort", "9004")), casPort(Settings::text("accountPort", "8080")),
	  casHttpPort(Settings::text("accountTicketPort", "8080")), masterPort(Settings::text("masterPort", "9002")) {}

Net& Net::Instance() {
	static Net instance;
	return instance;
}

void Net::chooseServer(const GameServer& server) {
	engine::Preferences::setInt("vhCurrentServer", server.id);
	currentServer = server;
	serverHost = server.host;
	serverPort = server.httpPort;
}

std::string Net::address(HostKind host) {
	const Net& net = Instance();
	const auto from = [&](const std::string& name, const std::string& port) {
		return net.serverProtocol + "://" + name + ":" + port;
	};
	switch (host) {
	case master:
		return from(net.masterBaseHost, net.masterPort);
	case account:
		return from(net.casBaseHost, net.casPort);
	case accountTicket:
		return from(net.casBaseHost, net.casHttpPort);
	case game:
		break;
	}
	return from(net.serverHost, net.serverPort);
}

void Net::clearAllCookies() {
	engine::HttpClient::instance().clearCookies();
	DaoManager::unlockDb();
}

std::string Net::getSessionId(const std::string& address) {
	return engine::HttpClient::instance().cookie(address, "jsessionid");
}
