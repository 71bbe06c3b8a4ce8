#pragma once

#include <cstdint>

// "charactorDetail": a footballer's card. With user footballer id 0 it shows a card that the player may not own.
class FootballerDetailScreen {
public:
	virtual ~FootballerDetailScreen() = default;
	virtual void preInit(
		std::int64_t userFootballerId, std::int64_t cardId, bool canUpgradeSkill, bool showOperations) = 0;
};
