#include "game/data/device/VHSettingDao.h"

TABLE(VHSetting, .group = TableGroup::Device, .hasOneRow = true)

VHSetting VHSetting::createInstance() {
	VHSetting setting;
	setting.musicEffect = setting.music = setting.msgNotify = true;
	return setting;
}

std::optional<VHSetting> VHSettingDao::getSetting() const {
	return getCachObject<VHSetting>("select * from VHSetting");
}
