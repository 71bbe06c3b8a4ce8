#include "game/opening/PiantouView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/MusicManager.h"
#include "game/data/SceneParameters.h"
#include "game/data/player/UserDao.h"
#include "game/net/Net.h"
#include "game/net/Outbox.h"
#include "game/opening/DianfengzhizhanView.h"
#include "game/opening/ManhuaView.h"

namespace {

const std::string folder = "Prefabs/tutorial/dianfengzhizhan/";

} // namespace

void PiantouView::onStart() {
	MusicManager::Instance().switchBGMOption(false);
	const char* const part = SceneParameters::is_PIANTOU_1 ? "manhua_1" : "manhua_2";
	auto& manhua = Layout::create<ManhuaView>(folder + part, container.get());
	manhua.piantouView = this;
	manhua.init(SceneParameters::PIANTOU_STEP);
}

void PiantouView::gotoManhuaStep(std::int32_t step) {
	SceneParameters::PIANTOU_STEP = step;
	MainController::instance().gotoView(VHConstanString::VIEW_PIANTOU);
}

void PiantouView::generateDianfengzhizhan() {
	dianfengzhizhanView = &Layout::create<DianfengzhizhanView>(folder + "dianfengzhizhan", container.get());
	dianfengzhizhanView->node().setIndex(0); // below the comic
	dianfengzhizhanView->piantouView = this;
	dianfengzhizhanView->qiuchang->stop = true;
}

void PiantouView::endManhua1() {
	dianfengzhizhanView->qiuchang->stop = false;
	MusicManager::Instance().playQiuchangEffect("5", false);
	MusicManager::Instance().changeToGameBGM();
}

void PiantouView::endDianfengzhizhan() {
	if (dianfengzhizhanView) dianfengzhizhanView->destroy();
	SceneParameters::is_PIANTOU_1 = false;
	gotoManhuaStep(0);
}

void PiantouView::closePiantou() {
	if (auto user = DaoManager::userDao->currentUser()) {
		user->piantou = true;
		DaoManager::userDao->updatePiantou(*user);
	}
	MainController& main = MainController::instance();
	main.openTutorial();
	if (!main.currentView() || main.currentView()->viewName != VHConstanString::VIEW_WELCOME)
		main.gotoView(VHConstanString::VIEW_WELCOME);
	Outbox::put("opening", Net::URL_FINISH_PIANTOU, {}); // otherwise the story would be told again at the next start
	Outbox::sendQuietly();
}
