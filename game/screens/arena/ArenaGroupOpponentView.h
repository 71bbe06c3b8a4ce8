#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/Price.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/PvpUserWithArena.h"

#include <cstdint>

// A team of the player's arena group, to be played against.
class ArenaGroupOpponentView : public Component {
public:
	using StartArenaMatchDelegate = Handler<const PvpUserWithArena&>;

	PvpUserWithArena puwa;
	StartArenaMatchDelegate startMatch;

	void init(const PvpUserWithArena& opponent, std::int64_t power, StartArenaMatchDelegate startMatch);

private:
	BIND(ArenaGroupOpponentView, icon, iconBg, level, teamName, powerCost, section)
	HANDLERS(ArenaGroupOpponentView, clickChallenge)

	void clickChallenge() { startMatch(puwa); }

	Ref<Sprite> icon, iconBg;
	Ref<Label> level, teamName;
	Ref<Price> powerCost;
	Ref<SectionWithStarView> section;
};
