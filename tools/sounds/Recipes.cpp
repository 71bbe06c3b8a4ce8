#include "Recipes.h"

#include "engine/core/Text.h"
#include "engine/storage/Files.h"

#include <cmath>
#include <cstdlib>
#include <functional>
#include <optional>
#include <stdexcept>

using engine::split;
using engine::trim;

namespace {

[[noreturn]] void fail(const std::string& message) {
	throw std::runtime_error(message);
}

// Each line that says something, as name and text; mistakes get its place.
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

// Semitones above the C of octave 0: "A", "F#m", "Bb".
struct Chord {
	int root;
	bool minor;

	explicit Chord(const std::string& name) : root(0), minor(name.ends_with('m')) {
		constexpr const char* letters = "C D EF G A B";
		const std::size_t place = std::string(letters).find(name[0]);
		if (place == std::string::npos || name[0] == ' ') fail("there is no chord " + name);
		root =
			int(place) + (name.find('#') != std::string::npos ? 1 : 0) - (name.find('b') != std::string::npos ? 1 : 0);
	}
	// The n-th tone from below, counted from 1.
	float pitch(int tone, int octave) const {
		const int steps[] = {0, minor ? 3 : 4, 7};
		const int note = root + steps[(tone - 1) % 3] + 12 * (octave + (tone - 1) / 3);
		return 16.35f * std::exp2(float(note) / 12);
	}
};

// A track: a tempo, a chord for each bar, and voices that play a pattern over them.
class Track {
public:
	Track(float beats, const std::vector<std::string>& names) : step(30 / beats) {
		for (const std::string& name : names) chords.emplace_back(name);
		clip.emplace(float(chords.size() * stepsOfBar) * step, true);
	}

	// "OCTAVE PATTERN : VOICE": eight steps a bar, or sixteen for two; a number is a tone of the chord, x the voice's own
	// pitch, + the whole chord.
	void play(const std::string& text) {
		const std::size_t colon = text.find(" : ");
		if (colon == std::string::npos) fail("a part is OCTAVE PATTERN : VOICE");
		const std::vector<std::string> written = words(text.substr(0, colon));
		if (written.size() != 2) fail("a part is OCTAVE PATTERN : VOICE");
		const int octave = int(number(written[0]));
		const std::string& pattern = written[1];
		Voice voice = readVoice(text.substr(colon + 3));
		for (std::size_t i = 0; i < chords.size() * stepsOfBar; ++i) {
			const char mark = pattern[i % pattern.size()];
			const Chord& chord = chords[i / stepsOfBar];
			voice.at = float(i) * step;
			if (mark == 'x') clip->add(voice);
			for (int tone = 1; tone <= 9; ++tone)
				if (mark == '0' + tone || (mark == '+' && tone <= 3)) {
					Voice note = voice;
					note.from = note.to = chord.pitch(tone, octave);
					clip->add(note);
				}
		}
	}
	Clip& sound() { return *clip; }

private:
	static constexpr std::size_t stepsOfBar = 8;
	float step; // seconds
	std::vector<Chord> chords;
	std::optional<Clip> clip;
};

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

std::map<std::string, Clip> makeMusic(const std::string& file) {
	std::map<std::string, Clip> clips;
	std::map<std::string, Track> tracks;
	eachLine(file, [&](const std::string& name, const std::string& text) {
		const auto track = tracks.find(name);
		if (track != tracks.end()) return track->second.play(text);
		const std::vector<std::string> written = words(text);
		if (written.size() < 2) fail("a track begins with its beats a minute and its chords");
		tracks.emplace(name, Track(number(written[0]), {written.begin() + 1, written.end()}));
	});
	for (auto& [name, track] : tracks) clips[name] = track.sound();
	return clips;
}
