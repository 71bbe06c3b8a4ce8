#include "engine/storage/Files.h"

#include <cerrno>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <stdexcept>
#include <system_error>
#include <thread>

#include <fcntl.h>
#include <pwd.h>
#include <sys/file.h>
#include <unistd.h>

namespace engine {

namespace {

namespace fs = std::filesystem;

std::string folder;

[[noreturn]] void fail(const std::string& path) {
	throw std::runtime_error(path + " cannot be written: " + std::generic_category().message(errno) + ".");
}

bool writeAll(int file, const std::string& content) {
	for (std::size_t done = 0; done < content.size();) {
		const ssize_t count = write(file, content.data() + done, content.size() - done);
		if (count < 0 && errno != EINTR) return false;
		if (count > 0) done += static_cast<std::size_t>(count);
	}
	return true;
}

// Returns the name that the new file has until it replaces the old one.
std::string writeBeside(const std::string& path, const std::string& content) {
	std::string fresh = path + ".new";
	const int file = open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0666);
	if (file < 0) fail(path);
	const bool isWritten = writeAll(file, content);
	const int error = errno;
	close(file);
	if (!isWritten) {
		unlink(fresh.c_str());
		errno = error;
		fail(path);
	}
	return fresh;
}

// Waits until a file or a folder is safely on disk.
bool sync(const std::string& path) {
	const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
	if (file < 0) return false;
	const bool isDone = fsync(file) == 0;
	const int error = errno;
	close(file);
	errno = error;
	return isDone;
}

fs::path homeFolder() {
	if (const char* const home = std::getenv("HOME"); home && *home) return home;
	const passwd* const user = getpwuid(getuid());
	return user ? user->pw_dir : ".";
}

} // namespace

std::optional<std::string> readFile(const std::string& path) {
	std::ifstream file(path, std::ios::binary);
	std::string content{std::istreambuf_iterator<char>(file), {}};
	if (!file) return std::nullopt;
	return content;
}

void writeFile(const std::string& path, const std::string& content) {
	putInPlace(writeBeside(path, content), path);
}

void writeFileSoon(const std::string& path, const std::string& content) {
	const std::string fresh = writeBeside(path, content);
	if (std::rename(fresh.c_str(), path.c_str()) != 0) fail(path);
}

void putInPlace(const std::string& fresh, const std::string& path) {
	if (!sync(fresh) || std::rename(fresh.c_str(), path.c_str()) != 0) {
		const int reason = errno;
		unlink(fresh.c_str());
		errno = reason;
		fail(path);
	}
	// The new name is on disk once its folder is.
	const std::string parent = fs::path(path).parent_path().string();
	sync(parent.empty() ? "." : parent);
}

const std::string& dataFolder() {
	if (folder.empty()) {
		const char* const data = std::getenv("XDG_DATA_HOME");
		setDataFolder(data && *data ? fs::path(data) / "touchline" : homeFolder() / ".local/share/touchline");
	}
	return folder;
}

void setDataFolder(const std::string& path) {
	std::error_code error;
	fs::create_directories(path, error);
	if (error)
		throw std::runtime_error("The folder for saved games, " + path + ", cannot be made: " + error.message() + ".");
	folder = path;
}

bool claimFolder(const std::string& path, std::chrono::milliseconds patience) {
	using namespace std::chrono_literals;
	const int lock = open((path + "/lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
	if (lock < 0) fail(path);
	const auto end = std::chrono::steady_clock::now() + patience;
	while (flock(lock, LOCK_EX | LOCK_NB) != 0) {
		if (std::chrono::steady_clock::now() > end) {
			close(lock);
			return false;
		}
		std::this_thread::sleep_for(50ms);
	}
	return true; // the lock stays open until the program ends
}

} // namespace engine
