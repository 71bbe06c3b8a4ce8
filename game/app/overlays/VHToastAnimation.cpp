#include "game/app/overlays/VHToastAnimation.h"

#include "engine/core/Clock.h"

void VHToastAnimation::showToastMessage(const std::string& message) {
	setActive(true);
	fade(1);
	msgLabel->setText(message);
	containerSprite->setSize(msgLabel->textSize() + Vec2{TOAST_MESSAGE_PADDING_WIDTH, TOAST_MESSAGE_PADDING_HEIGHT});
	time = MSG_DURATION_TIME;
}

void VHToastAnimation::onUpdate() {
	if (time <= 0) return;
	fade(time / MSG_DURATION_TIME);
	time -= float(engine::Clock::frameTime());
	if (time < 0) setActive(false);
}

void VHToastAnimation::fade(float alpha) {
	containerSprite->setAlpha(alpha);
	msgLabel->setAlpha(alpha);
}
