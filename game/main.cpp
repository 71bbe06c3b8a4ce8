#include "engine/audio/Audio.h"
#include "engine/device/Device.h"
#include "game/Session.h"

#include <cstdio>
#include <cstring>
#include <exception>

#include <sys/stat.h>

// The game in its window.
int main(int count, char** words) {
	umask(077); // saved games are for nobody else's eyes
	Session::Options options{.screen = {.window = true, .fitsDesktop = true}};
	for (int i = 1; i < count; ++i) {
		if (std::strcmp(words[i], "--data") != 0 || i + 1 == count) {
			std::fprintf(stderr, "touchline [--data DIR]\n");
			return 2;
		}
		options.dataFolder = words[++i];
	}
	try {
		Session session(options);
		engine::Audio::openDevice();
		session.screen().run();
	} catch (const std::exception& error) {
		std::fprintf(stderr, "Touchline cannot go on: %s\n", error.what());
		engine::Device::showError(error.what());
		return 1;
	}
	return 0;
}
