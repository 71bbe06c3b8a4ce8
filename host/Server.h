#pragma once

#include "engine/http/HttpServer.h"
#include "host/Host.h"

#include <atomic>

// Passes the requests that come in over HTTP to the host, one after the other in the order of their arrival. All random
// draws of the host happen on the thread that runs this.
class Server {
public:
	explicit Server(Host& host);

	int listen(int port) { return http.listen(port); }
	void run() { http.run(); } // until the process is ended, or another thread calls `stop`
	void stop() { http.stop(); }

	// For tests: how many of the next answers arrive garbled.
	std::atomic<int> garbled = 0;

private:
	engine::HttpServer http;
};
