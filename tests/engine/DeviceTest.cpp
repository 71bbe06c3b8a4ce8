#include "engine/device/Device.h"

#include "engine/audio/Audio.h"
#include "engine/core/Clock.h"
#include "engine/core/Log.h"
#include "engine/core/Resources.h"
#include "engine/storage/Files.h"

#include "TemporaryFolder.h"

#include <SDL.h>

#include <gtest/gtest.h>

namespace {

using engine::Audio;
using engine::Clock;
using engine::Device;

// A wave file of that many seconds of silence.
std::string silence(int seconds) {
	const auto number = [](std::uint32_t value) {
		return std::string{char(value), char(value >> 8), char(value >> 16), char(value >> 24)};
	};
	const std::uint32_t size = 8000U * static_cast<std::uint32_t>(seconds);
	return "RIFF" + number(size + 36) + "WAVEfmt " + number(16) + std::string("\1\0\1\0", 4) + number(8000) +
		number(8000) + std::string("\1\0\10\0", 4) + "data" + number(size) + std::string(size, '\x80');
}

struct Sounds : testing::Test {
	TemporaryFolder folder;
	Sounds() {
		folder.write("audio/whistle.wav", silence(2));
		folder.write("audio/broken.wav", "RIFF");
		engine::Resources::addRoot(folder.path());
	}
	~Sounds() override { Audio::stopAll(); }
	static void play(double seconds) { Clock::setGameTime(Clock::gameTime() + seconds); }
};

TEST_F(Sounds, GameTimeDecidesWhenAClipEnds) {
	const auto once = Audio::play("whistle");
	const auto high = Audio::play("whistle", {.pitch = 2});
	const auto loop = Audio::play("whistle", true);
	EXPECT_EQ(Audio::playing().size(), 3U);
	play(1.1);
	EXPECT_EQ(Audio::playing(), (std::vector{once, loop}));
	play(1);
	EXPECT_FALSE(Audio::isPlaying(once));
	EXPECT_EQ(Audio::nameOf(loop), "whistle");
	Audio::play("whistle");
	Audio::stop("whistle");
	EXPECT_TRUE(Audio::playing().empty());
	EXPECT_NE(high, once);
}

TEST_F(Sounds, GoOnWhenTheDeviceIsLostAndFoundAgain) {
	SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
	const auto loop = Audio::play("whistle", true);
	EXPECT_TRUE(Audio::openDevice());
	Audio::loseDevice();
	Audio::seekDevice();
	EXPECT_EQ(Audio::playing(), std::vector{loop});
}

TEST_F(Sounds, AMissingOrBrokenClipIsSilenceWithOneLine) {
	const engine::LogCapture log;
	for (int i = 0; i < 3; ++i) {
		EXPECT_EQ(Audio::play("no such clip"), 0);
		EXPECT_EQ(Audio::play("broken"), 0);
	}
	EXPECT_EQ(log.lines().size(), 2U);
	EXPECT_EQ(Audio::missing(), (std::vector<std::string>{"broken", "no such clip"}));
}

TEST(Devices, OnlyWebAddressesAreOpened) {
	const engine::LogCapture log;
	EXPECT_TRUE(Device::openAddress("https://example.org/news?token=secret"));
	for (const char* address : {"file:///etc/passwd", "/bin/sh", "javascript:alert(1)", "--help", ""})
		EXPECT_FALSE(Device::openAddress(address)) << address;
	EXPECT_EQ(Device::lastOpenedAddress(), "https://example.org/news?token=secret");
	EXPECT_FALSE(log.contains("secret"));
}

TEST(Devices, GoingToTheBackgroundAndBackIsToldOnceEach) {
	struct Listener : engine::Object {
		std::string heard;
		void paused() { heard += "pause "; }
		void resumed() { heard += "resume "; }
	} listener;
	Device::onPause.add({&listener, &Listener::paused});
	Device::onResume.add({&listener, &Listener::resumed});
	Device::resume();
	Device::pause();
	Device::pause();
	Device::resume();
	EXPECT_EQ(listener.heard, "pause resume ");
	Device::onPause.clear();
	Device::onResume.clear();
}

TEST(Devices, TheIdentityStaysWithTheDataFolder) {
	const std::string before = engine::dataFolder();
	const TemporaryFolder one, other;
	engine::setDataFolder(one.path());
	const std::string id = Device::id();
	engine::setDataFolder(other.path());
	EXPECT_NE(Device::id(), id);
	engine::setDataFolder(one.path());
	EXPECT_EQ(Device::id(), id);
	engine::setDataFolder(before);
}

} // namespace
