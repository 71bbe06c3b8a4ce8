#include "tools/drive/Run.h"

#include "engine/core/Clock.h"
#include "engine/core/Random.h"
#include "engine/core/Text.h"
#include "engine/device/Device.h"
#include "engine/http/HttpClient.h"
#include "engine/json/Json.h"
#include "engine/storage/Files.h"

#include <cstdio>
#include <cstdlib>
#include <fcntl.h>
#include <filesystem>
#include <stdexcept>
#include <unistd.h>

using namespace engine;

namespace {

constexpr const char* usage = "drive [--data DIR] [--seed N] [--latency N] [--size WxH] [--window] [FILE]";
const DateTime firstDay(2030, 3, 4, 12); // a Monday; every new data folder begins then

Run* running = nullptr;
const DriveCommand restartCommand("restart", [](Driver&, Words&) -> std::string { running->restart(); });

} // namespace

Run::Run(std::vector<std::string> words) : words(std::move(words)) {
	running = this;
	parse();
	if (chosen.data.empty()) {
		std::string folder = std::filesystem::temp_directory_path() / "touchline-XXXXXX";
		if (!mkdtemp(folder.data())) throw std::runtime_error("No temporary folder can be made.");
		chosen.data = folder;
		ownsData = true;
	}
	std::filesystem::create_directories(chosen.data);
	if (!chosen.script.empty()) {
		// From here on the script is standard input: a restarted process reads on where this one stopped.
		const int file = open(chosen.script.c_str(), O_RDONLY);
		if (file < 0) throw std::runtime_error("There is no file " + chosen.script + ".");
		dup2(file, STDIN_FILENO);
		close(file);
	}
	Clock::stop(firstDay);
	Random::current().seed(chosen.seed);
	HttpClient::instance().setOneAtATime(true);
	HttpClient::instance().setLatency(chosen.latency, chosen.seed);
	load();
}

void Run::parse() {
	for (std::size_t i = 1; i < words.size(); ++i) {
		const std::string& word = words[i];
		const auto value = [&]() -> const std::string& {
			if (i + 1 == words.size()) throw std::runtime_error(word + " needs a value: " + usage);
			return words[++i];
		};
		if (word == "--data")
			chosen.data = value();
		else if (word == "--seed")
			chosen.seed = std::strtoull(value().c_str(), nullptr, 10);
		else if (word == "--latency")
			chosen.latency = std::atoi(value().c_str());
		else if (word == "--window")
			chosen.screen.window = true;
		else if (word == "--size") {
			if (std::sscanf(value().c_str(), "%dx%d", &chosen.screen.width, &chosen.screen.height) != 2 ||
				chosen.screen.width < 64 || chosen.screen.height < 64)
				throw std::runtime_error("A size looks like 1366x768.");
		} else if (word.starts_with("--") || !chosen.script.empty())
			throw std::runtime_error(word + " is unknown: " + usage);
		else
			chosen.script = word;
	}
}

void Run::load() {
	const auto text = readFile(statePath());
	if (!text) return;
	JsonValue state = JsonValue::parse(*text);
	Clock::setLocalTime(DateTime::fromMilliseconds(state["time"].integer()));
	restarted = state["goesOn"].flag();
	if (!restarted) return;
	// Only this process goes on. One that plays the folder after a crash, or a copy of it, mustn't remove it as its own.
	writeFile(statePath(), state.set("goesOn", false).toText());
	chosen.script = state["script"].text();
	for (const auto& [name, value] : state["kept"].members()) kept[name] = value.text();
	line = int(state["line"].integer());
	failed = state["failed"].flag();
	ownsData = state["ownsData"].flag();
	Random::current().seed(chosen.seed + std::uint64_t(line)); // not the draws of the first start again
}

void Run::save(bool goesOn) {
	JsonValue state;
	state.set("time", Clock::localTime().totalMilliseconds());
	state.set("goesOn", goesOn);
	state.set("line", line);
	state.set("failed", failed);
	state.set("ownsData", ownsData);
	state.set("script", chosen.script);
	JsonValue answers = JsonValue::object();
	for (const auto& [name, value] : driver->kept) answers.set(name, value);
	state.set("kept", answers);
	writeFile(statePath(), state.toText());
}

// Reads byte by byte: what a restarted process is to read must not be in this one's buffer.
bool Run::readLine(std::string& text) {
	text.clear();
	char letter;
	while (read(STDIN_FILENO, &letter, 1) == 1) {
		if (letter == '\n') return true;
		text += letter;
	}
	return !text.empty();
}

int Run::play(Driver& played) {
	driver = &played;
	played.kept = kept;
	if (restarted) std::puts("ok"); // the restart's own answer
	std::fflush(stdout);
	for (std::string text; readLine(text);) {
		++line;
		text = trim(text);
		if (text.empty() || text.starts_with('#')) continue;
		const std::string answer = played.run(text);
		std::puts(answer.c_str());
		std::fflush(stdout);
		if (!answer.starts_with("error: ")) continue;
		failed = true;
		if (!chosen.script.empty()) std::fprintf(stderr, "%s:%d: %s\n", chosen.script.c_str(), line, text.c_str());
	}
	if (ownsData)
		std::filesystem::remove_all(chosen.data);
	else
		save(false);
	return failed;
}

void Run::restart() {
	Device::pause();
	driver->step();
	save(true);
	std::fflush(nullptr);
	std::vector<std::string> next{words[0], "--data", chosen.data, "--seed", std::to_string(chosen.seed), "--latency",
		std::to_string(chosen.latency), "--size",
		std::to_string(chosen.screen.width) + "x" + std::to_string(chosen.screen.height)};
	if (chosen.screen.window) next.push_back("--window");
	std::vector<char*> arguments;
	for (std::string& word : next) arguments.push_back(word.data());
	arguments.push_back(nullptr);
	execv("/proc/self/exe", arguments.data());
	throw std::runtime_error("The game could not be started again.");
}
