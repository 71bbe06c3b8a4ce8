#include "game/screens/activities/ActivityUpgradeRewardCell.h"

void ActivityUpgradeRewardCell::init(const UserActivityDetails& details) {
	ActivityRewardCell::init(details);
	levelLabel->setText(std::to_string(details.target));
}
