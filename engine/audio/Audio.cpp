#include "engine/audio/Audio.h"

#include "engine/core/Clock.h"
#include "engine/core/Log.h"
#include "engine/core/Resources.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <algorithm>
#include <cmath>
#include <limits>
#include <map>
#include <memory>
#include <set>
#include <utility>

namespace engine {

namespace {

constexpr int FREQUENCY = 44100;
constexpr int BYTES_A_FRAME = 4; // two channels of 16 bits
constexpr int CHANNELS = 32;

using Chunk = std::shared_ptr<Mix_Chunk>;
using Music = std::shared_ptr<Mix_Music>; // falls silent once nobody holds it

struct Playing {
	Audio::Sound sound;
	std::string name;
	Audio::Options options;
	double end = std::numeric_limits<double>::infinity(); // in game time
	int channel = -1;                                     // of the mixer; -1 while it isn't heard
	Chunk chunk;
	Music music; // for a track, instead of a chunk
};

// The library's mixer, on the sound device or on a silent stand-in; clips are read the same way on both.
class Mixer {
public:
	// Restarts the music and loops that are playing.
	bool open(bool audible) {
		close();
		if (audible)
			SDL_ResetHint(SDL_HINT_AUDIODRIVER);
		else
			SDL_SetHintWithPriority(SDL_HINT_AUDIODRIVER, "dummy", SDL_HINT_OVERRIDE);
		// A fixed format, whatever the device has: a clip's size in bytes tells how long it plays.
		if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0 ||
			Mix_OpenAudioDevice(FREQUENCY, AUDIO_S16SYS, 2, 1024, nullptr, 0) != 0) {
			logOnce(std::string("There is no sound device: ") + SDL_GetError());
			SDL_QuitSubSystem(SDL_INIT_AUDIO); // lets the next try use another driver
			return false;
		}
		isOpen = true;
		isAudible = audible;
		Mix_AllocateChannels(CHANNELS);
		for (Playing& one : playing)
			if (std::isinf(one.end)) start(one);
		return true;
	}

	void close() {
		for (Playing& one : playing) {
			one.channel = -1;
			one.chunk.reset();
			one.music.reset();
		}
		chunks.clear();
		isAudible = false;
		if (!std::exchange(isOpen, false) || !SDL_WasInit(SDL_INIT_AUDIO)) return;
		Mix_CloseAudio();
		SDL_QuitSubSystem(SDL_INIT_AUDIO);
	}

	Chunk load(const std::string& name, float pitch) {
		if (!isOpen && !open(false)) return nullptr;
		const auto key = std::make_pair(name, pitch);
		if (const auto known = chunks.find(key); known != chunks.end()) return known->second;
		Chunk chunk = pitch == 1 ? read(name) : tuned(load(name, 1), pitch);
		chunks[key] = chunk;
		return chunk;
	}

	// False if there is no such clip.
	bool start(Playing& one) {
		if (const std::string file = Resources::find("audio/" + one.name); file.ends_with(".ogg")) {
			if (isAudible) one.music = startTrack(file, one.options.volume);
			return true;
		}
		one.chunk = load(one.name, one.options.pitch);
		if (!one.chunk) return false;
		const double length = static_cast<double>(one.chunk->alen) / (FREQUENCY * BYTES_A_FRAME);
		if (!one.options.loop) one.end = Clock::gameTime() + length;
		if (isAudible) one.channel = Mix_PlayChannel(-1, one.chunk.get(), one.options.loop ? -1 : 0);
		if (one.channel >= 0) Mix_Volume(one.channel, volumeOf(one.options.volume));
		return true;
	}

	void seek() {
		constexpr double pause = 5; // seconds between tries
		if (!isLost || Clock::realTime() < nextTry) return;
		nextTry = Clock::realTime() + pause;
		isLost = !open(true);
	}

	// Drops what has ended by game time.
	void update() {
		std::erase_if(playing, [](const Playing& one) { return one.end <= Clock::gameTime(); });
	}

	template <class Condition>
	void stop(Condition&& condition) {
		update();
		std::erase_if(playing, [&](const Playing& one) {
			if (!condition(one)) return false;
			// The mixer may have finished it already and be playing another clip there.
			if (one.channel >= 0 && Mix_GetChunk(one.channel) == one.chunk.get()) Mix_HaltChannel(one.channel);
			return true;
		});
	}

	std::vector<Playing> playing;
	std::set<std::string> missing;
	Audio::Sound last = 0;
	bool isLost = false; // the device

private:
	// Tracks are streamed, one at a time, and loop.
	static Music startTrack(const std::string& file, float volume) {
		Music music(Mix_LoadMUS(file.c_str()), [](Mix_Music* track) { Mix_FreeMusic(track); });
		if (!music || Mix_PlayMusic(music.get(), -1) != 0) logOnce(std::string("No music: ") + Mix_GetError());
		Mix_VolumeMusic(volumeOf(volume));
		return music;
	}

	static int volumeOf(float share) { return static_cast<int>(std::clamp(share, 0.F, 1.F) * MIX_MAX_VOLUME); }

	Chunk read(const std::string& name) {
		const std::string file = Resources::find("audio/" + name);
		Chunk chunk(file.empty() ? nullptr : Mix_LoadWAV(file.c_str()), Mix_FreeChunk);
		if (!chunk && missing.insert(name).second)
			logWarning("No sound \"" + name + "\": " + (file.empty() ? "there is no such clip." : Mix_GetError()));
		return chunk;
	}

	// The clip played faster or slower.
	static Chunk tuned(const Chunk& chunk, float pitch) {
		const int rate = static_cast<int>(std::lround(FREQUENCY * std::clamp(pitch, 0.1F, 10.F)));
		const std::unique_ptr<SDL_AudioStream, decltype(&SDL_FreeAudioStream)> stream(
			SDL_NewAudioStream(AUDIO_S16SYS, 2, rate, AUDIO_S16SYS, 2, FREQUENCY), SDL_FreeAudioStream);
		if (!chunk || !stream || SDL_AudioStreamPut(stream.get(), chunk->abuf, static_cast<int>(chunk->alen)) != 0 ||
			SDL_AudioStreamFlush(stream.get()) != 0)
			return chunk;
		const int size = SDL_AudioStreamAvailable(stream.get());
		auto* const bytes = static_cast<Uint8*>(SDL_malloc(static_cast<std::size_t>(std::max(size, 1))));
		SDL_AudioStreamGet(stream.get(), bytes, size);
		Mix_Chunk* const result = Mix_QuickLoad_RAW(bytes, static_cast<Uint32>(size));
		result->allocated = 1; // the chunk frees its bytes
		return {result, Mix_FreeChunk};
	}

	std::map<std::pair<std::string, float>, Chunk> chunks;
	bool isOpen = false;
	bool isAudible = false;
	double nextTry = 0; // in real time
};

Mixer& mixer() {
	static Mixer& instance = *new Mixer; // never closed: a sound server that hangs would keep the program from ending
	return instance;
}

} // namespace

void Audio::read(const std::string& name) {
	mixer().load(name, 1);
}

Audio::Sound Audio::play(const std::string& name, const Options& options) {
	Mixer& all = mixer();
	all.update();
	Playing one{.sound = all.last + 1, .name = name, .options = options};
	if (!all.start(one)) return 0;
	all.playing.push_back(std::move(one));
	return ++all.last;
}

void Audio::stop(Sound sound) {
	mixer().stop([&](const Playing& one) { return one.sound == sound; });
}

void Audio::stop(const std::string& name) {
	mixer().stop([&](const Playing& one) { return one.name == name; });
}

void Audio::stopAll() {
	mixer().stop([](const Playing&) { return true; });
}

bool Audio::isPlaying(Sound sound) {
	return !nameOf(sound).empty();
}

std::vector<Audio::Sound> Audio::playing() {
	mixer().update();
	std::vector<Sound> sounds;
	for (const Playing& one : mixer().playing) sounds.push_back(one.sound);
	return sounds;
}

std::string Audio::nameOf(Sound sound) {
	mixer().update();
	const auto found = std::ranges::find(mixer().playing, sound, &Playing::sound);
	return found == mixer().playing.end() ? std::string() : found->name;
}

void Audio::setPaused(bool paused) {
	paused ? Mix_Pause(-1) : Mix_Resume(-1);
	paused ? Mix_PauseMusic() : Mix_ResumeMusic();
}

bool Audio::openDevice() {
	return mixer().open(true);
}

void Audio::loseDevice() {
	mixer().isLost = true;
}

void Audio::seekDevice() {
	mixer().seek();
}

std::vector<std::string> Audio::missing() {
	return {mixer().missing.begin(), mixer().missing.end()};
}

} // namespace engine
