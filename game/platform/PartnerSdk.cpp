#include "game/platform/PartnerSdk.h"

#include "game/data/device/ChannelToken.h"

#include "engine/core/MainQueue.h"
#include "engine/device/Device.h"

void PartnerSdk::InitializeApp(const std::string&, const std::string&, engine::Handler<const std::string&> answered) {
	engine::MainQueue::post([answered = std::move(answered)] { answered(partnerUser(engine::Device::id()) + "|1"); });
}

void PartnerSdk::Pay(const std::string&, engine::Handler<const std::string&> answered) {
	engine::MainQueue::post([answered = std::move(answered)] { answered("0|2"); });
}

void PartnerSdk::ExitWithUI(const std::string&, const std::string&) {
	engine::Device::quit();
}
