#include "engine/widgets/Button.h"

#include <utility>

namespace engine {

Handlers<Button&> Button::anyClick;

void Button::setUsable(bool value) {
	if (usable == value) return;
	usable = value;
	if (!usable) Touch::current().letGo(node());
	refresh();
}

void Button::setLooks(const std::string& name) {
	normal = name;
	pressedLook.clear();
	hovered.clear();
	disabled.clear();
	shownPicture.clear();
	show(look);
}

void Button::onDisable() {
	Touch::current().letGo(node());
	refresh();
}

void Button::onTouchChange() {
	refresh();
	if (std::exchange(down, isHeld()) == down) return;
	if (down)
		start("long press", waitForLongPress());
	else if (std::exchange(longPressed, false))
		longPressEnd(node());
}

Routine Button::waitForLongPress() {
	co_await seconds(0.5);
	if (!isPressed() || longPressed) co_return;
	longPressed = true;
	longPressStart(node());
}

void Button::refresh() {
	const Look now = !usable ? Look::Disabled
		: isPressed()        ? Look::Pressed
		: isHovered()        ? Look::Hovered
							 : Look::Normal;
	if (now != look) show(now);
}

// A picture or colour that code sets on the sprite itself becomes the new normal look.
void Button::show(Look now) {
	if (!picture) picture = node().getBelow<Sprite>();
	if (!picture) return;
	if (normal.empty() || (!shownPicture.empty() && picture->sprite() != shownPicture)) normal = picture->sprite();
	if (look == Look::Normal || picture->color != tinted) plain = picture->color;
	look = now;

	std::string name = normal;
	Color tint;
	const auto choose = [&](const std::string& given, const char* ending, float light) {
		if (!given.empty())
			name = given;
		else if (*ending && Sprite::exists(normal + ending))
			name = normal + ending;
		else
			tint = {light, light, light, 1};
	};
	if (look == Look::Pressed) choose(pressedLook, "_pressed", 0.8f);
	if (look == Look::Hovered) choose(hovered, "", 0.94f);
	if (look == Look::Disabled) choose(disabled, "_disabled", 0.6f);
	picture->gray = look == Look::Disabled && name == normal;
	picture->setSprite(name);
	picture->color = tinted = plain * tint;
	shownPicture = name;
	showText(look == Look::Disabled);
}

void Button::showText(bool isGray) {
	const Color bright = Color::hex(0xF4F7FB);
	for (const Dark& was : dark)
		if (was.text && was.text->color == bright) was.text->color = was.color;
	dark.clear();
	if (!isGray) return;
	for (Label* text : node().getAllBelow<Label>()) {
		if (text->color.r + text->color.g + text->color.b > 1.5f) continue;
		dark.push_back({text, text->color});
		text->color = bright;
	}
}

} // namespace engine
