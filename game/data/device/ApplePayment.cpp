#include "game/data/device/ApplePayment.h"

#include "game/data/time/GameTime.h"

ApplePayment::ApplePayment(std::int64_t userId_, const std::string& receipt_)
	: userId(userId_), receipt(receipt_), nextCheckTime(GameTime::instance().currentTime()) {}

void ApplePayment::recordNext() {
	++checkCount;
	nextCheckTime = GameTime::instance().currentTime() + checkCount * 60.0;
}
