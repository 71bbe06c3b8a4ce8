#pragma once

#include "game/screens/events/EventDetailView.h"

// Something that helps the team in its next matches.
class EventBuff : public EventDetailView {
protected:
	void onStart() override;

private:
	BIND(EventBuff, titleLabel, typeSprite, typeLabel, nameLabel, tipLabel, countLabel, statusLabel)

	Ref<Label> titleLabel;
	Ref<Sprite> typeSprite;
	Ref<Label> typeLabel; // how much it helps
	Ref<Label> nameLabel, tipLabel;
	Ref<Label> countLabel; // matches left
	Ref<Label> statusLabel;
};
