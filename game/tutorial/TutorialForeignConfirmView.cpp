#include "game/tutorial/TutorialForeignConfirmView.h"

#include "game/data/SceneParameters.h"
#include "game/data/squad/UserFootballerDao.h"

#include <algorithm>

void TutorialForeignConfirmView::onStart() {
	const auto loaned = DaoManager::userFootballerDao->listAllForeignAids();
	for (std::size_t i = 0; i < std::min(loaned.size(), charactorCards.size()); ++i) {
		charactorCards[i]->setActive(true);
		charactorCards[i]->show(loaned[i]);
	}
}

void TutorialForeignConfirmView::confirm() {
	SceneParameters::autoCloseGameReadView = true;
	_tostartGame();
	destroy();
}
