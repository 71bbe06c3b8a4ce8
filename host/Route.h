#pragma once

#include "engine/json/Json.h"
#include "game/net/TypedResponse.h"
#include "host/Form.h"

#include <string>

class Player;
class Visit;

// What the host does at one path. A route registers itself from its own file:
//
//	VhDataChangeResponse lockFootballer(Player& player, const Form& form) { … return changed(player); }
//	ROUTE("/train/lockFootballer.html", lockFootballer)
//
// It is a transaction: everything it changed is stored, or nothing if it refuses. VISIT_ROUTE is for requests without a
// login or a team; its function takes a Visit in place of the player. A path may end in "*" for any rest.
class Route {
public:
	using Answer = std::string (*)(Visit&, const Form&);

	Route(const char* path, Answer answer);
	static const Route* find(const std::string& path); // null if there is none

	std::string operator()(Visit& visit, const Form& form) const { return answer(visit, form); }

private:
	Answer answer;
};

// A route's answer as JSON, marked as a success.
template <class Response>
std::string succeeded(Response response) {
	response.success = true;
	return engine::toJson(response);
}

Player& playerOf(Visit& visit);               // refuses if nobody is logged in, or there is no team yet
VhDataChangeResponse changed(Player& player); // an answer that only carries what changed
VHResponse saying(std::string message);       // one that only has a text

#define ROUTE(path, function)                                                                                          \
	static const Route function##Route(                                                                                \
		path, [](Visit& visit, const Form& form) { return succeeded(function(playerOf(visit), form)); });
#define VISIT_ROUTE(path, function)                                                                                    \
	static const Route function##Route(                                                                                \
		path, [](Visit& visit, const Form& form) { return succeeded(function(visit, form)); });
// For an answer that isn't JSON.
#define TEXT_ROUTE(path, function)                                                                                     \
	static const Route function##Route(path, [](Visit& visit, const Form& form) { return function(visit, form); });
