#include "game/app/overlays/ScrollMessageViewScript.h"

#include "game/app/MainController.h"
#include "game/app/overlays/GreatMoment.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Login.h"

#include "engine/core/Log.h"
#include "engine/core/Text.h"

#include <algorithm>

void ScrollMessageViewScript::startReceiveMessage() {
	if (std::exchange(alreadyStarted, true)) return;
	start("receive", receive());
	start("show", show());
}

Routine ScrollMessageViewScript::receive() {
	while (true) {
		// On the title, and until a newcomer has a team, there is nobody to ask for.
		if (!MainController::instance().currentViewAs<NoRefreshView>()) co_await receiveMessage();
		co_await seconds(RECEIVE_INTERVAL_SECONDS);
	}
}

Routine ScrollMessageViewScript::show() {
	while (true) {
		showMessage();
		co_await seconds(SHOW_INTERVAL_SECONDS);
	}
}

void ScrollMessageViewScript::add(const std::vector<std::string>& messages) {
	messageQueue.insert(messageQueue.end(), messages.begin(), messages.end());
}

void ScrollMessageViewScript::showMessage() {
	if (showing) return;
	content->setActive(canShow && hasMessage());
	if (!content->isActive()) return;
	showing = true;
	messageText->setText(messageQueue.front());
	scroll();
}

// Runs from beyond the right edge of the band to beyond the left one.
void ScrollMessageViewScript::scroll() {
	const float way = (bg->width() + messageText->textSize().x) / 2;
	const int characters = int(engine::length(messageText->text()));
	const float time = float(std::max(MIN_LIVE_SECONDS, characters / WORDS_PER_SECOND));
	const float height = messageText->node().position().y;
	messageText->node().setPosition({way, height});
	engine::PositionTween::begin(
		messageText->node(), time, {-way, height}, {this, &ScrollMessageViewScript::finishShow});
}

void ScrollMessageViewScript::finishShow() {
	showing = false;
	messageQueue.pop_front();
	showMessage();
}

void ScrollMessageViewScript::checkCanShowMessage() {
	const MainController& main = MainController::instance();
	const BaseView* view = main.currentView();
	const bool isGuided = main.tutorialController && main.tutorialController->isDoingTask(); // one speaks at a time
	const bool isAtClub = !main.currentViewAs<NoRefreshView>();
	if (!isAtClub) messageQueue.clear(); // they were for whoever played before
	canShow = isAtClub && view && view->canShowScrollMessage() && !isGuided && !GreatMoment::isOnShow();
	if (!canShow) {
		content->setActive(false);
		showing = false;
	}
	if (view) node().setPosition(view->scrollMessagePosition());
}

Routine ScrollMessageViewScript::receiveMessage() {
	Answer<ScrollMessageResponse> received(Net::URL_LIST_SCROLL_MESSAGE, {}, Veil::none);
	co_await received;
	if (received->success)
		add(received->data.messageList);
	else
		engine::logWarning("error:" + received->message);
}
