#pragma once

#include "game/app/Toolkit.h"

// The toast: a short message that fades away.
class VHToastAnimation : public Component {
public:
	static constexpr int TOAST_MESSAGE_PADDING_WIDTH = 78;
	static constexpr int TOAST_MESSAGE_PADDING_HEIGHT = 140;
	static constexpr float MSG_DURATION_TIME = 2; // seconds

	void showToastMessage(const std::string& message);
	const std::string& lastMessage() const { return msgLabel->text(); }

protected:
	void onUpdate() override;

private:
	BIND(VHToastAnimation, msgLabel, containerSprite)

	void fade(float alpha);
	float freeHeight() const;

	Ref<Label> msgLabel;
	Ref<Sprite> containerSprite;
	float time = 0; // seconds left
};
