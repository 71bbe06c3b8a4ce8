#pragma once

#include "game/data/config/LocaleMessage.h"
#include "game/data/database/TableDao.h"

#include <optional>
#include <string>

class LocaleMessageDao : public TableDao<LocaleMessage> {
public:
	std::optional<LocaleMessage> getMessage(const std::string& key) const;
};
ACCESS(LocaleMessageDao, localeMessageDao)
