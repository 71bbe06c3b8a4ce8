#include "game/data/device/VHSettingDao.h"

#include "game/data/database/DaoManager.h"

TABLE(VHSetting, .group = TableGroup::Device, .hasOneRow = true)
ACCESS_OBJECT(VHSettingDao, vhSettingDao)

VHSetting VHSetting::createInstance() {
	VHSetting setting;
	setting.musicEffect = setting.music = setting.msgNotify = true;
	return setting;
}

std::optional<VHSetting> VHSettingDao::getSetting() const {
	return getCachObject<VHSetting>("select * from VHSetting");
}
