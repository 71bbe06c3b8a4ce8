#pragma once

#include "game/app/Toolkit.h"
#include "game/data/social/Cose.h"

// One line of the chat, as tall as its text.
class CoseCell : public Component {
public:
	Cose cose;
	Handler<CoseCell&> clickHandler;

	void init(const Cose& said);
	float height() const;

private:
	BIND(CoseCell, container, nickName, vipLevel, content, time)
	HANDLERS(CoseCell, click)

	void click() { clickHandler(*this); }

	Ref<Widget> container;
	Ref<Label> nickName;
	Ref<Label> vipLevel;
	Ref<Label> content;
	Ref<Label> time;
};
