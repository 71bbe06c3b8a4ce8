#include "game/app/overlays/DescriptionView.h"

#include <algorithm>

void DescriptionView::showDescription(
	const std::string& title, const std::string& preDesc, const std::string& desc, const std::string& sprite) {
	if (!complete) return;
	complete = false;
	titleLabel->setText(title);
	preDescLabel->setText(preDesc);
	descLabel->setText(desc);
	pictureGround->setActive(!sprite.empty());
	picture->setSprite(sprite);
	fit();
	refresh();
	setActive(true);
	engine::Touch::current().expectDoubleTap(); // a tap anywhere closes it
	start("place", place());
}

void DescriptionView::clickHide() {
	if (isActive()) engine::Touch::current().expectFirstLook(); // a price may lie below
	setActive(false);
}

// Makes the panel as high as its text and its picture need.
void DescriptionView::fit() {
	constexpr float edge = 36, pictureWidth = 136, pictureEnd = 204;
	const float left = pictureGround->isActive() ? edge + pictureWidth : edge;
	const float top = preDescLabel->text().empty() ? 92 : 126;
	preDescLabel->node().setPosition({left, preDescLabel->node().position().y});
	descLabel->node().setPosition({left, -top});
	descLabel->setSize({bgSprite->width() - left - edge, 0});
	const float end = std::max(pictureGround->isActive() ? pictureEnd : 0, top + descLabel->height());
	bgSprite->setSize({bgSprite->width(), end + edge});
}

Routine DescriptionView::place() {
	co_await nextFrame();
	co_await nextFrame();
	complete = true;
}

// It can open again even if it was hidden before it had reached its place.
void DescriptionView::onDisable() {
	complete = true;
}

void DescriptionView::refresh() {
	const Vec3 title = titleLabel->node().position();
	titleLabel->node().setPosition({(bgSprite->width() - titleLabel->textSize().x) / 2, title.y, title.z});
	container->setPosition(complete ? Vec3(-bgSprite->width() / 2, bgSprite->height() / 2) : Vec3(0, -768));
}
