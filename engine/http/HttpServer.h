#pragma once

#include "engine/http/HttpClient.h"

#include <atomic>
#include <functional>
#include <list>
#include <map>
#include <string>

namespace engine {

// A small web server on loopback, which answers one request after the other on the thread that runs it. It takes no more
// of a request than a game needs to send: whoever sends too much, too slowly or something else holds up nobody.
class HttpServer {
public:
	struct Request {
		std::string path;
		FormFields fields;                          // of the address and of the form
		std::map<std::string, std::string> headers; // by name in lower case

		std::string header(const std::string& name) const; // empty where it is missing
	};
	using Answer = std::function<HttpResponse(const Request&)>;

	explicit HttpServer(Answer answer);
	~HttpServer();
	HttpServer(const HttpServer&) = delete;
	HttpServer& operator=(const HttpServer&) = delete;

	// Takes that port, or a free one for 0. Answers the one taken; throws where it isn't free.
	int listen(int port);
	void run(); // until another thread calls `stop`
	void stop();

private:
	class Connection;

	Answer answer;
	int door = -1;
	std::atomic<bool> stopping = false;
	std::list<Connection> connections; // in the order of their arrival
};

} // namespace engine
