#include "game/data/texts/LocalizationUtil.h"

#include "engine/core/Log.h"
#include "game/data/config/LocaleMessageDao.h"

std::string LocalizationUtil::getStringFromDB(const std::string& key) {
	if (const auto message = DaoManager::localeMessageDao->getMessage(key)) return message->message;
	engine::logOnce("key not found for " + key);
	return key;
}
