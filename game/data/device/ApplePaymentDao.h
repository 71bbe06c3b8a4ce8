#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/device/ApplePayment.h"

#include <optional>
#include <string>

class ApplePaymentDao : public TableDao<ApplePayment> {
public:
	void deleteByReceipt(const std::string& receipt) const;
	std::optional<ApplePayment> getByReceipt(const std::string& receipt) const;
};
