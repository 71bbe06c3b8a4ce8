#pragma once

#include "game/app/overlays/ConfirmBaseView.h"
#include "game/app/overlays/DynamicLabelAndSpriteCell.h"

// The dialog of the whole game. Its message has one or two lines, each with an icon if it names one.
class ConfirmViewWIthSpriteView : public ConfirmBaseView {
public:
	static constexpr int one_line_height = 60;
	static constexpr int two_line_height = 80;

protected:
	void initMessage(const std::string& message) override;

private:
	BIND(ConfirmViewWIthSpriteView, lineOne, lineTwo)

	void toCenterView();

	Ref<DynamicLabelAndSpriteCell> lineOne;
	Ref<DynamicLabelAndSpriteCell> lineTwo;
};
