#pragma once

#include "game/tutorial/TutorialDialog.h"

namespace zuqiu {

// One of the two commentators, and what he says.
class TJieshuo : public Component {
public:
	Handlers<> _closeHandler; // run once, when it has been shown long enough; it stays on the screen
	float showTime = 0;       // seconds

	void showMm1(const std::string& msg) { show(msg, *mm1, *mm2); }
	void showMm2(const std::string& msg) { show(msg, *mm2, *mm1); }

protected:
	void onStart() override { start(close()); }

private:
	static void show(const std::string& msg, TutorialDialog& speaking, TutorialDialog& silent);
	Routine close();

	Ref<TutorialDialog> mm1, mm2;

	BIND(TJieshuo, mm1, mm2)
};

} // namespace zuqiu
