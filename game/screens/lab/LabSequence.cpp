#include "game/screens/lab/LabSequence.h"

#include <algorithm>

void LabSequence::doExperimentSuccess(const Slots& used) {
	begin("shiyan_1", used, &LabSequence::animationSuccessEnd);
}

void LabSequence::doExperimentFailed(const Slots& used, const Slots& spared) {
	survivors = spared;
	begin("shiyan_2", used, &LabSequence::animationFailedEnd);
}

void LabSequence::begin(const std::string& name, const Slots& slots, Stage next) {
	experiment = name;
	takingPart = slots;
	node().setActive(true);
	for (const auto* figures : {&kapaiAnimations, &experimentAnimations})
		for (const auto& figure : *figures) {
			figure->setActive(true);
			figure->reset();
		}
	const auto first = std::size_t(std::ranges::find(slots, true) - slots.begin());
	if (first == slots.size()) return finish();
	kapaiAnimations[first]->end.add({this, next});
	experimentAnimations[first / 2]->end.add({this, next});
	experimentAnimations[3]->end.add({this, next});
	for (std::size_t i = 0; i < slots.size(); ++i)
		if (slots[i]) kapaiAnimations[i]->queue(0, experiment + "_1_1", false);
}

void LabSequence::unite() {
	for (std::size_t i = 0; i < takingPart.size(); ++i)
		if (takingPart[i]) kapaiAnimations[i]->queue(1, experiment + "_2_1", false);
	for (std::size_t pair = 0; pair < 2; ++pair)
		if (takingPart[2 * pair] || takingPart[2 * pair + 1])
			experimentAnimations[pair]->queue(2, experiment + "_2_2", false);
	experimentAnimations[2]->queue(2, experiment + "_2_3", false);
}

void LabSequence::hidePairs() {
	experimentAnimations[0]->setActive(false);
	experimentAnimations[1]->setActive(false);
}

void LabSequence::animationSuccessEnd(engine::Figure&, int track) {
	switch (track) {
	case 0:
		return unite();
	case 2:
		hidePairs();
		experimentAnimations[2]->queue(3, "shiyan_1_3_2", false);
		experimentAnimations[3]->queue(3, "shiyan_1_3_1", false);
		return;
	case 3:
		revealed();
		experimentAnimations[3]->queue(4, "shiyan_1_4_1", false);
		return;
	case 4:
		return finish();
	default:
		return;
	}
}

void LabSequence::animationFailedEnd(engine::Figure&, int track) {
	switch (track) {
	case 0:
		return unite();
	case 2:
		hidePairs();
		experimentAnimations[2]->queue(4, "shiyan_2_3_4", false);
		experimentAnimations[3]->queue(4, "shiyan_2_3_1", false);
		return tellApart();
	case 3:
		return bringBack();
	case 4:
		return finish();
	default:
		return;
	}
}

void LabSequence::tellApart() {
	for (std::size_t i = 0; i < takingPart.size(); ++i) {
		if (!takingPart[i]) continue;
		kapaiAnimations[i]->reset();
		if (survivors[i]) kapaiAnimations[i]->end.add({this, &LabSequence::animationFailedEnd});
		kapaiAnimations[i]->queue(3, survivors[i] ? "shiyan_2_3_2" : "shiyan_2_3_3", false);
	}
}

// Brings everyone back when the first of them is ready: the reset drops the end notices of the others.
void LabSequence::bringBack() {
	returned();
	for (std::size_t i = 0; i < survivors.size(); ++i) {
		if (!survivors[i]) continue;
		kapaiAnimations[i]->reset();
		kapaiAnimations[i]->queue(5, "shiyan_2_3_2_1", false);
	}
}

void LabSequence::finish() {
	node().setActive(false);
	ended();
}
