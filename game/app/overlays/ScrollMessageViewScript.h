#pragma once

#include "game/app/Toolkit.h"

#include <deque>

// The marquee: messages from the server that run across the top of the screen, one after the other.
class ScrollMessageViewScript : public Component {
public:
	static constexpr int RECEIVE_INTERVAL_SECONDS = 60;
	static constexpr int SHOW_INTERVAL_SECONDS = 3;
	static constexpr int WORDS_PER_SECOND = 3; // characters, actually
	static constexpr int MIN_LIVE_SECONDS = 10;

	void startReceiveMessage(); // further calls do nothing
	void checkCanShowMessage(); // asks the current screen whether and where
	Routine receiveMessage();
	void showMessage();
	bool hasMessage() const { return !messageQueue.empty(); }
	void add(const std::vector<std::string>& messages);

private:
	BIND(ScrollMessageViewScript, messageText, content, bg)
	HANDLERS(ScrollMessageViewScript, finishShow)

	Routine receive();
	Routine show();
	void scroll();
	void finishShow();

	std::deque<std::string> messageQueue;
	bool canShow = false;
	bool showing = false;
	bool alreadyStarted = false;
	Ref<Label> messageText;
	Ref<Node> content;
	Ref<Sprite> bg; // as wide as the band in which the text is seen
};
