#include "host/Route.h"

#include "host/Player.h"

#include <map>

namespace {

std::map<std::string, const Route*>& routes() {
	static std::map<std::string, const Route*> all;
	return all;
}

} // namespace

Route::Route(const char* path, Answer answer) : answer(answer) {
	if (!routes().emplace(path, this).second) throw std::logic_error("Two routes answer " + std::string(path) + ".");
}

const Route* Route::find(const std::string& path) {
	const auto& all = routes();
	if (const auto route = all.find(path); route != all.end()) return route->second;
	for (const auto& [pattern, route] : all)
		if (pattern.back() == '*' && path.starts_with(pattern.substr(0, pattern.size() - 1))) return route;
	return nullptr;
}

VHResponse saying(std::string message) {
	VHResponse response;
	response.message = std::move(message);
	return response;
}

VhDataChangeResponse changed(Player& player) {
	VhDataChangeResponse response;
	response.data = player.change();
	return response;
}
