#include "game/data/config/LocaleMessageDao.h"

TABLE(LocaleMessage, .group = TableGroup::GameData, .indexes = {"unique key"})

std::optional<LocaleMessage> LocaleMessageDao::getMessage(const std::string& key) const {
	return getCachObjectWithoutValidate<LocaleMessage>("select * from LocaleMessage where key=?", key);
}
