#include "Fingers.h"
#include "Shell.h"
#include "engine/audio/Audio.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/player/User.h"
#include "game/data/player/UserDao.h"
#include "game/opening/DianfengzhizhanView.h"
#include "game/opening/ManhuaView.h"

#include <algorithm>

namespace {

class Comic : public ShellTest {
protected:
	Comic() {
		User user;
		user.id = 1;
		DaoManager::userDao->insert(user);
	}

	// Reads on from one step's page until the comic has reached the other step.
	void read(bool first, int from, int to) {
		SceneParameters::is_PIANTOU_1 = first;
		SceneParameters::PIANTOU_STEP = from;
		main.gotoView(VHConstanString::VIEW_PIANTOU);
		engine::Touch::current() = {}; // what was pressed before was for another comic
		frames(2);
		while (manhua()->stepIndex < to) {
			if (manhua()->stepIndex % 20 == 0) tap("next");
			frames(1);
		}
	}
	ManhuaView* manhua() const { return main.currentView()->node().getBelow<ManhuaView>(); }
	std::vector<DianfengzhizhanView*> matches() const {
		return main.currentView()->node().getAllBelow<DianfengzhizhanView>();
	}
	void tap(const char* name) const { fingers::tap(manhua()->node().findBelow(name)->worldPosition()); }
	bool isSeen() const { return DaoManager::userDao->currentUser()->piantou; }
};

TEST_F(Comic, APageIsTurnedOnlyWhenItHasEnded) {
	read(true, 0, 10);
	const ManhuaView* page = manhua();
	fingers::tap({0, 0});
	press(engine::Key::Escape);
	EXPECT_EQ(manhua(), page);
	EXPECT_EQ(page->stepIndex, 10);

	read(true, 0, 20);
	fingers::tap({0, 0}); // anywhere
	frames(2);
	EXPECT_EQ(manhua()->stepIndex, 30);
	EXPECT_EQ(manhua()->currentManhua->skeletonAnimation->playing(), "manhua_2_1_1");
}

TEST_F(Comic, SkippedAnywhereItLeadsToOneMatch) {
	for (const auto& [from, step] : {std::pair(0, 10), {60, 70}, {60, 80}, {60, 90}}) {
		read(true, from, step);
		tap("skip");
		frames(1);
		ASSERT_EQ(matches().size(), 1) << step;
		EXPECT_GT(matches().front()->qiuchang->stepIndex, 0) << step;
		EXPECT_FALSE(manhua()) << step;
		EXPECT_FALSE(isSeen()) << step;
	}
}

TEST_F(Comic, ItsLastPageIsHeardUntilTheMatchBegins) {
	const auto isHeard = [] {
		const auto sounds = engine::Audio::playing();
		return std::ranges::count(sounds, "sound_crowd", engine::Audio::nameOf) > 0;
	};
	read(true, 60, 90);
	EXPECT_TRUE(isHeard());
	while (manhua()) frames(1);
	EXPECT_FALSE(isHeard());
}

TEST_F(Comic, TheSecondOneLeadsHome) {
	for (const char* way : {"next", "skip"}) {
		read(false, 80, 100);
		tap(way);
		EXPECT_EQ(shown(), std::vector<std::string>{"welcome"}) << way;
		EXPECT_TRUE(isSeen()) << way;
	}
}

} // namespace
