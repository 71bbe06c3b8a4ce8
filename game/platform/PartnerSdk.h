#pragma once

#include "engine/core/Handler.h"

#include <string>

// A partner platform's SDK. This one stands in for it on a desktop: it signs the device's user in without asking, and
// has no store.
class PartnerSdk {
public:
	// Answers later, with the user's id and a result code: "42|1" is a success.
	static void InitializeApp(
		const std::string& appCode, const std::string& loginKey, engine::Handler<const std::string&> answered);
	// Answers later, with what was paid and a result code: "600|2" is a failure.
	static void Pay(const std::string& payInfo, engine::Handler<const std::string&> answered);
	static void ExitWithUI(const std::string& question, const std::string& button);
};
