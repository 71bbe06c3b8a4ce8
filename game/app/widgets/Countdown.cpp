#include "game/app/widgets/Countdown.h"

#include "game/app/display/Amount.h"
#include "game/app/display/ClockText.h"
#include "game/data/time/GameTime.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"

#include <algorithm>

BOUND_MEMBERS(Countdown, around, wide, clock)
BOUND_HANDLERS(Countdown)

void Countdown::countTo(engine::DateTime moment) {
	end = moment;
	counting = left() > 0;
	refresh();
}

void Countdown::count(double seconds) {
	countTo(GameTime::instance().currentTime() + seconds);
}

double Countdown::left() const {
	return end ? std::max(0.0, end - GameTime::instance().currentTime()) : 0;
}

static std::string wideTextOf(double seconds) {
	const auto whole = engine::roundUp<std::int64_t>(seconds);
	constexpr int day = 86400;
	if (whole > day) return countText("common.time.day", whole / day);
	return engine::formatText("{0:00} : {1:00} : {2:00}", whole / 3600, whole / 60 % 60, whole % 60);
}

std::string Countdown::textOf(double seconds) {
	const auto whole = engine::roundUp<std::int64_t>(std::max(0.0, seconds));
	const auto days = whole / 86400, hours = whole / 3600 % 24, minutes = whole / 60 % 60;
	if (days > 0) return interfaceText("common.time.days", days, engine::formatText("{0:00}:{1:00}", hours, minutes));
	const std::string rest = engine::formatText("{0:00}:{1:00}", minutes, whole % 60);
	return hours > 0 ? engine::formatText("{0:00}:", hours) + rest : rest;
}

void Countdown::onUpdate() {
	if (!counting) return;
	refresh();
	if (left() > 0) return;
	counting = false;
	ended(node());
}

void Countdown::refresh() {
	const std::string time = clock ? clockText(left()) : wide ? wideTextOf(left()) : textOf(left());
	const std::string text = around.empty() ? std::string() : interfaceText(around);
	const std::string whole = engine::contains(text, "{0}") ? engine::formatText(text, time) : text + time;
	if (whole != this->text()) setText(whole);
}
