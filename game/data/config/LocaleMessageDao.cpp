#include "game/data/config/LocaleMessageDao.h"

#include "game/data/database/DaoManager.h"

TABLE(LocaleMessage, .group = TableGroup::GameData, .indexes = {"unique key"})
ACCESS_OBJECT(LocaleMessageDao, localeMessageDao)

std::optional<LocaleMessage> LocaleMessageDao::getMessage(const std::string& key) const {
	return getCachObjectWithoutValidate<LocaleMessage>("select * from LocaleMessage where key=?", key);
}
