#pragma once

#include "game/net/Net.h"
#include "game/net/VhResponseFactory.h"

#include <cstdint>
#include <functional>
#include <string>
#include <vector>

namespace zuqiu {

class GameResultView;

// What a match is played for.
enum class MatchMode : std::uint8_t { Campaign, Tower, Ranking, Arena, League };

// Notes in SceneParameters which kind of match begins, for everything that looks it up there.
void setPresentMode(MatchMode mode);
// Whether another match of this mode can begin: the server must have the result of the last one first. If it hasn't,
// sends it again and tells the player.
bool canBegin(MatchMode mode);

// What a mode does once its match is over. All their differences at that point are in one table.
struct MatchEnd {
	Endpoint report;                                              // where the result is sent
	std::vector<std::string> fields;                              // its fields, in the order they are signed in
	const VhResponseFactory& answer;                              // reads the server's answer
	std::function<void(GameResultView&, const VHResponse&)> hand; // gives it to the result screen
	void (GameResultView::*show)();                               // and has the screen show it
	const char* next;                                             // the next screen; null if it depends on the match

	static const MatchEnd& of(MatchMode mode);
	// The result's name while it waits in the Outbox.
	std::string subject() const { return std::string("match ") + report.path; }
};

} // namespace zuqiu
