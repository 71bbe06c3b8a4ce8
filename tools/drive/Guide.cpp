#include "tools/drive/Guide.h"

#include "engine/drive/Driver.h"
#include "game/app/MainController.h"
#include "game/app/roles/GuidedTutorial.h"

#include <utility>

namespace {

Ref<GuidedTutorial> away;

const engine::DriveCommand guide("guide", [](engine::Driver&, engine::Words&) {
	MainController& main = MainController::instance();
	if (!main.tutorialController) main.tutorialController = away;
	main.openTutorial();
	return std::string("ok");
});

} // namespace

void sendGuideAway() {
	MainController& main = MainController::instance();
	main.closeTutorial();
	away = std::exchange(main.tutorialController, Ref<GuidedTutorial>());
}
