#include "game/tutorial/scripts/MatchTutorial.h"

#include "engine/core/Stage.h"
#include "engine/device/Device.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"

void MatchTutorial::onStart() {
	if (keyHint) keyHint->setActive(engine::Device::hasKeyboard());
	start("play", play());
}

Routine MatchTutorial::play() {
	const Node* pitch = engine::Stage::current().findByTag("tutorial_20_1");
	if (!pitch) co_return _stopTutorial();

	qiuchang = pitch->get<zuqiu::Qiuchang>();
	qiuchang->stop.hold();
	for (int text = 1; text <= texts; ++text) {
		show(text);
		co_await nextFrame();
		for (tapped = false; !tapped; co_await nextFrame())
			if (!qiuchang) co_return _stopTutorial();
	}
	letPlay();
	_endTutorial(true);
}

void MatchTutorial::onUpdate() {
	const BaseView* screen = MainController::instance().currentView();
	if (!screen || screen->viewName != VHConstanString::VIEW_QIUCHANG) return _stopHandler(true); // the match is over
	if (engine::Keys::current().wentDown(engine::Key::Space)) clickNext();
}

void MatchTutorial::show(int text) {
	engine::Touch::current().expectHurry(); // the player may still be sprinting or shooting
	const std::string key = "tutorial_" + std::to_string(userTutorial.tutorialType) + "_" + std::to_string(text);
	tipLabel->setText(getTutorialText(key));
	if (tipSprite) tipSprite->setSprite(key);
	if (text == 2)
		for (std::size_t i = 0; i < animations.size(); ++i)
			animations[i]->set(0, "yindao_2_1_" + std::to_string(i + 1), true);
}

void MatchTutorial::letPlay() {
	if (qiuchang) qiuchang->stop.letGo();
	qiuchang = nullptr;
}
