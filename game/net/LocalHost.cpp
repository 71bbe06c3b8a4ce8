#include "game/net/LocalHost.h"

#include "game/net/Net.h"

#include "engine/core/Clock.h"
#include "engine/core/Log.h"

#include <csignal>
#include <fcntl.h>
#include <filesystem>
#include <stdexcept>
#include <sys/wait.h>
#include <unistd.h>

namespace {

LocalHost* present = nullptr;

constexpr const char* program = "touchline-host";

} // namespace

LocalHost::LocalHost(std::string folder) : dataFolder(std::move(folder)) {
	std::signal(SIGPIPE, SIG_IGN);
	std::signal(SIGCHLD, SIG_DFL); // ignored, the host's death would go unseen, and its number to another program
	begin();
	present = this;
}

LocalHost::~LocalHost() {
	if (process) kill(); // without waiting for it to end: the next one waits for the folder
	present = nullptr;
}

LocalHost* LocalHost::running() {
	return present;
}

void LocalHost::begin() {
	if (process) return;
	const std::filesystem::path file = std::filesystem::read_symlink("/proc/self/exe").parent_path() / program;
	// Both pipes close with this process, however it ends, and the host ends with them.
	int toHost[2], fromHost[2];
	if (pipe2(toHost, O_CLOEXEC) != 0 || pipe2(fromHost, O_CLOEXEC) != 0)
		throw std::runtime_error("The game host can't be started.");
	const pid_t started = fork();
	if (started == 0) {
		dup2(toHost[0], STDIN_FILENO);
		dup2(fromHost[1], STDOUT_FILENO);
		execl(file.c_str(), program, "--data", dataFolder.c_str(), "--port", port.c_str(), "--attached", nullptr);
		_exit(127);
	}
	close(toHost[0]);
	close(fromHost[1]);
	if (started < 0) { // kept as a process, -1 would be everything that the user runs
		close(toHost[1]);
		close(fromHost[0]);
		throw std::runtime_error("The game host can't be started.");
	}
	process = started;
	input = toHost[1];
	output = fromHost[0];
	const std::string answer = readLine();
	if (answer.empty() || answer.find_first_not_of("0123456789") != std::string::npos) {
		end();
		throw std::runtime_error("The game host " + file.string() + " doesn't start. " + answer);
	}
	port = answer;
	useIt();
}

void LocalHost::kill() {
	close(input);
	close(output);
	::kill(process, SIGKILL); // nothing that it has answered is lost
}

void LocalHost::end() {
	if (!process) return;
	kill();
	waitpid(process, nullptr, 0);
	process = 0;
}

void LocalHost::revive() {
	constexpr double pause = 5; // seconds between tries
	if (process && waitpid(process, nullptr, WNOHANG) == process) {
		engine::logError("The game host has died. A new one takes its place.");
		process = 0;
		close(input);
		close(output);
		nextTry = 0;
	}
	if (!nextTry || engine::Clock::realTime() < *nextTry) return;
	nextTry = engine::Clock::realTime() + pause; // what has ended it, a lack of memory say, may last for a while
	begin();
	nextTry.reset();
}

void LocalHost::useIt() const {
	Net& net = Net::Instance();
	net.serverProtocol = "http";
	net.baseHost = net.serverHost = net.casBaseHost = net.masterBaseHost = "127.0.0.1";
	net.serverPort = net.casPort = net.casHttpPort = net.masterPort = port;
}

std::string LocalHost::tell(const std::string& command) {
	if (!process) return "error: the host is down";
	const std::string line = command + "\n";
	if (write(input, line.data(), line.size()) != ssize_t(line.size())) return "error: the host doesn't listen";
	return readLine();
}

std::string LocalHost::readLine() {
	std::string line;
	for (char letter; read(output, &letter, 1) == 1 && letter != '\n';) line += letter;
	return line;
}
