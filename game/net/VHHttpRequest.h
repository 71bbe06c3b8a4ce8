#pragma once

#include "engine/http/HttpClient.h"
#include "game/net/Veil.h"
#include "game/net/VhResponseFactory.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>

using engine::FormFields;

// A request to the game server; an `Answer` sends it and waits. All take one road, whatever they expect:
//	the answer is read on a worker thread;
//	what a successful one brought is stored, or a failed one is explained to the player;
//	the sender is told, once, whatever happened.
struct VHHttpRequest {
	const VhResponseFactory& expected;
	std::string url;
	std::optional<FormFields> postData; // none: a GET
	bool isLoadTexture = false;
	std::weak_ptr<Veil> veil; // lifted before a failure is explained; else by whoever waits
	std::function<void(std::shared_ptr<const VHResponse>)> responseDelegate;

	static void send(VHHttpRequest request);
};
