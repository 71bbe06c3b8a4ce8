#include "tools/drive/Guide.h"

#include "engine/core/Stage.h"
#include "engine/drive/Driver.h"
#include "game/app/MainController.h"
#include "game/app/roles/GuidedTutorial.h"
#include "game/app/roles/LoginScreen.h"
#include "game/opening/PiantouView.h"

#include <utility>

namespace {

Ref<GuidedTutorial> away;
bool skipsOpening = true;

const engine::DriveCommand guide("guide", [](engine::Driver&, engine::Words&) {
	MainController& main = MainController::instance();
	if (!main.tutorialController) main.tutorialController = away;
	if (!main.currentViewAs<LoginScreen>()) main.openTutorial(); // the login does it
	return std::string("ok");
});

const engine::DriveCommand opening("opening", [](engine::Driver&, engine::Words&) {
	skipsOpening = false;
	return std::string("ok");
});

void skipOpening() {
	auto* story = MainController::instance().currentViewAs<PiantouView>();
	if (story && skipsOpening) story->closePiantou();
}

} // namespace

void knowTheGame() {
	MainController& main = MainController::instance();
	main.closeTutorial();
	away = std::exchange(main.tutorialController, Ref<GuidedTutorial>());
	engine::Stage::current().on(engine::Stage::Step::Input, skipOpening);
}
