#include "Recipes.h"

#include "engine/core/Text.h"
#include "engine/storage/Files.h"

#include <cmath>
#include <cstdlib>
#include <functional>
#include <stdexcept>

using engine::split;
using engine::trim;

namespace {

[[noreturn]] void fail(const std::string& message) {
	throw std::runtime_error(message);
}

// Each line that isn't blank or a comment, as name and text; mistakes are reported with its place.
void eachLine(const std::string& file, const std::function<void(const std::string&, const std::string&)>& read) {
	const auto text = engine::readFile(file);
	if (!text) fail("There is no file " + file + ".");
	int number = 0;
	for (const std::string& written : split(*text, "\n")) {
		++number;
		const std::string line = trim(written);
		if (line.empty() || line.starts_with('#')) continue;
		try {
			const std::size_t end = line.find('=');
			if (end == std::string::npos) fail("a line is NAME = …");
			read(trim(line.substr(0, end)), trim(line.substr(end + 1)));
		} catch (const std::exception& error) {
			fail(file + ":" + std::to_string(number) + ": " + error.what());
		}
	}
}

std::vector<std::string> words(const std::string& text) {
	std::vector<std::string> all;
	for (const std::string& word : split(text, " "))
		if (!trim(word).empty()) all.push_back(trim(word));
	return all;
}

float number(const std::string& text) {
	char* end = nullptr;
	const float value = std::strtof(text.c_str(), &end);
	if (text.empty() || *end) fail("\"" + text + "\" is no number");
	return value;
}

// "440", or "440>220" for one that changes.
void range(const std::string& text, float& from, float& to) {
	const std::size_t arrow = text.find('>');
	from = number(text.substr(0, arrow));
	to = arrow == std::string::npos ? from : number(text.substr(arrow + 1));
}

// "triangle 880>440 0.3 at:0.1 volume:0.6"
Voice readVoice(const std::string& text) {
	const std::vector<std::string> written = words(text);
	if (written.size() < 3) fail("a voice is WAVE PITCH LENGTH and more: \"" + text + "\"");
	Voice voice;
	voice.wave = written[0];
	for (const char* known : {"sine", "triangle", "square", "saw", "noise", ""}) {
		if (!*known) fail("there is no wave " + voice.wave);
		if (voice.wave == known) break;
	}
	range(written[1], voice.from, voice.to);
	voice.length = number(written[2]);
	for (std::size_t i = 3; i < written.size(); ++i) {
		const std::size_t colon = written[i].find(':');
		const std::string name = written[i].substr(0, colon);
		const std::string value = colon == std::string::npos ? "" : written[i].substr(colon + 1);
		if (name == "low")
			range(value, voice.low, voice.lowEnd);
		else if (name == "wobble")
			range(value, voice.wobble, voice.depth);
		else if (name == "tremble")
			range(value, voice.tremble, voice.trembleDepth);
		else if (name == "at")
			voice.at = number(value);
		else if (name == "volume")
			voice.volume = number(value);
		else if (name == "attack")
			voice.attack = number(value);
		else if (name == "fade")
			voice.fade = number(value);
		else
			fail("a voice has no " + name);
	}
	return voice;
}

} // namespace

std::map<std::string, Clip> makeEffects(const std::string& file) {
	std::map<std::string, Clip> clips;
	eachLine(file, [&](const std::string& names, const std::string& text) {
		Clip clip;
		for (const std::string& part : split(text, ";")) {
			const std::string written = trim(part);
			if (written.starts_with("echo "))
				clip.echo(number(written.substr(5)));
			else if (written.starts_with("soft "))
				clip.softness = number(written.substr(5));
			else
				clip.add(readVoice(written));
		}
		for (const std::string& name : words(names)) clips[name] = clip;
	});
	return clips;
}
