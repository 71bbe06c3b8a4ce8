#pragma once

#include "game/app/BaseView.h"

#include <cstdint>
#include <string>

// The entrance to devil training: who is at it, and four buttons to send someone else.
class DevilTrainHomeView : public BaseView {
public:
	void refreshAfterReload() override { _initMyView(); }

protected:
	void onStart() override { _initMyView(); }

private:
	BIND(DevilTrainHomeView, leftCards, cards, emptyNote)
	HANDLERS(DevilTrainHomeView, selectFW, selectMF, selectDF, selectGK)

	void _initMyView();
	void _showCurrentTrainFootballers();
	void selectFW() { _selectPosition("FW"); }
	void selectMF() { _selectPosition("MF"); }
	void selectDF() { _selectPosition("DF"); }
	void selectGK() { _selectPosition("GK"); }
	void _selectPosition(const std::string& position);
	Routine _selectFootballer(std::int64_t id);

	Ref<Label> leftCards; // how many more may start today
	Ref<Grid> cards;
	Ref<Node> emptyNote;
};
