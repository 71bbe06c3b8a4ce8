#pragma once

#include "game/screens/growth/SelectFootballerBaseView.h"

// Chooses who goes to devil training. The caller says who may.
class SelectFootballer4DevilTrainView : public SelectFootballerBaseView {
protected:
	std::vector<UserFootballerWithCard> getFootballers() override { return footballersWithPosition; }
	void customInitCell(SelectUpdatePrefab& cell) override {
		cell.hideActiveSpirte = true;
		cell.get<engine::TouchArea>()->seenFirst = true; // it uses up one of today's trainings
	}

private:
	COMPONENT(SelectFootballer4DevilTrainView)
};
