#pragma once

#include "engine/core/Handler.h"

// "trainListView": whom to train. The choice is left in SceneParameters::TRAIN_FOOTBALLER_ID.
class TrainListScreen {
public:
	virtual ~TrainListScreen() = default;
	engine::Handlers<> selectHandler; // if nobody waits for the choice, the training opens
};
