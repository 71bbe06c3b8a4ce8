// The game host: touchline-host [--data FOLDER] [--port N] [--attached]. Prints its port first, then answers until it is
// ended. An attached one takes commands from its standard input and ends with it.

#include "engine/storage/Files.h"
#include "host/Console.h"
#include "host/Server.h"

#include <cstdio>
#include <exception>
#include <fcntl.h>
#include <filesystem>
#include <stdexcept>
#include <string>
#include <sys/file.h>
#include <thread>

namespace {

// Two hosts never share a folder: this one begins when another that still ends there is gone.
void waitForOther(const std::string& folder) {
	std::filesystem::create_directories(folder);
	const int file = open((folder + "/lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
	if (file < 0 || flock(file, LOCK_EX) != 0) throw std::runtime_error("The folder " + folder + " can't be used.");
}

} // namespace

int main(int count, char** arguments) try {
	std::string folder;
	int port = 0;
	bool attached = false;
	for (int i = 1; i < count; ++i) {
		const std::string option = arguments[i];
		if (option == "--attached")
			attached = true;
		else if (option == "--data" && i + 1 < count)
			folder = arguments[++i];
		else if (option == "--port" && i + 1 < count)
			port = std::stoi(arguments[++i]);
		else {
			std::fprintf(stderr, "touchline-host [--data FOLDER] [--port N] [--attached]\n");
			return 2;
		}
	}
	if (folder.empty()) folder = engine::dataFolder() + "/host";

	waitForOther(folder);
	Host host(folder);
	Server server(host);
	port = server.listen(port);
	host.port = std::to_string(port);
	std::printf("%d\n", port);
	std::fflush(stdout);
	if (!attached) return server.run(), 0;
	std::thread answering([&] { server.run(); });
	Console(host, server).run();
	std::fflush(stdout);
	std::_Exit(0); // every answer is complete on disk
} catch (const std::exception& error) {
	std::fprintf(stderr, "%s\n", error.what());
	std::printf("%s\n", error.what()); // in place of the port: the game tells the player
	return 1;
}
