#include "Fingers.h"
#include "Shell.h"

#include "engine/audio/Audio.h"
#include "game/app/services/MusicManager.h"

using engine::Audio;

namespace {

class ClickSound : public ShellTest {
protected:
	// The sounds that a tap on such a button plays.
	std::vector<std::string> heard(const std::string& button) {
		Layout::add("Prefabs/tapped", button);
		Node& node = Layout::create("Prefabs/tapped", &main.currentView()->node());
		frames(10); // no double tap
		fingers::tap({0, 0});
		std::vector<std::string> names;
		for (const Audio::Sound sound : Audio::playing()) names.push_back(Audio::nameOf(sound));
		Audio::stopAll();
		node.destroy();
		return names;
	}
};

TEST_F(ClickSound, ComesWithEveryButtonExceptInAMatch) {
	using Names = std::vector<std::string>;
	Audio::stopAll();
	EXPECT_EQ(heard("<button size='100 100'/>"), Names{"sound_anjian"});
	EXPECT_EQ(heard("<button size='100 100' sound='sound_hecheng'/>"), Names{"sound_hecheng"});
	EXPECT_EQ(heard("<button size='100 100' usable='false'/>"), Names());
	Layout::add("Prefabs/mainView/qiuchangView", "<view class='BaseView'/>");
	main.gotoView("qiuchangView");
	EXPECT_EQ(heard("<button size='100 100'/>"), Names());
}

class Music : public ShellTest {};

TEST_F(Music, EndsAsSoonAsItIsSwitchedOff) {
	Audio::stopAll();
	MusicManager& music = MusicManager::Instance();
	music.switchBGMOption(true);
	EXPECT_EQ(Audio::playing().size(), 1u);
	music.switchBGMOption(false);
	EXPECT_TRUE(Audio::playing().empty());
}

} // namespace
