#pragma once

#include "game/app/activities/ActivityTabView.h"
#include "game/app/widgets/CardFace.h"
#include "game/app/widgets/DropDown.h"
#include "game/data/squad/UserFootballerWithCard.h"
#include "game/screens/lab/LabExperimentCell.h"
#include "game/screens/lab/LabSequence.h"

#include <array>
#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// The laboratory, a page of the activity hub: two to four footballers of one quality may become a new one, for the
// position that the player chooses.
class LabView : public ActivityTabView {
public:
	void refreshAfterReload() override;

protected:
	void onStart() override;
	void answerBackKey() override;

private:
	BIND(LabView, positionMenu, slots, kapais, experiments, sequence)
	HANDLERS(LabView, clickAdd, book)

	void refreshView();
	void refreshFootballers();
	void refreshTip();
	void reset();
	std::string currentPosition() const;
	std::vector<std::int64_t> selectFootballerIds() const;
	int selectQualityLevel() const;
	LabSequence::Slots filledSlots() const;

	void clickAdd(Node& slot);
	void footballerChosen(std::int64_t id);
	void doExperimentBefore(std::int32_t id);
	Routine doExperiment();
	void doRecharge();
	void showResult();
	void showFailure();
	void book();

	std::array<std::optional<UserFootballerWithCard>, 4> selectFootballers; // by slot
	std::size_t currentIndex = 0;                                           // the slot that is being filled
	std::int32_t experimentId = 1;
	std::int32_t cashCost = 0;
	Ref<DropDown> positionMenu;
	std::vector<Ref<Button>> slots;
	std::vector<Ref<CardFace>> kapais;
	std::vector<Ref<LabExperimentCell>> experiments;
	Ref<LabSequence> sequence;
};
