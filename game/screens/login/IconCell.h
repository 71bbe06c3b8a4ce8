#pragma once

#include "game/app/Toolkit.h"

#include "engine/input/Touch.h"

// One picture on a wheel of team creation.
class IconCell : public Component {
public:
	static constexpr int GROUP_LEFT = 0;
	static constexpr int GROUP_RIGHT = 1;

	float angle = 0; // its place on the wheel, in degrees
	int group = GROUP_LEFT;

	Handler<IconCell&> clickHandler;
	Handler<> dragStartHandler;
	Handler<Vec2> dragHandler; // how far since the last frame
	Handler<> dragEndHandler;

	Ref<Sprite> iconSprite;

protected:
	// It can only be touched on its own half of the screen.
	void onUpdate() override { collider->setEnabled((node().worldPosition().x < 0) == (group == GROUP_LEFT)); }

private:
	BIND(IconCell, iconSprite, collider)
	HANDLERS(IconCell, clicked, dragStarted, dragged, dragEnded)

	void clicked() { clickHandler(*this); }
	void dragStarted() { dragStartHandler(); }
	void dragged(const engine::Pointer& pointer) { dragHandler(pointer.movement); }
	void dragEnded() { dragEndHandler(); }

	Ref<TouchArea> collider;
};
