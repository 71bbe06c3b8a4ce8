#pragma once

#include "engine/skeleton/Figure.h"
#include "game/app/Toolkit.h"

#include <array>
#include <string>
#include <vector>

// Plays an experiment on top of the laboratory, which can't be touched meanwhile. Each stage starts when an animation
// of a leading figure ends; the track of that animation tells which stage.
class LabSequence : public Component {
public:
	using Slots = std::array<bool, 4>;

	void doExperimentSuccess(const Slots& used);
	void doExperimentFailed(const Slots& used, const Slots& spared);

	Handlers<> revealed; // there is a new footballer to be shown
	Handlers<> returned; // those who were spared stand in their slots again
	Handlers<> ended;

private:
	BIND(LabSequence, kapaiAnimations, experimentAnimations)

	using Stage = void (LabSequence::*)(engine::Figure&, int track);
	void begin(const std::string& name, const Slots& slots, Stage next);
	void unite();
	void hidePairs();
	void animationSuccessEnd(engine::Figure&, int track);
	void animationFailedEnd(engine::Figure&, int track);
	void tellApart();
	void bringBack();
	void finish();

	std::string experiment; // what the names of its animations begin with
	Slots takingPart{};
	Slots survivors{};
	std::vector<Ref<engine::Figure>> kapaiAnimations;      // one a slot
	std::vector<Ref<engine::Figure>> experimentAnimations; // over the first two slots, the last two, and two over all
};
