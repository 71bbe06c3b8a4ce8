#pragma once

#include "tools/balance/Client.h"

#include <cstddef>
#include <cstdint>

// Which match to play next: every mode that has opened has its turn, the campaign more often, against opponents whom the
// team can beat.
class Fixtures {
public:
	explicit Fixtures(Client& client) : client(client) {}

	// False where nothing can be played any more today.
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
