#pragma once

#include "game/app/Toolkit.h"

// Colours a label, with or without an outline.
class LabelChangeUtil {
public:
	static void changeLabelColorWithEffect(Label& label, Color labelColor, Color effectColor) {
		label.outline = effectColor;
		label.color = labelColor;
	}
	static void changeLabelColorWithoutEffect(Label& label, Color labelColor) {
		label.outline.reset();
		label.color = labelColor;
	}
};
