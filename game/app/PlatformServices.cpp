#include "game/app/PlatformServices.h"

namespace {

std::unique_ptr<PlatformServices>& installed() {
	static auto services = std::make_unique<PlatformServices>();
	return services;
}

} // namespace

PlatformServices& PlatformServices::current() {
	return *installed();
}

void PlatformServices::install(std::unique_ptr<PlatformServices> services) {
	installed() = std::move(services);
}

void PlatformServices::doLogin(const std::string&, const std::string&, const std::string&, LoginCallback callback) {
	callback({});
}

void PlatformServices::refreshUserInfo(LoginCallback callback) {
	callback({});
}
