#pragma once

#include "engine/core/Handler.h"

// "trainListView": whom to train. The choice stands in SceneParameters::TRAIN_FOOTBALLER_ID then.
class TrainListScreen {
public:
	virtual ~TrainListScreen() = default;
	engine::Handlers<> selectHandler; // where nobody waits for the choice, the training opens
};
