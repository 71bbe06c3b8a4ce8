#pragma once

#include "game/app/DialogView.h"

#include <cstdint>

// What has happened in a training: the event SceneParameters::TRAIN_EVENT_ID, and the points that it has brought.
class TrainResultView : public DialogView {
public:
	void initView(std::int32_t points);

private:
	BIND(TrainResultView, chahuaSprite, desc1Label, desc3Label, desc4Label)

	Ref<Sprite> chahuaSprite;
	Ref<Label> desc1Label; // what has happened
	Ref<Label> desc3Label; // the ability
	Ref<Label> desc4Label; // and the points
};
