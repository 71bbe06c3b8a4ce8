#include "game/data/device/ApplePaymentDao.h"

#include "game/data/time/GameTime.h"

TABLE(ApplePayment, .group = TableGroup::Device, .key = "receipt", .updates = "checkCount, nextCheckTime")

std::vector<ApplePayment> ApplePaymentDao::listAll() const {
	return queryCachObjectWithoutValidate<ApplePayment>(
		"select * from ApplePayment where nextCheckTime<?", GameTime::instance().currentTime());
}

std::optional<ApplePayment> ApplePaymentDao::getByReceipt(const std::string& receipt) const {
	return getCachObjectWithoutValidate<ApplePayment>("select * from ApplePayment where receipt=?", receipt);
}

void ApplePaymentDao::deleteByReceipt(const std::string& receipt) const {
	table().remove(receipt);
}
