#include "game/data/device/VHSettingDao.h"

#include "game/data/database/DaoManager.h"

TABLE(VHSetting, .group = TableGroup::Device)
ACCESS_OBJECT(VHSettingDao, vhSettingDao)

std::optional<VHSetting> VHSettingDao::getSetting() const {
	return getCachObject<VHSetting>("select * from VHSetting");
}
