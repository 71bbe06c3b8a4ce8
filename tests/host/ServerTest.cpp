#include "Game.h"

#include "engine/http/HttpClient.h"
#include "host/Server.h"

#include <gtest/gtest.h>

#include <arpa/inet.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

namespace {

TEST(HostServer, AConnectionThatSaysNothingHoldsUpNobody) {
	Game game;
	Server server(*game.host);
	const int port = server.listen(0);
	std::thread running([&] { server.run(); });

	const int silent = socket(AF_INET, SOCK_STREAM, 0);
	sockaddr_in place{};
	place.sin_family = AF_INET;
	place.sin_port = htons(std::uint16_t(port));
	place.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
	ASSERT_EQ(connect(silent, reinterpret_cast<sockaddr*>(&place), sizeof place), 0);

	engine::HttpClient client({.silentSeconds = 3}); // the server would wait five for the other one
	int status = 0;
	client.send({.address = "http://127.0.0.1:" + std::to_string(port) + "/channelLogin.html",
		.finished = [&](engine::HttpResponse& response) { status = response.status; }});
	client.waitForAnswers();
	client.deliver();
	EXPECT_EQ(status, 200);

	close(silent);
	server.stop();
	running.join();
}

} // namespace
