#pragma once

#include "game/net/Net.h"

#include <httplib.h>

#include <map>
#include <mutex>
#include <string>
#include <thread>
#include <vector>

// A game server that gives fixed answers and writes down what it is asked. The game's requests go there.
class FixedServer {
public:
	struct Answer {
		std::string body;
		int status = 200;
		std::string encryptType = "";
	};
	std::map<std::string, Answer> answers; // by path, or by path and form
	std::vector<std::string> requests;     // "/path form", in the order they came
	std::vector<std::string> numbers;      // under which each of them can be repeated

	FixedServer() {
		const auto answer = [this](const httplib::Request& request, httplib::Response& response) {
			const std::lock_guard lock(mutex);
			requests.push_back(request.path + (request.body.empty() ? "" : " " + request.body));
			numbers.push_back(request.get_header_value("Idempotency-Key"));
			auto found = answers.find(requests.back());
			if (found == answers.end()) found = answers.find(request.path);
			if (found == answers.end()) {
				response.status = 404;
				return;
			}
			response.status = found->second.status;
			if (!found->second.encryptType.empty()) response.set_header("EncryptType", found->second.encryptType);
			response.set_content(found->second.body, "text/plain");
		};
		server.Get(".*", answer).Post(".*", answer);
		const std::string port = std::to_string(server.bind_to_any_port("127.0.0.1"));
		thread = std::thread([this] { server.listen_after_bind(); });
		while (!server.is_running()) std::this_thread::yield(); // until then `stop` does nothing
		Net& net = Net::Instance();
		net.serverProtocol = "http";
		net.serverHost = net.masterBaseHost = net.casBaseHost = "127.0.0.1";
		net.serverPort = net.masterPort = net.casPort = port;
	}
	~FixedServer() {
		server.stop();
		thread.join();
	}
	FixedServer(const FixedServer&) = delete;
	FixedServer& operator=(const FixedServer&) = delete;

	std::size_t asked() { // so far, also while it answers
		const std::lock_guard lock(mutex);
		return requests.size();
	}

private:
	std::mutex mutex;
	httplib::Server server;
	std::thread thread;
};
