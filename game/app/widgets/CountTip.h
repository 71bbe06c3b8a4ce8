#pragma once

#include "game/app/Toolkit.h"

// The badge with a number on a tab.
class CountTip : public Component {
public:
	void init(int count) {
		setActive(count > 0);
		countLabel->setText(std::to_string(count));
	}

private:
	BIND(CountTip, countLabel)

	Ref<Label> countLabel;
};
