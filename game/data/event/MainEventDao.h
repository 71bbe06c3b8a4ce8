#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/event/MainEvent.h"

#include <optional>
#include <string>

class MainEventDao : public TableDao<MainEvent> {
public:
	std::optional<MainEvent> getMainEventByType(const std::string& type) const;
};
ACCESS(MainEventDao, mainEventDao)
