#include "game/app/overlays/VHToastAnimation.h"

#include "engine/core/Clock.h"
#include "engine/core/Stage.h"

#include <algorithm>

void VHToastAnimation::showToastMessage(const std::string& message) {
	setActive(true);
	fade(1);
	msgLabel->setText(message);
	containerSprite->setSize(msgLabel->textSize() + Vec2{TOAST_MESSAGE_PADDING_WIDTH, TOAST_MESSAGE_PADDING_HEIGHT});
	node().setPosition({0, freeHeight()});
	time = MSG_DURATION_TIME;
}

// Above the middle, where dialogs have their text, and above all input fields and their titles: it may be about one.
float VHToastAnimation::freeHeight() const {
	constexpr float title = 52;
	float height = 140;
	for (const TextInput* input : engine::Stage::current().root().getAllBelow<TextInput>())
		if (input->node().isShown())
			height = std::max(
				height, input->node().toWorld({0, input->area().top()}).y + title + containerSprite->height() / 2);
	return height;
}

void VHToastAnimation::onUpdate() {
	if (time <= 0) return;
	constexpr float settling = 0.2f; // seconds: the panel that it is about may close with the same answer
	if (time > MSG_DURATION_TIME - settling) node().setPosition({0, freeHeight()});
	constexpr float fading = 0.4f; // seconds: until then it is solid
	fade(std::min(1.f, time / fading));
	time -= float(engine::Clock::frameTime());
	if (time < 0) setActive(false);
}

void VHToastAnimation::fade(float alpha) {
	containerSprite->setAlpha(alpha);
	msgLabel->setAlpha(alpha);
}
