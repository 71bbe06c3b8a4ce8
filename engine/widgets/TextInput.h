#pragma once

#include "engine/input/Touch.h"
#include "engine/widgets/Label.h"

#include <string>

namespace engine {

// A line of text that the player types. It writes into the label on its node or the first one below.
class TextInput : public TouchArea {
public:
	const std::string& text() const { return value; }
	void setText(const std::string& text); // cut at the limit; raises `change` on a real change
	std::string hint;
	int limit = 0;       // in characters; 0: none
	bool secret = false; // shows dots
	bool digits = false; // takes digits only

	Actions change;
	Actions submit;

	bool isFocused() const;
	void focus();
	static TextInput* focused();
	static void unfocus();
	void typed(const std::string& characters); // reported by a window or a test
	void erase();

protected:
	void onStart() override { refresh(); }
	void onUpdate() override;
	void onDisable() override;
	void onClick() override { focus(); }

private:
	void refresh();
	std::string value;
	Ref<Label> label;
	float ink = 1; // the label's own opacity; a hint is fainter
};

} // namespace engine
