#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/Formation.h"

#include <cstdint>
#include <optional>

class FormationDao : public TableDao<Formation> {
public:
	std::optional<Formation> getFormationById(std::int32_t formationId) const;
	std::optional<Formation> limitVipUnlockAll() const;
};
ACCESS(FormationDao, formationDao)
