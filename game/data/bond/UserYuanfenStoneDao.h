#pragma once

#include "game/data/bond/UserYuanfenStoneView.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserYuanfenStoneDao : public TableDao<UserYuanfenStone> {
public:
	std::int32_t countAll() const;
	// Those in the bag: first the ones with every footballer owned, then by quality.
	std::vector<UserYuanfenStoneView> listAllNormal() const;
	std::vector<UserYuanfenStoneView> listNormalByQuality(std::int32_t quality) const;
	std::optional<UserYuanfenStoneView> getNormalFirst() const;
	// By slot.
	std::vector<UserYuanfenStoneView> listAllActive() const;
	// Active ones before those in the bag.
	std::optional<UserYuanfenStoneView> getFirst() const;
	std::optional<UserYuanfenStoneView> getById(std::int64_t id) const;
};
ACCESS(UserYuanfenStoneDao, userYuanfenStoneDao)
