#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

// Plays the clips in assets/audio, several at once, and its tracks (.ogg), one at a time and looped. Game time decides
// when a clip has ended, so the game runs the same without a sound device. A missing clip is silent, and so is
// everything without a device.
class Audio {
public:
	// A clip that is or was playing; 0 is none.
	using Sound = std::int64_t;
	struct Options {
		bool loop = false;
		float pitch = 1;  // 2 sounds an octave higher and lasts half as long
		float volume = 1; // 0 to 1
	};

	// Loads a clip ahead of time, so that it plays without delay.
	static void read(const std::string& name);
	// Plays "audio/<name>"; returns 0 if there is no such clip.
	static Sound play(const std::string& name, const Options& options);
	static Sound play(const std::string& name, bool loop = false) { return play(name, Options{.loop = loop}); }
	static void stop(Sound sound);
	static void stop(const std::string& name); // every sound that plays this clip
	static void stopAll();

	static bool isPlaying(Sound sound);
	static std::vector<Sound> playing();    // oldest first
	static std::string nameOf(Sound sound); // empty once it has ended
	static void setPaused(bool paused);

	// Makes clips audible from now on; returns whether there is a sound device.
	static bool openDevice();
	static void loseDevice(); // it was unplugged, or the sound service ended
	static void seekDevice(); // then looks for one every few seconds, and restarts music and loops on it
	static std::vector<std::string> missing(); // names that were asked for and have no clip
};

} // namespace engine
