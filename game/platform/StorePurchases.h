#pragma once

#include "engine/core/Routine.h"

#include <string>

struct ApplePayment;

// Purchases in a phone's own store. The device keeps each receipt until the server has accepted it. This build sells
// through its distribution channel and starts none of this.
class StorePurchases {
public:
	static void applePaySuccess(const std::string& receipt);
	static void applePayFailed(const std::string& msg);
	static engine::Routine _applePayNotifyLoop(); // resends what the server has not accepted yet

private:
	static engine::Routine _applePayNotify(ApplePayment payment);
	static void accepted(const ApplePayment& payment);
};
