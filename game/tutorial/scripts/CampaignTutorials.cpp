#include "game/tutorial/scripts/CampaignTutorials.h"

#include "game/app/VHConstanString.h"
#include "game/app/roles/ChapterPage.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/tutorial/scripts/OpenTollgate.h"

namespace {

using Names = VHConstanString;

constexpr std::int64_t firstTollgate = 50101;

// A tollgate of the first chapter that has that many.
Node* tollgate(const Node* chapters, std::size_t index) {
	if (!chapters) return nullptr;
	for (const auto* chapter : chapters->getAllBelow<ChapterPage>())
		if (Node* found = chapter->tollgate(index)) return found;
	return nullptr;
}

// If so, the player was faster than the guide, who would otherwise insist on another match there.
bool hasWonAfter(std::int64_t tollgateId) {
	const auto next = DaoManager::userLegendTollgateDao->getNextLegendTollgate(tollgateId);
	return next && next->isWon();
}

bool openTollgateAfter(std::int64_t tollgateId) {
	const auto next = DaoManager::userLegendTollgateDao->getNextLegendTollgate(tollgateId);
	return openTollgate(Names::VIEW_LEGEND_MATCH_CHAPTER, next ? std::optional(next->legendTollgateId) : std::nullopt);
}

} // namespace

Routine Tutorial1::play() {
	if (hasWonAfter(0)) co_return _endTutorial(true);
	goHome();
	co_await press("tutorial_1_1").press("sign_stadium").topRight("tutorial_1_1").bigFinger();
	co_await press("tutorial_1_2").bottomRight("tutorial_1_2").bigFinger(80, 100);
	co_await press([] { return childOf("tutorial_1_3", 0); }).topRight("tutorial_1_3").smallFinger();
	co_await press([] { return tollgate(tagged("tutorial_1_4"), 0); }).topRight("tutorial_1_4").smallFinger();
	_endTutorial(true);
}

Routine Tutorial2::play() {
	if (hasWonAfter(0) || !openTollgateAfter(0)) co_return _endTutorial(true);
	co_await press("tutorial_2_1").on(Names::VIEW_TOLLGATE_DETAILS).topRight("tutorial_2_1").bigFinger().then([this] {
		SceneParameters::autoCloseGameReadView = false;
		_endTutorial(true);
	});
}

Routine Tutorial5::play() {
	if (hasWonAfter(firstTollgate)) co_return _endTutorial(true);
	co_await press("tutorial_1_1").press("sign_stadium").topRight("tutorial_5_1").bigFinger();
	co_await press("tutorial_1_2").bigFinger(80, 100);
	co_await press([] { return childOf("tutorial_1_3", 0); }).smallFinger();
	co_await press([] { return tollgate(tagged("tutorial_1_4"), 1); }).smallFinger();
	_endTutorial(true);
}

Routine Tutorial6::play() {
	if (hasWonAfter(firstTollgate) || !openTollgateAfter(firstTollgate)) co_return _endTutorial(true);
	co_await press("tutorial_2_1").on(Names::VIEW_TOLLGATE_DETAILS).bigFinger().then([this] { _endTutorial(true); });
}
