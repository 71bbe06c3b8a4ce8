#include "game/app/overlays/DynamicLabelAndSpriteCell.h"

#include "game/app/overlays/ConfirmBaseView.h"

#include "engine/core/Text.h"

BOUND_MEMBERS(DynamicLabelAndSpriteCell, preLabel, sprite, postLabel)
BOUND_HANDLERS(DynamicLabelAndSpriteCell)

void DynamicLabelAndSpriteCell::initView(const std::string& message, Handler<> callBack) {
	if (!this->callBack) this->callBack = callBack;
	isFinish = false;
	const auto parts = engine::split(message, std::string(1, ConfirmBaseView::SPRITE_SEPERATE));
	if (parts.size() == 3)
		start("layOut", layOut(parts[0], parts[1], parts[2]));
	else
		start("layOut", layOut(message, "", ""));
}

Routine DynamicLabelAndSpriteCell::layOut(std::string before, std::string icon, std::string after) {
	preLabel->setText(before);
	co_await nextFrame();
	const bool hasIcon = !icon.empty() && Sprite::exists(icon);
	sprite->setActive(hasIcon);
	postLabel->setActive(hasIcon);
	float length = preLabel->textSize().x;
	if (hasIcon) {
		sprite->setSprite(icon);
		sprite->useNaturalSize();
		postLabel->setText(after);
		co_await nextFrame();
		sprite->node().setPosition({length + sprite->width() / 2, 0});
		length += sprite->width();
		postLabel->node().setPosition({length, 0});
		length += postLabel->textSize().x;
	}
	const Vec3 place = node().position();
	node().setPosition({-length / 2, place.y, place.z});
	isFinish = true;
	callBack();
}
