#pragma once

#include "engine/http/Address.h"
#include "game/app/MainController.h"
#include "game/app/display/Amount.h"
#include "game/net/ListField.h"

#include <algorithm>
#include <cstdint>
#include <string>
#include <vector>

// For lists whose rows the player ticks: `selected` says whether a row is ticked. A box above the list stands for all
// rows of one kind; it is ticked while all of these are.

template <class Row, class Kind>
bool areAllTicked(const std::vector<Row>& rows, Kind isOfKind) {
	bool any = false;
	for (const Row& row : rows) {
		if (!isOfKind(row)) continue;
		if (!row.selected) return false;
		any = true;
	}
	return any;
}

template <class Row, class Kind>
void tickAll(std::vector<Row>& rows, Kind isOfKind, bool ticked) {
	for (Row& row : rows)
		if (isOfKind(row)) row.selected = ticked;
}

template <class Row>
void toggleTick(std::vector<Row>& rows, std::int64_t id) {
	for (Row& row : rows)
		if (row.ufbId == id) row.selected = !row.selected;
}

// Restores the ticks after the rows have been read again.
template <class Row>
void tickAgain(std::vector<Row>& rows, const std::vector<Row>& before) {
	for (const Row& row : before)
		if (row.selected) toggleTick(rows, row.ufbId);
}

// For when many are ticked at once: most of them may be out of sight.
template <class Row>
void tellHowManyLeave(const std::vector<Row>& rows) {
	const auto leaving = std::ranges::count_if(rows, [](const Row& row) { return row.selected && row.isQiuyuan(); });
	if (leaving > 0) MainController::instance().showToastMessage(countText("footballers.leaving", leaving));
}

// The ticked footballers, as fields of a request.
template <class Row>
engine::FormFields tickedFootballers(const std::vector<Row>& rows) {
	engine::FormFields form;
	for (const Row& row : rows)
		if (row.selected) form.emplace_back(listField("userFootballerIds", form.size()), std::to_string(row.ufbId));
	return form;
}
