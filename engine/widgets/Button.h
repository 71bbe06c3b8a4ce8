#pragma once

#include "engine/input/Touch.h"
#include "engine/widgets/Sprite.h"

#include <string>

namespace engine {

// A touch area that shows what happens to it. Enabled is apart from shown: a disabled button stands there in its fourth
// look and takes no clicks.
class Button : public TouchArea {
public:
	bool isUsable() const { return usable; }
	void setUsable(bool usable);

	// The pictures of its sprite (on the same node, or the first one below): unset ones are the normal picture with a
	// tint.
	void setLooks(const std::string& normal); // with "_pressed" and "_disabled" where they exist
	std::string normal, hovered, pressedLook, disabled;

	Actions longPressStart; // after half a second, once a press
	Actions longPressEnd;

protected:
	void onCreate() override;
	void onEnable() override;
	void onUpdate() override;
	void onDisable() override;

private:
	void refresh();
	Ref<Sprite> picture;
	bool usable = true;
};

} // namespace engine
