#pragma once

// "train"
class TrainScreen {
public:
	virtual ~TrainScreen() = default;
	virtual void clickTrain() = 0;
};
