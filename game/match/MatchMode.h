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

// The match that begins, for all that read it from SceneParameters.
void setPresentMode(MatchMode mode);
// Whether another one can begin: the server has heard of the last. Otherwise it is told now, and so is the player.
bool canBegin(MatchMode mode);

// What a mode wants done once the match is over. All that the modes differ in there stands in one table.
struct MatchEnd {
	Endpoint report;                                              // where the result goes …
	std::vector<std::string> fields;                              // … which tells this, and is signed in that order
	const VhResponseFactory& answer;                              // what it brings …
	std::function<void(GameResultView&, const VHResponse&)> hand; // … to the result screen …
	void (GameResultView::*show)();                               // … which tells it
	const char* next;                                             // the screen after it; null where the match decides

	static const MatchEnd& of(MatchMode mode);
	std::string subject() const {
		return std::string("match ") + report.path;
	} // of the result, while it waits to be sent
};

} // namespace zuqiu
