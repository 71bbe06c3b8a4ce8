#pragma once

#include "engine/core/InterfaceText.h"

#include <string>

// Texts that belong to the game's tables, found by the message keys that the rows hold, and a few fixed ones.
class LocalizationUtil {
public:
	// The key itself if the message table has no such row.
	static std::string getStringFromDB(const std::string& key);

	static constexpr engine::InterfaceText PVE_POWER{"common.pve.power"};
	static constexpr engine::InterfaceText PVP_POWER{"common.pvp.power"};
	static constexpr engine::InterfaceText POWER_PROP_CONFIRM{"prop.powerPropConfirm"};
	static constexpr engine::InterfaceText PHYSICAL_POWER{"common.physicalPower"};
	static constexpr engine::InterfaceText STRENGTH{"common.strength"};
	static constexpr engine::InterfaceText DEFENSE{"common.defense"};
	static constexpr engine::InterfaceText TECHNIQUE{"common.technique"};
	static constexpr engine::InterfaceText AGILITY{"common.agility"};
	static constexpr engine::InterfaceText FIGHTING{"common.fighting"};
};
