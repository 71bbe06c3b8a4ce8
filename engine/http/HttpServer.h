#pragma once

#include "engine/http/HttpClient.h"

#include <atomic>
#include <functional>
#include <list>
#include <map>
#include <string>

namespace engine {

// A small web server on loopback that answers one request after the other on the thread that runs it. It accepts only
// what a game needs to send, so a client that sends too much, too slowly or something else can't hold up the others.
class HttpServer {
public:
	struct Request {
		std::string path;
		FormFields fields;                          // of the address and of the form
		std::map<std::string, std::string> headers; // by name in lower case

		std::string header(const std::string& name) const; // empty if it is missing
	};
	using Answer = std::function<HttpResponse(const Request&)>;

	explicit HttpServer(Answer answer);
	~HttpServer();
	HttpServer(const HttpServer&) = delete;
	HttpServer& operator=(const HttpServer&) = delete;

	// Listens on that port, or on any free one for 0. Returns the port; throws if it is taken.
	int listen(int port);
	void run(); // until another thread calls `stop`
	void stop();

private:
	class Connection;

	Answer answer;
	int door = -1;
	std::atomic<bool> stopping = false;
	std::list<Connection> connections; // in order of arrival
};

} // namespace engine
