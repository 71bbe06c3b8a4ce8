#include "game/data/device/AccountDao.h"

#include "game/data/database/DaoManager.h"

TABLE(Account, .group = TableGroup::Device, .updates = "vendorId, username, password, userId, uid")
ACCESS_OBJECT(AccountDao, accountDao)

std::optional<Account> AccountDao::getAccount() const {
	return getCachObjectWithoutValidate<Account>("select * from Account");
}
