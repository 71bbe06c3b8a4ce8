#pragma once

#include "game/app/widgets/BaseAnimationView.h"
#include "game/match/screens/result/ResultRoles.h"

#include <cstdint>

// Shown after a match of the arena's melee: points and place count from their old values to the new ones.
class ArenaMeleeResult : public BaseAnimationView, public zuqiu::ArenaResultPopup {
public:
	void init(std::int64_t beforeIntegral, std::int64_t increaseintegral, std::int64_t beforeRank,
		std::int64_t rankIncrease) override;

private:
	BIND(ArenaMeleeResult, integralLabel, integralChangeLabel, rankLabel, rankChangeLabel)

	Routine countChanges();
	void showIntegral(float rate);
	void showRank(float rate);

	std::int64_t beforeIntegral = 0, increaseintegral = 0;
	std::int64_t beforeRank = 0, rankIncrease = 0; // a smaller number is a better place

	Ref<Label> integralLabel, integralChangeLabel, rankLabel, rankChangeLabel;
};
