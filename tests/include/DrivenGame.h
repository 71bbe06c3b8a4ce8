#pragma once

#include "TemporaryFolder.h"

#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <stdexcept>
#include <string>

#include <fcntl.h>
#include <sys/wait.h>
#include <unistd.h>

// A game in a process of its own, played by the driver's commands (docs/driving.md), for tests that decide as they go.
class DrivenGame {
public:
	DrivenGame() {
		int toGame[2], fromGame[2];
		if (pipe2(toGame, O_CLOEXEC) != 0 || pipe2(fromGame, O_CLOEXEC) != 0)
			throw std::runtime_error("There is no pipe to the driver.");
		const auto program = std::filesystem::read_symlink("/proc/self/exe").parent_path().parent_path() / "drive";
		const std::string log = folder.path("log");
		process = fork();
		if (process == 0) {
			dup2(toGame[0], STDIN_FILENO);
			dup2(fromGame[1], STDOUT_FILENO);
			dup2(open(log.c_str(), O_CREAT | O_WRONLY | O_APPEND, 0600), STDERR_FILENO);
			execl(program.c_str(), "drive", nullptr);
			_exit(127);
		}
		close(toGame[0]);
		close(fromGame[1]);
		commands = fdopen(toGame[1], "w");
		answers = fdopen(fromGame[0], "r");
	}
	~DrivenGame() {
		fclose(commands);
		fclose(answers);
		waitpid(process, nullptr, 0);
	}
	DrivenGame(const DrivenGame&) = delete;
	DrivenGame& operator=(const DrivenGame&) = delete;

	// Carries out a command that has a one-line answer.
	std::string run(const std::string& command) {
		std::fprintf(commands, "%s\n", command.c_str());
		std::fflush(commands);
		std::string answer;
		for (int letter; (letter = std::fgetc(answers)) != '\n'; answer += char(letter))
			if (letter == EOF) throw std::runtime_error("The game has died at: " + command + "\n" + lastWords());
		return answer;
	}
	bool does(const std::string& command) { return run(command) == "ok"; }

private:
	std::string lastWords() const {
		constexpr std::size_t most = 10'000;
		const std::string log = folder.read("log");
		return log.substr(log.size() - std::min(log.size(), most));
	}

	const TemporaryFolder folder; // for its log
	pid_t process = 0;
	FILE* commands = nullptr;
	FILE* answers = nullptr;
};
