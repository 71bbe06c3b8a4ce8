#include "engine/drive/Driver.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"

namespace {

// `comic 6` opens the sixth page of the opening comic.
const engine::DriveCommand comic("comic", [](engine::Driver&, engine::Words& words) {
	const int page = int(words.nextNumber("the page"));
	SceneParameters::is_PIANTOU_1 = page <= 4;
	SceneParameters::PIANTOU_STEP = 20 * (page <= 4 ? page - 1 : page - 5);
	MainController::instance().gotoView(VHConstanString::VIEW_PIANTOU);
	return std::string("ok");
});

} // namespace
