#include "Game.h"

#include "engine/http/HttpClient.h"
#include "host/Server.h"

#include <gtest/gtest.h>

#include <arpa/inet.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

namespace {

struct HostServer : testing::Test {
	Game game;
	Server server{*game.host};
	int port = server.listen(0);
	std::thread running{[this] { server.run(); }};

	~HostServer() override {
		server.stop();
		running.join();
	}
	int connected() const {
		const int stranger = socket(AF_INET, SOCK_STREAM, 0);
		sockaddr_in place{};
		place.sin_family = AF_INET;
		place.sin_port = htons(std::uint16_t(port));
		place.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
		EXPECT_EQ(connect(stranger, reinterpret_cast<sockaddr*>(&place), sizeof place), 0);
		return stranger;
	}
	std::string answerTo(const std::string& request) const {
		const int stranger = connected();
		EXPECT_EQ(send(stranger, request.data(), request.size(), MSG_NOSIGNAL), ssize_t(request.size()));
		std::string answer;
		char piece[4096];
		for (ssize_t count; (count = recv(stranger, piece, sizeof piece, 0)) > 0;)
			answer.append(piece, std::size_t(count));
		close(stranger);
		return answer;
	}
};

TEST_F(HostServer, ConnectionsThatSayNothingHoldUpNobody) {
	std::vector<int> silent;
	for (int i = 0; i < 40; ++i) silent.push_back(connected());
	engine::HttpClient client({.silentSeconds = 3}); // the server would wait ten for the others
	int status = 0;
	client.send({.address = "http://127.0.0.1:" + std::to_string(port) + "/channelLogin.html",
		.finished = [&](engine::HttpResponse& response) { status = response.status; }});
	client.waitForAnswers();
	client.deliver();
	EXPECT_EQ(status, 200);
	for (const int one : silent) close(one);
}

TEST_F(HostServer, TakesWhatAGameSendsAndNothingElse) {
	const std::string post = "POST /channelLogin.html HTTP/1.1\r\n";
	const struct {
		std::string request;
		const char* answer;
	} cases[] = {
		{"GET /channelLogin.html?a=%C3%BC HTTP/1.1\r\n\r\n", "200"},
		{post + "Content-Length: 7\r\n\r\na=b&c=d", "200"},
		{"GET /channelLogin.html HTTP/1.1\r\nRange: bytes=0-,0-,0-\r\n\r\n", "200"}, // gets the whole once
		{post + "Transfer-Encoding: chunked\r\n\r\n", "411"},
		{post + "Content-Encoding: gzip\r\nContent-Length: 0\r\n\r\n", "415"},
		{post + "Content-Type: multipart/form-data; boundary=x\r\nContent-Length: 0\r\n\r\n", "415"},
		{post + "Content-Length: 300000\r\n\r\n", "413"},
		{post + "Content-Length: 20000\r\n\r\n" + std::string(20'000, '&'), "413"},
		{post + "Content-Length: -1\r\n\r\n", "413"},
		{"PUT /channelLogin.html HTTP/1.1\r\n\r\n", "405"},
		{"GET /" + std::string(20'000, 'x'), "431"},
		{"hello\r\n\r\n", "400"},
	};
	for (const auto& [request, answer] : cases)
		EXPECT_EQ(answerTo(request).substr(9, 3), answer) << request.substr(0, 100);
}

} // namespace
