#include "game/app/display/AbilityUtil.h"

#include "engine/core/InterfaceText.h"

std::string AbilityUtil::getAbilityDescriptionName(const std::string& ability) {
	constexpr struct {
		const char* ability;
		const char* key;
	} names[] = {
		{"PHYSICALPOWER", "common.physicalPower"},
		{"STRENGTH", "common.strength"},
		{"DEFENSE", "common.defense"},
		{"TECHNIQUE", "common.technique"},
		{"AGILITY", "common.agility"},
		{"FIGHTING", "common.fighting"},
	};
	for (const auto& name : names)
		if (ability == name.ability) return engine::interfaceText(name.key);
	return {};
}
