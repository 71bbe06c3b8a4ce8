#pragma once

#include "engine/input/Touch.h"
#include "engine/widgets/Label.h"

#include <string>

namespace engine {

// A line of text that the player types. It is shown in the label on its node or the first one below.
class TextInput : public TouchArea {
public:
	const std::string& text() const { return value; }
	void setText(const std::string& text); // cut at the limit; raises `change` if it changes
	std::string hint;
	int limit = 0;       // in characters; 0: none
	bool secret = false; // shows dots
	bool digits = false; // takes digits only

	Actions change;
	Actions submit;
	static Handlers<> anyLoss; // of characters that no font has: they can't be typed

	bool isFocused() const;
	void focus();
	static TextInput* focused();
	static void unfocus();
	// Reported by the window or a test. These act at the cursor, or on the whole text if it is selected.
	void typed(const std::string& characters);
	void composed(const std::string& characters); // not typed yet: an input method is still offering others
	bool isComposing() const { return !unfinished.empty(); }
	void erase();     // the character before the cursor
	void eraseNext(); // the one after it
	void enter();     // submits, unless something lies over the field: a question, or the wait for an answer
	void moveTo(std::size_t character);
	void selectAll();
	std::size_t cursor() const { return place; }

protected:
	void onStart() override { refresh(); }
	void onUpdate() override;
	void onDisable() override;
	void onTouchChange() override;
	void onClick() override;

private:
	void refresh();
	std::size_t characterAt(Vec2 placeOnScreen) const;
	void replace(std::size_t from, std::size_t count, const std::string& characters);
	std::string value;
	std::size_t place = 0; // of the cursor, in characters
	bool selected = false; // all of it
	std::string unfinished;
	std::size_t hidden = 0; // how many characters at the start are out of sight
	Vec2 pressed;           // where, on the screen
	Ref<Label> label;
	float ink = 1; // the label's own opacity; a hint is fainter
};

} // namespace engine
