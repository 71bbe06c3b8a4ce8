#pragma once

#include "game/app/Toolkit.h"
#include "game/data/activity/Activity.h"

#include <optional>

// The days, hours and minutes until an activity ends.
class ActivityCountdown : public Component {
public:
	void show(const std::optional<Activity>& activity);

private:
	BIND(ActivityCountdown, daysLabel, dayWord, hoursLabel, minutesLabel, timeObject, overLabel)

	Routine countDown(std::optional<Activity> activity);

	Ref<Label> daysLabel, dayWord, hoursLabel, minutesLabel;
	Ref<Node> timeObject; // holds the three
	Ref<Label> overLabel; // takes their place at the end
};
