#include "game/screens/league/LeagueReportCell.h"

#include "engine/core/Text.h"

std::string LeagueReportCell::markOwn(const std::string& text, const std::string& ownTeam) {
	constexpr std::size_t tagLength = 8; // "[FFC93C]"
	if (ownTeam.empty()) return text;
	std::vector<std::string> lines = engine::split(text, "\n");
	for (std::string& line : lines)
		for (std::size_t name = line.find(ownTeam); name != std::string::npos; name = line.find(ownTeam, name + 1)) {
			if (name < tagLength || line[name - tagLength] != '[' || line[name - 1] != ']') continue;
			const std::size_t end = name + ownTeam.size(), next = line.find('[', end);
			const bool goesOn = next != std::string::npos && next > end && line.substr(next, 3) == "[-]";
			if (goesOn) continue; // another team's name begins like the player's
			line.replace(name - tagLength, tagLength, "[22AC38]");
			break;
		}
	return engine::join(lines, "\n");
}
