#pragma once

#include "game/app/Toolkit.h"

// A small panel that tells what something is: a title, a lead and a text.
class DescriptionView : public Component {
public:
	void showDescription(const std::string& title, const std::string& preDesc, const std::string& desc,
		const std::string& picture); // empty for none
	void clickHide();

protected:
	void onUpdate() override { refresh(); }
	void onDisable() override;

private:
	BIND(DescriptionView, container, titleLabel, preDescLabel, descLabel, pictureGround, picture, bgSprite)
	HANDLERS(DescriptionView, clickHide)

	void fit();
	void refresh();
	Routine place();

	bool complete = true; // laid out; until then it stands out of sight
	Ref<Node> container;
	Ref<Label> titleLabel;
	Ref<Label> preDescLabel;
	Ref<Label> descLabel;
	Ref<Node> pictureGround; // at the left of the texts
	Ref<Sprite> picture;
	Ref<Sprite> bgSprite;
};
