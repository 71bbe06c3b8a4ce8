#pragma once

#include <map>
#include <string>

// The user service of an SDK that bundles many stores. This build comes without it, so nobody is signed in and no
// function is supported.
class AnySdk {
public:
	using Parameters = std::map<std::string, std::string>;

	static bool isLogined() { return false; }
	static bool isFunctionSupported(const std::string& /*name*/) { return false; }
	static void callFuncWithParam(const std::string& /*name*/, const Parameters& /*parameters*/ = {}) {}
	static void login(const std::string& /*serverId*/, const std::string& /*loginUrl*/) {}
	static std::string channelId() { return "0"; }

	static void callIfSupported(const std::string& name, const Parameters& parameters = {}) {
		if (isFunctionSupported(name)) callFuncWithParam(name, parameters);
	}
};
