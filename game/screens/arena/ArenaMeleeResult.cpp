#include "game/screens/arena/ArenaMeleeResult.h"

#include "engine/core/Log.h"

#include <cstdlib>

void ArenaMeleeResult::init(std::int64_t integral, std::int64_t change, std::int64_t rank, std::int64_t rankChange) {
	beforeIntegral = integral;
	increaseintegral = change;
	beforeRank = rank;
	rankIncrease = rankChange;
	engine::logInfo("arena result: " + std::to_string(integral) + " " + std::to_string(change) + " " +
		std::to_string(rank) + " " + std::to_string(rankChange));
	showIntegral(0);
	showRank(0);
	setActive(true);
	start("count", countChanges());
}

Routine ArenaMeleeResult::countChanges() {
	co_await seconds(0.5);
	for (const auto show : {&ArenaMeleeResult::showIntegral, &ArenaMeleeResult::showRank})
		for (float time = 0; time < baseIncreaseTime;) {
			time += labelIncreaseSecond;
			(this->*show)(time / baseIncreaseTime);
			co_await seconds(labelIncreaseSecond);
		}
	for (const auto& counted : {integralChangeLabel, rankChangeLabel}) counted->setActive(false); // "+0" by now
}

void ArenaMeleeResult::showIntegral(float rate) {
	integralLabel->setText(std::to_string(increaseLabel(rate, increaseintegral, beforeIntegral)));
	const std::int64_t left = increaseLabel(rate, -increaseintegral, increaseintegral);
	integralChangeLabel->setText((left > 0 ? "+" : "") + std::to_string(left));
}

void ArenaMeleeResult::showRank(float rate) {
	rankLabel->setText(std::to_string(increaseLabel(rate, rankIncrease, beforeRank)));
	const std::int64_t left = increaseLabel(rate, -rankIncrease, rankIncrease);
	rankChangeLabel->setText((left > 0 ? "-" : "+") + std::to_string(std::abs(left)));
}
