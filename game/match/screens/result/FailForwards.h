#pragma once

#include "game/app/Toolkit.h"

#include <string>
#include <vector>

namespace zuqiu {

// A button after a lost match: one way to make the team stronger.
class FailForward : public Component {
public:
	void init(float positionX); // large and faint at first
	bool isOpen() const;        // whether the user's level is high enough for it
	void forward() const;

protected:
	void onEnable() override; // settles to its normal size

private:
	Routine settle();

	std::string feature; // the screen whose required level counts
	std::string target;  // and the one to open; empty for the line-up, which the home screen opens itself

	BIND(FailForward, feature, target)
};

// The row of these buttons; those that are open appear one after another.
class FailForwards : public Component {
public:
	void showFailForwardObj(bool isDrawLost = false); // a draw that counts as a defeat

private:
	Routine toShowForwards();

	std::vector<Ref<FailForward>> failForwards;
	Ref<Label> title;

	BIND(FailForwards, failForwards, title)
};

} // namespace zuqiu
