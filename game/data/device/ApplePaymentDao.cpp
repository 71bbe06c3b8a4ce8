#include "game/data/device/ApplePaymentDao.h"

#include "game/data/database/DaoManager.h"

TABLE(ApplePayment, .group = TableGroup::Device, .key = "receipt", .updates = "checkCount, nextCheckTime",
	.indexes = {"receipt"})
ACCESS_OBJECT(ApplePaymentDao, applePaymentDao)

void ApplePaymentDao::deleteByReceipt(const std::string& receipt) const {
	execute("delete from ApplePayment where receipt=?", receipt);
}

std::optional<ApplePayment> ApplePaymentDao::getByReceipt(const std::string& receipt) const {
	return getCachObjectWithoutValidate<ApplePayment>("select * from ApplePayment where receipt=?", receipt);
}
