#pragma once

#include "game/app/Toolkit.h"

// A number that calls for attention, on a button or a tab.
//
//	<include id="newRecords" file="Prefabs/common/countTip" at="60 28"/>
class CountTip : public Component {
public:
	void init(int count) {
		setActive(count > 0);
		const std::string text = std::to_string(count);
		countLabel->setText(text);
		Widget& ground = *get<Widget>();
		ground.setSize({letter * float(text.size()) + margins, ground.size().y});
	}

private:
	BIND(CountTip, countLabel)

	static constexpr float letter = 18, margins = 20;

	Ref<Label> countLabel;
};
