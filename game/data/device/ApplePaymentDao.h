#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/device/ApplePayment.h"

#include <optional>
#include <string>
#include <vector>

class ApplePaymentDao : public TableDao<ApplePayment> {
public:
	// Those whose next attempt is due.
	std::vector<ApplePayment> listAll() const;
	std::optional<ApplePayment> getByReceipt(const std::string& receipt) const;
	void deleteByReceipt(const std::string& receipt) const;
};
ACCESS(ApplePaymentDao, applePaymentDao)
