#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/device/VHSetting.h"

#include <optional>

class VHSettingDao : public TableDao<VHSetting> {
public:
	std::optional<VHSetting> getSetting() const;
};
ACCESS(VHSettingDao, vhSettingDao)
