#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

// Plays the clips of assets/audio, several at once, and its tracks (.ogg), one at a time and each over and over. Game
// time decides when a clip has ended, so that a game without a sound device runs like one with it. A clip that is missing
// is silence, and so is every clip without a device.
class Audio {
public:
	// One clip that plays or has played; 0 is none.
	using Sound = std::int64_t;
	struct Options {
		bool loop = false;
		float pitch = 1;  // 2 sounds an octave higher and lasts half as long
		float volume = 1; // 0 to 1
	};

	// A clip that is read before it is needed plays at once.
	static void read(const std::string& name);
	// Plays "audio/<name>"; none where there is no such clip.
	static Sound play(const std::string& name, const Options& options);
	static Sound play(const std::string& name, bool loop = false) { return play(name, Options{.loop = loop}); }
	static void stop(Sound sound);
	static void stop(const std::string& name); // all that play this clip
	static void stopAll();

	static bool isPlaying(Sound sound);
	static std::vector<Sound> playing();    // the one that began first comes first
	static std::string nameOf(Sound sound); // empty once it has ended
	static void setPaused(bool paused);

	// Makes clips audible from now on; answers whether there is a sound device.
	static bool openDevice();
	static void loseDevice(); // it was unplugged, or its service has ended
	static void seekDevice(); // after that: looks every few seconds for one, where music and loops begin anew
	static std::vector<std::string> missing(); // the names that had no clip
};

} // namespace engine
