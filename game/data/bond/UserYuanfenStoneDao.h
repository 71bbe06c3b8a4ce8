#pragma once

#include "game/data/bond/UserYuanfenStone.h"
#include "game/data/bond/UserYuanfenStoneView.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserYuanfenStoneDao : public TableDao<UserYuanfenStone> {
public:
	std::int32_t countAll() const;
	// The stones not activated, those whose members are all owned first, then by quality number (orange 1 first.
	std::vector<UserYuanfenStoneView> listAllNormal() const;
	std::vector<UserYuanfenStone> listNormalByQuality(std::int32_t quality) const;
	// The activated stones in slot order.
	std::vector<UserYuanfenStone> listAllActive() const;
	// Activated stones first (by slot.
	std::optional<UserYuanfenStoneView> getFirst() const;
	std::optional<UserYuanfenStoneView> getNormalFirst() const;
};
