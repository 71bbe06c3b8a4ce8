#include "engine/drive/Driver.h"

#include "engine/core/Clock.h"
#include "engine/core/Stage.h"
#include "engine/core/Text.h"
#include "engine/drive/Finder.h"
#include "engine/graphics/Screen.h"
#include "engine/http/HttpClient.h"
#include "engine/input/Touch.h"

#include <cctype>
#include <charconv>
#include <cmath>

namespace engine {

namespace {

constexpr int finger = 0;

std::map<std::string, DriveCommand::Run>& commands() {
	static std::map<std::string, DriveCommand::Run> all;
	return all;
}

bool isBlank(char c) {
	return std::isspace(static_cast<unsigned char>(c));
}

// Replaces each $NAME with what was kept under that name.
std::string filledIn(const std::string& line, const std::map<std::string, std::string>& kept) {
	std::string filled;
	for (std::size_t i = 0; i < line.size(); ++i) {
		std::size_t end = i + 1;
		while (end < line.size() && (std::isalnum(static_cast<unsigned char>(line[end])) || line[end] == '_')) ++end;
		const auto value = line[i] == '$' ? kept.find(line.substr(i + 1, end - i - 1)) : kept.end();
		if (value == kept.end()) {
			filled += line[i];
			continue;
		}
		filled += value->second;
		i = end - 1;
	}
	return filled;
}

bool holds(Driver& driver, const std::string& what, bool isText) {
	if (isText) return !findText(what).empty();
	if (what.starts_with('#')) return !findShown(what.substr(1)).empty();
	return driver.screen() == what;
}

const DriveCommand step("step", [](Driver& driver, Words& words) {
	driver.step(words.empty() ? 1 : int(words.nextNumber("a number of frames")));
	return "ok";
});

const DriveCommand until("until", [](Driver& driver, Words& words) {
	const bool isText = words.nextIsQuoted();
	const std::string what = words.next("a view, #NAME or \"TEXT\"");
	const double patience = words.empty() ? 30 : words.nextNumber("a number of seconds");
	const double end = Clock::gameTime() + patience;
	while (!holds(driver, what, isText)) {
		if (Clock::gameTime() >= end)
			throw DriveError(what + " did not come within " + std::to_string(int(patience)) + " seconds; on show is " +
				driver.screen());
		driver.step();
	}
	return "ok";
});

const DriveCommand expect("expect", [](Driver& driver, Words& words) {
	const std::string expected = words.next("the text to expect");
	const std::string answer = driver.run(words.rest());
	if (answer != expected) throw DriveError("expected \"" + expected + "\", got \"" + answer + "\"");
	return "ok";
});

const DriveCommand keep("keep", [](Driver& driver, Words& words) {
	const std::string name = words.next("a name to keep the answer under");
	const std::string answer = driver.run(words.rest());
	if (!answer.starts_with("error: ")) driver.kept[name] = answer;
	return answer;
});

const DriveCommand clock("clock", [](Driver&, Words& words) {
	const double seconds = words.nextNumber("+SECONDS");
	if (!(seconds >= 0)) throw DriveError("the clocks only go forward");
	Clock::advance(seconds);
	return "ok";
});

} // namespace

bool Words::empty() const {
	std::size_t next = place;
	while (next < text.size() && isBlank(text[next])) ++next;
	return next == text.size();
}

bool Words::nextIsQuoted() const {
	const std::size_t next = text.find_first_not_of(" \t", place);
	return next != std::string::npos && text[next] == '"';
}

std::string Words::next(const char* what) {
	if (empty()) throw DriveError(std::string("it needs ") + what);
	while (isBlank(text[place])) ++place;
	if (text[place] == '"') {
		const std::size_t end = text.find('"', place + 1);
		if (end == std::string::npos) throw DriveError("a quote is not closed");
		const std::string word = text.substr(place + 1, end - place - 1);
		place = end + 1;
		return word;
	}
	const std::size_t start = place;
	while (place < text.size() && !isBlank(text[place])) ++place;
	return text.substr(start, place - start);
}

double Words::nextNumber(const char* what) {
	std::string word = next(what);
	if (word.starts_with('+')) word.erase(0, 1);
	double number = 0;
	const auto [end, error] = std::from_chars(word.data(), word.data() + word.size(), number);
	if (error != std::errc() || end != word.data() + word.size() || !std::isfinite(number))
		throw DriveError("\"" + word + "\" is no number: it needs " + what);
	return number;
}

std::string Words::rest() {
	const std::string left = trim(text.substr(place));
	place = text.size();
	return left;
}

DriveCommand::DriveCommand(const char* name, Run run) {
	if (!commands().emplace(name, std::move(run)).second)
		throw std::logic_error("Two commands of the driver are called " + std::string(name) + ".");
}

std::string Driver::run(const std::string& line) {
	const std::string whole = trim(filledIn(line, kept));
	const std::size_t end = std::min(whole.find_first_of(" \t"), whole.size());
	const std::string name = whole.substr(0, end);
	try {
		const auto command = commands().find(name);
		if (command == commands().end()) {
			std::string known;
			for (const auto& [each, run] : commands()) known += " " + each;
			throw DriveError("there is no command \"" + name + "\"; known are" + known);
		}
		Words words(whole.substr(end));
		const std::string answer = command->second(*this, words);
		if (!words.empty()) throw DriveError("\"" + words.rest() + "\" is more than " + name + " takes");
		return answer;
	} catch (const std::exception& error) {
		return std::string("error: ") + error.what();
	}
}

void Driver::step(int frames) {
	for (int i = 0; i < frames; ++i) {
		HttpClient::instance().waitForAnswers();
		Stage::current().frame();
		if (!Screen::exists()) continue;
		Screen::current().pollEvents();
		Screen::current().draw(); // if there is a window
	}
}

std::string Driver::screen() {
	const std::string views = run("view");
	return views.substr(0, views.find('\n'));
}

void Driver::tap(Vec2 place, int frames) {
	Touch::current().down(finger, place);
	step(frames);
	Touch::current().up(finger, place);
	step();
}

void Driver::drag(Vec2 from, Vec2 to) {
	constexpr int frames = 10;
	Touch::current().down(finger, from);
	step();
	for (int i = 1; i <= frames; ++i) {
		Touch::current().move(finger, from + (to - from) * (float(i) / frames));
		step();
	}
	Touch::current().up(finger, to);
	step();
}

} // namespace engine
