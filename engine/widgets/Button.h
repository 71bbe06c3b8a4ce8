#pragma once

#include "engine/input/Touch.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"

#include <string>
#include <vector>

namespace engine {

// A touch area that looks different when it is hovered, pressed or disabled. A disabled button is still shown, but
// takes no clicks.
class Button : public TouchArea {
public:
	bool isUsable() const { return usable; }
	void setUsable(bool usable);

	// The pictures of its sprite (on the same node, or the first one below). Unset ones have the normal picture's name
	// with "_pressed" or "_disabled", or, if there is no such picture, are the normal one with a tint.
	void setLooks(const std::string& normal);
	std::string normal, hovered, pressedLook, disabled;

	static Handlers<Button&> anyClick; // before the button's own handlers
	std::string sound;                 // of its click, if it isn't that of all buttons

	Actions longPressStart; // after half a second, once per press
	Actions longPressEnd;

protected:
	void onStart() override { refresh(); }
	void onDisable() override;
	bool takesTouches() const override { return usable; }
	void onTouchChange() override;
	void onClick() override { anyClick(*this); }

private:
	enum class Look { Normal, Hovered, Pressed, Disabled };
	void refresh();
	void show(Look look);
	void showText(bool isGray);
	Routine waitForLongPress();

	Ref<Sprite> picture;
	Look look = Look::Normal;
	Color plain;  // the sprite's colour without a tint
	Color tinted; // and as it is shown
	std::string shownPicture;
	struct Dark {
		Ref<Label> text;
		Color color;
	};
	std::vector<Dark> dark; // dark letters, which turn bright while the button is grey
	bool usable = true;
	bool down = false;
	bool longPressed = false;
};

} // namespace engine
