#include "game/data/device/AccountDao.h"

#include "engine/core/Numbers.h"

TABLE(Account, .group = TableGroup::Device, .hasOneRow = true, .keeps = "userPlatform")

std::optional<Account> AccountDao::getAccount() const {
	return getCachObjectWithoutValidate<Account>("select * from Account");
}

std::int64_t AccountDao::userId() const {
	const std::optional<Account> account = getAccount();
	return account ? engine::toInt64(account->userId) : 0;
}

void AccountDao::updatePlatform(const Account& account) const {
	std::optional<Account> stored = getAccount();
	if (!stored) return;
	stored->userPlatform = account.userPlatform;
	execute("update Account set userPlatform=?, checkSum=?", stored->userPlatform, stored->generateCheckSum());
}

void AccountDao::changeCredentials(const std::string& username, const std::string& password) const {
	std::optional<Account> account = getAccount();
	if (!account) return;
	account->change(username, password);
	update(*account);
}
