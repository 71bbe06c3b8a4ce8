#pragma once

#include "tools/balance/Client.h"

#include <cstddef>
#include <cstdint>

// Chooses the next match and plays it: every mode that has opened has its turn, the campaign more often, against
// opponents that the team can beat.
class Fixtures {
public:
	explicit Fixtures(Client& client) : client(client) {}

	// False if nothing more can be played today.
	bool play();

	std::int64_t grade = 0; // the best reached in the ranking
	std::int64_t floor = 0; // the highest won

private:
	bool playCampaign();
	bool playDaily(); // elite, coin and experience matches
	bool playRanking();
	bool playArena();
	bool playLeague();
	bool climb(); // a floor of the endless challenge

	Client& client;
	std::size_t turn = 0;
};
