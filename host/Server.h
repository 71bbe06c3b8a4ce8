#pragma once

#include "engine/http/HttpServer.h"
#include "host/Host.h"

#include <atomic>

// Hands the requests that come in over HTTP to the host, one after the other in the order of their arrival. Whatever the
// host draws is drawn on the thread that runs this.
class Server {
public:
	explicit Server(Host& host);

	int listen(int port) { return http.listen(port); }
	void run() { http.run(); } // until the process is ended, or another thread calls `stop`
	void stop() { http.stop(); }

	// For tests: what the next answers do in place of arriving whole.
	std::atomic<int> garbled = 0;

private:
	engine::HttpServer http;
};
