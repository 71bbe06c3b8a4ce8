#pragma once

#include "host/Host.h"

#include <atomic>
#include <memory>
#include <string>

// Hands the requests that come in over HTTP to the host, one after the other in the order of their arrival.
class Server {
public:
	explicit Server(Host& host);
	~Server();

	// Takes that port on loopback, or a free one for 0. Answers the one taken; throws where it isn't free.
	int listen(int port);
	void run(); // until the process is ended, or another thread calls `stop`
	void stop();

	// For tests: what the next answers do in place of arriving whole.
	std::atomic<int> garbled = 0;

private:
	struct Connection;
	std::unique_ptr<Connection> connection;
};
