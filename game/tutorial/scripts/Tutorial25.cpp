#include "game/tutorial/scripts/Tutorial25.h"

#include "engine/core/Numbers.h"
#include "game/app/MainController.h"
#include "game/data/competition/UserArenaRecordDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Growth.h"

#include <algorithm>

void Tutorial25::onStart() {
	blocker->setActive(true);
	confirmButton->setUsable(false);
	for (const char* position : {"FW", "MF", "DF"}) {
		auto loaned = DaoManager::userFootballerDao->selectOneForeignAidUserFootballerByPosition(position);
		const std::size_t index = ids.size();
		ids.push_back(loaned ? loaned->ufbId : 0);
		cards[index]->setActive(loaned.has_value());
		if (!loaned) continue;
		loaned->level = 1; // as he comes to the club
		portraits[index]->show(*loaned);
	}
	if (std::ranges::count(ids, 0) < std::ptrdiff_t(ids.size())) return;
	blocker->setActive(false);
	_endTutorial(true); // the player has already chosen, and the answer was lost
}

void Tutorial25::selectUserFootballer(Node& card) {
	for (std::size_t i = 0; i < cards.size(); ++i) {
		const bool chosen = cards[i].get() == &card;
		if (chosen) selectId = ids[i];
		frames[i]->setActive(chosen);
	}
	confirmButton->setUsable(true);
}

Routine Tutorial25::selectFootballer() {
	const std::int64_t maxId = DaoManager::userArenaRecordDao->getMaxRecordId();
	confirmButton->setUsable(false);
	Answer<SelectForeignResponse> answer(Net::URL_SELECT_FOREIGN_AID, {{"ufbId", engine::toText(selectId)}});
	co_await answer;
	confirmButton->setUsable(true);
	if (!answer->success) co_return;
	MainController::instance().showToastMessage(interfaceText("foreignAid.selected"));
	DaoManager::userArenaRecordDao->updateNewRecordsById(maxId); // only what came with the answer is news
	_endTutorial(true);
}
