#pragma once

#include "engine/input/Touch.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"

#include <string>
#include <vector>

namespace engine {

// A touch area that shows what happens to it. Enabled is apart from shown: a disabled button stands there in its fourth
// look and takes no clicks.
class Button : public TouchArea {
public:
	bool isUsable() const { return usable; }
	void setUsable(bool usable);

	// The pictures of its sprite (on the same node, or the first one below). Unset ones are the normal picture's with
	// "_pressed" or "_disabled", and where there is none, the normal picture with a tint.
	void setLooks(const std::string& normal);
	std::string normal, hovered, pressedLook, disabled;

	static Handlers<Button&> anyClick; // before the button's own handlers
	std::string sound;                 // that its click makes, where it isn't that of all buttons

	Actions longPressStart; // after half a second, once a press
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
	std::vector<Dark> dark; // letters made for a bright button, which are bright while it is grey
	bool usable = true;
	bool down = false;
	bool longPressed = false;
};

} // namespace engine
