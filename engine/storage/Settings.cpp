#include "engine/storage/Settings.h"

#include "engine/cipher/Digest.h"
#include "engine/core/Text.h"
#include "engine/storage/Files.h"

#include <cerrno>
#include <cstdlib>
#include <filesystem>
#include <map>
#include <mutex>
#include <optional>
#include <stdexcept>
#include <system_error>

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

namespace engine {

namespace {

namespace fs = std::filesystem;

using Values = std::map<std::string, std::string>;

constexpr const char* HEADING =
	"# The settings of Touchline. The saved games beside this file are bound to its keys: keep it with them,\n"
	"# and show it to nobody.\n";

Values readValues(const std::string& path) {
	Values values;
	for (const std::string& line : split(readFile(path).value_or(""), "\n")) {
		const std::size_t sign = line.find('=');
		if (sign != std::string::npos && !trim(line).starts_with('#'))
			values[trim(line.substr(0, sign))] = trim(line.substr(sign + 1));
	}
	return values;
}

std::string randomLetters(std::size_t length) {
	std::string letters;
	while (letters.size() < length)
		for (const unsigned char byte : randomBytes(length))
			// 234 is nine times 26: higher bytes would make some letters likelier.
			if (byte < 234 && letters.size() < length) letters += static_cast<char>('a' + byte % 26);
	return letters;
}

// Keeps other programs from changing the file while this exists.
class LockedFile {
public:
	explicit LockedFile(const std::string& path) : path(path) {
		std::error_code error;
		fs::create_directories(fs::path(path).parent_path(), error);
		file = open(path.c_str(), O_RDWR | O_CREAT | O_APPEND | O_CLOEXEC, 0600);
		if (file < 0 || flock(file, LOCK_EX) != 0) fail();
	}
	~LockedFile() {
		if (file >= 0) close(file);
	}
	LockedFile(const LockedFile&) = delete;
	LockedFile& operator=(const LockedFile&) = delete;

	void append(const std::string& text) const {
		if (write(file, text.data(), text.size()) != static_cast<ssize_t>(text.size()) || fsync(file) != 0) fail();
	}

private:
	[[noreturn]] void fail() const {
		throw std::runtime_error("The settings cannot be written to " + path + ": " +
			std::generic_category().message(errno) + ". TOUCHLINE_SETTINGS can name another file.");
	}
	const std::string& path;
	int file = -1;
};

const char* namedPath() {
	const char* const named = std::getenv("TOUCHLINE_SETTINGS");
	return named && *named ? named : nullptr;
}

// Older versions kept the settings in the user's configuration folder. They still count for keys missing beside the
// saves.
Values earlierValues() {
	if (namedPath()) return {};
	const char* const configuration = std::getenv("XDG_CONFIG_HOME");
	const char* const home = std::getenv("HOME");
	const fs::path folder =
		configuration && *configuration ? fs::path(configuration) : fs::path(home ? home : ".") / ".config";
	return readValues(folder / "touchline/settings.ini");
}

std::optional<std::string> find(const Values& values, const std::string& key) {
	const auto found = values.find(key);
	return found == values.end() ? std::nullopt : std::optional(found->second);
}

// The settings as read, so that only a missing key goes back to the file.
struct Loaded {
	std::mutex guard;
	std::string path;
	Values values, earlier;

	void load() {
		if (path == Settings::path()) return;
		path = Settings::path();
		values = readValues(path);
		earlier = earlierValues();
	}
};

Loaded& loaded() {
	static Loaded instance;
	return instance;
}

} // namespace

std::string Settings::text(const std::string& key, const std::string& fallback) {
	Loaded& settings = loaded();
	const std::scoped_lock lock(settings.guard);
	settings.load();
	return find(settings.values, key).value_or(find(settings.earlier, key).value_or(fallback));
}

std::string Settings::secret(const std::string& key, std::size_t length) {
	Loaded& settings = loaded();
	const std::scoped_lock lock(settings.guard);
	settings.load();
	if (const auto known = find(settings.values, key)) return *known;

	// Another program may have made it since the file was read.
	const LockedFile file(settings.path);
	settings.values = readValues(settings.path);
	if (const auto known = find(settings.values, key)) return *known;
	const std::string made = find(settings.earlier, key).value_or(randomLetters(length));
	const auto content = readFile(settings.path).value_or("");
	const std::string start = content.empty() ? HEADING : content.ends_with('\n') ? "" : "\n";
	file.append(start + key + " = " + made + "\n");
	return settings.values[key] = made;
}

std::string Settings::path() {
	return namedPath() ? namedPath() : dataFolder() + "/settings.ini";
}

} // namespace engine
