#pragma once

#include "game/app/Toolkit.h"

#include <string>

// The title at the top of a screen.
//
//	<include file="Prefabs/common/title" title="shop.title"/>
class ScreenTitle : public Component {
public:
	void setText(const std::string& text) { label->setText(text); }

protected:
	void onCreate() override;

private:
	BIND(ScreenTitle, title, label)

	std::string title; // the key of its text
	Ref<Label> label;
};
