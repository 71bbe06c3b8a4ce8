#pragma once

#include "engine/core/Handler.h"
#include "game/data/squad/UserFootballerWithCard.h"

#include <cstdint>
#include <vector>

// "selectRollFootballerView", "selectFootballer4DevilTrainView", "selectLabFootballerView": the player chooses a
// footballer, which closes the list.
class FootballerPicker {
public:
	virtual ~FootballerPicker() = default;
	engine::Handlers<std::int64_t> selectHander;                 // the chosen footballer's id
	std::vector<UserFootballerWithCard> footballersWithPosition; // who is offered for devil training or an experiment
};
