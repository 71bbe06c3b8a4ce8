#include "game/app/overlays/DescriptionView.h"

void DescriptionView::showDescription(const std::string& title, const std::string& preDesc, const std::string& desc) {
	if (!complete) return;
	complete = false;
	titleLabel->setText(title);
	preDescLabel->setText(preDesc);
	descLabel->setText(desc);
	refresh();
	setActive(true);
	start("place", place());
}

Routine DescriptionView::place() {
	co_await nextFrame();
	co_await nextFrame();
	complete = true;
}

// Hidden before it stood in its place, it may open again all the same.
void DescriptionView::onDisable() {
	complete = true;
}

void DescriptionView::refresh() {
	const Vec3 title = titleLabel->node().position();
	titleLabel->node().setPosition({(bgSprite->width() - titleLabel->textSize().x) / 2, title.y, title.z});
	container->setPosition(complete ? Vec3(-bgSprite->width() / 2, bgSprite->height() / 2) : Vec3(0, -768));
}
