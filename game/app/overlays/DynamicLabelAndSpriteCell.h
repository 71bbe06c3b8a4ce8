#pragma once

#include "game/app/Toolkit.h"

// One centred line of a text, an icon and a text. "Costs 20 ~cash_coin~ a day" names the icon between two "~".
class DynamicLabelAndSpriteCell : public Component {
public:
	bool isFinish = false; // laid out

	void initView(const std::string& message, Handler<> callBack);

private:
	BOUND(DynamicLabelAndSpriteCell)

	Routine layOut(std::string before, std::string icon, std::string after);

	Ref<Label> preLabel;
	Ref<Sprite> sprite;
	Ref<Label> postLabel;
	Handler<> callBack; // the first one given stays
};
