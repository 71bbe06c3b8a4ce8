#pragma once

#include <cstdint>

struct UserFootballer;

// "skillDetailView": the first or second skill of a footballer, or of a card that the player may not own.
class SkillDetailScreen {
public:
	virtual ~SkillDetailScreen() = default;
	virtual void preInit(
		const UserFootballer* footballer, std::int64_t cardId, int skillIndex, bool canUpgradeSkill) = 0;
};
