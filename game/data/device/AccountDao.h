#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/device/Account.h"

#include <optional>

class AccountDao : public TableDao<Account> {
public:
	std::optional<Account> getAccount() const;
};
