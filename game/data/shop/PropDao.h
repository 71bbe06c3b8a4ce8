#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/Prop.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class PropDao : public TableDao<Prop> {
public:
	std::optional<Prop> getById(std::int64_t id) const;
	std::vector<Prop> listByType(const std::string& type) const;
};
ACCESS(PropDao, propDao)
