#include "game/opening/match/TJieshuo.h"

namespace zuqiu {

void TJieshuo::show(const std::string& msg, TutorialDialog& speaking, TutorialDialog& silent) {
	speaking.show(msg, false);
	speaking.setActive(true);
	silent.setActive(false);
}

Routine TJieshuo::close() {
	co_await seconds(showTime);
	_closeHandler();
}

} // namespace zuqiu
