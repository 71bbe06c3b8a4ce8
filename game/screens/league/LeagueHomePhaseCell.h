#pragma once

#include "game/app/Toolkit.h"

#include "engine/core/DateTime.h"

// A phase of the season: its day and its hours.
class LeagueHomePhaseCell : public Component {
public:
	void init(engine::DateTime begin, engine::DateTime end, bool hasBegun) {
		constexpr int midnight = 24;
		date->setText(interfaceText("league.date", begin.month(), begin.day()));
		time->setText(interfaceText("league.time", begin.hour(), end.hour() == 0 ? midnight : end.hour()));
		cellBg->setSprite(hasBegun ? "round_unlock" : "round_lock");
	}

private:
	BIND(LeagueHomePhaseCell, cellBg, date, time)

	Ref<Sprite> cellBg;
	Ref<Label> date, time;
};
