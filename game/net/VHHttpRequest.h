#pragma once

#include "engine/http/HttpClient.h"
#include "game/net/Net.h"
#include "game/net/RequestNumber.h"
#include "game/net/Veil.h"
#include "game/net/VhResponseFactory.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <utility>

using engine::FormFields;

// A request to the game server; an `Answer` sends it and waits. All take the same path, whatever they expect:
//	the answer is read on a worker thread;
//	what a successful one brought is stored, or a failed one is explained to the player;
//	the sender is told exactly once, whatever happened.
struct VHHttpRequest {
	// Any address will do; an operation of the server is known by its endpoint.
	struct Target {
		Target(std::string url) : url(std::move(url)) {}
		Target(const Endpoint& endpoint) : url(endpoint), shows(endpoint.shows) {}
		std::string url;
		bool shows = false;
	};

	const VhResponseFactory& expected;
	Target target;
	std::optional<FormFields> postData; // none: a GET
	bool isLoadTexture = false;
	std::weak_ptr<Veil> veil; // lifted before a failure is explained, otherwise by whoever waits
	std::function<void(std::shared_ptr<const VHResponse>)> responseDelegate;
	std::optional<RequestNumber> number = {}; // if it may change the player's data
	std::string session = {};                 // in which it was sent
	bool isEnded = false;

	static void send(VHHttpRequest request);
};
