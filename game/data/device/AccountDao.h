#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/device/Account.h"

class AccountDao : public TableDao<Account> {
public:
	std::optional<Account> getAccount() const;
	std::int64_t userId() const; // of the player who logged in last; 0 before the first login
	// `update` leaves the platform as it is.
	void updatePlatform(const Account& account) const;
	// How this device logs in from now on. An empty argument keeps the current value.
	void changeCredentials(const std::string& username, const std::string& password) const;
};
ACCESS(AccountDao, accountDao)
