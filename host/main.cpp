// The game host: touchline-host [--data FOLDER] [--port N] [--attached]. FOLDER is the game's own: its subfolder "host"
// holds the players, and beside that are the keys that both share. Prints its port first, then answers until it is
// ended. An attached one takes commands from its standard input and ends with it.

#include "engine/storage/Database.h"
#include "engine/storage/Files.h"
#include "host/Console.h"
#include "host/Server.h"

#include <cstdio>
#include <exception>
#include <filesystem>
#include <optional>
#include <stdexcept>
#include <string>
#include <thread>

#include <sys/stat.h>

int main(int count, char** arguments) try {
	umask(077); // accounts and players are for nobody else's eyes
	int port = 0;
	bool attached = false;
	for (int i = 1; i < count; ++i) {
		const std::string option = arguments[i];
		if (option == "--attached")
			attached = true;
		else if (option == "--data" && i + 1 < count)
			engine::setDataFolder(arguments[++i]);
		else if (option == "--port" && i + 1 < count)
			port = std::stoi(arguments[++i]);
		else {
			std::fprintf(stderr, "touchline-host [--data FOLDER] [--port N] [--attached]\n");
			return 2;
		}
	}
	const std::string folder = engine::dataFolder() + "/host";
	std::filesystem::create_directories(folder);
	// The last game's host may still be waiting for the disk, with nobody left to answer.
	if (!engine::claimFolder(folder, std::chrono::seconds(30)))
		throw std::runtime_error("Another one uses the folder " + folder + ".");
	std::optional<Host> host;
	for (int attempt = 1; !host; ++attempt) {
		try {
			host.emplace(folder);
		} catch (const engine::UnavailableDatabase&) { // a backup may have locked it for some seconds
			if (attempt == 5) throw;
		}
	}
	Server server(*host);
	port = server.listen(port);
	host->port = std::to_string(port);
	std::printf("%d\n", port);
	std::fflush(stdout);
	if (!attached) return server.run(), 0;
	std::thread answering([&] { server.run(); });
	Console(*host, server).run();
	std::fflush(stdout);
	std::_Exit(0); // every answer is complete on disk
} catch (const std::exception& error) {
	std::fprintf(stderr, "%s\n", error.what());
	std::printf("%s\n", error.what()); // in place of the port: the game shows it to the player
	return 1;
}
