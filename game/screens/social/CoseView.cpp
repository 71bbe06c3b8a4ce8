#include "game/screens/social/CoseView.h"

#include "engine/core/Text.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/OtherTeam.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"

#include <algorithm>

namespace {

constexpr std::size_t keptLines = 50;

} // namespace

void CoseView::onStart() {
	veil = Veil(Veil::loading);
	start("poll", poll());
}

Routine CoseView::poll() {
	for (;; co_await seconds(10)) start(loadData());
}

Routine CoseView::loadData() {
	Answer<ListCoseResponse> heard(Net::URL_COSE_REFRESH, {{"startId", std::to_string(startId)}}, Veil::none);
	co_await heard;
	MainController& main = MainController::instance();
	if (main.currentView() != this) veil.lift(); // the answer is dropped, and the next one brings the same lines
	main.refreshCose(*heard);
}

void CoseView::autoRefreshView(const ListCoseResponse& answer) {
	response = answer;
	start("refresh", refreshView());
}

// Builds the new list out of sight, and swaps it in when it is complete.
Routine CoseView::refreshView() {
	if (!response.success) {
		veil.lift();
		co_return;
	}
	container->destroyChildren();
	// If a poll and a message cross, both answers hold the lines since the last one.
	std::erase_if(response.data.coseList,
		[&](const Cose& said) { return std::ranges::find(coses, said.id, &Cose::id) != coses.end(); });
	coses.insert(coses.begin(), response.data.coseList.begin(), response.data.coseList.end());
	if (coses.size() > keptLines) coses.resize(keptLines);
	if (!coses.empty()) startId = coses.front().id;
	co_await nextFrame();

	Node& next = Layout::create("Prefabs/coseContainer", container.get());
	float height = 0;
	for (const Cose& cose : coses) {
		auto& cell = Layout::create<CoseCell>("Prefabs/coseCell", &next);
		cell.init(cose);
		cell.clickHandler = {this, &CoseView::clickHandler};
		height += cell.height();
		cell.node().setPosition({0, height});
	}
	co_await nextFrame();

	table->destroyChildren();
	next.setParent(*table);
	veil.lift();
}

void CoseView::contentChange() {
	if (engine::length(contentInput->text()) <= Cose::MAX_LENGTH) return;
	MainController::instance().showToastMessage(interfaceText("cose.messageTooLong"));
	contentInput->setText(engine::substring(contentInput->text(), 0, Cose::MAX_LENGTH));
}

void CoseView::clickSend() {
	MainController& main = MainController::instance();
	const std::int32_t needed = DaoManager::gameDataDao->getGameData().value_or(GameData()).chatActiveLevel;
	const std::string content = contentInput->text();
	if (currentPlayer().level < needed) return main.showToastMessage(interfaceText("cose.levelLimit", needed));
	if (engine::trim(content).empty()) return main.showToastMessage(interfaceText("cose.emptyMessage"));
	if (engine::length(content) > Cose::MAX_LENGTH) return contentChange();
	start(say(content));
	contentInput->setText("");
}

Routine CoseView::say(std::string content) {
	const FormFields form{{"startId", std::to_string(startId)}, {"content", content}};
	Answer<ListCoseResponse> said(Net::URL_COSE_SAY, form, Veil::none);
	co_await said;
	if (!said->success && contentInput->text().empty()) contentInput->setText(content);
	autoRefreshView(*said);
}

void CoseView::clickHandler(CoseCell& cell) {
	currentUserId = cell.cose.userId;
	senderLabel->setText(cell.cose.nickName);
	senderPanel->setActive(true);
	engine::Touch::current().expectDoubleTap(); // a tap beside it closes it
}

Routine CoseView::clickFriend() {
	if (currentUserId == 0) co_return;
	Answer<VHResponse> asked(Net::URL_FRIEND_REQUEST_SEND, {{"requestId", std::to_string(currentUserId)}});
	co_await asked;
	if (asked->success) MainController::instance().showToastMessage(interfaceText("cose.sentFrinedRequest"));
}

void CoseView::clickDetail() {
	if (currentUserId == 0) return;
	if (auto* team = MainController::instance().popViewAs<OtherTeam>(VHConstanString::VIEW_RANK_DETAIL))
		team->preInit(currentUserId);
}
