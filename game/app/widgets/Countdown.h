#pragma once

#include "game/app/Toolkit.h"

#include "engine/core/DateTime.h"

#include <string>

// The time until something happens: "05:59", "11:05:59", "2 d 11:05". It follows the game server's clock.
//
//	<label id="rest" class="Countdown" around="league.phase.end.pre" font="24"/>
//	<label id="reset" class="Countdown" wide="true"/>: "00 : 05 : 59", "2 days"
//	<label id="ready" class="Countdown" clock="true"/>: "00:05:59", "48:00:00"
//	rest->countTo(season.end);
class Countdown : public Label {
public:
	void countTo(engine::DateTime end);
	void count(double seconds); // from now on
	double left() const;        // in seconds, never below 0
	Actions ended;              // run once, but not if the time is up from the start

	static std::string textOf(double seconds);

protected:
	void onUpdate() override;

private:
	BOUND(Countdown)

	void refresh();

	bool wide = false, clock = false;
	std::string around; // the key of a text with the time in it; without {0} the text comes first
	engine::DateTime end;
	bool counting = false;
};
