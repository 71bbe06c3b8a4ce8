#pragma once

#include "engine/core/Component.h"
#include "game/net/Veil.h"

#include <cstdint>
#include <string>

// What requests and their answers ask of the game's main controller, which derives from this. It has to outlive them.
class RequestController {
public:
	static RequestController& current();
	static bool exists();

	virtual engine::Component& component() = 0; // the answers' routines run on it

	virtual void showToastMessage(const std::string& message) = 0;
	// What a failed answer means to the player.
	virtual void responseError(std::int32_t code, const std::string& message) = 0;
	virtual void showFightCapacityChangeAnimation(std::int32_t preCapacity, std::int32_t finalCapacity) = 0;

	virtual void playerDataChanged() {}   // an answer's change is stored
	virtual void playerLoadedAnew() {}    // what a screen shows may be gone
	virtual void gameTablesChanged() {}   // for one, the levels at which screens open
	virtual void rewardsWillBeLoaded() {} // the platform refreshes its push tags then

protected:
	friend class Veil;
	virtual int showVeil(Veil::Look look) = 0; // returns the number to hide it by
	virtual void hideVeil(int number) = 0;

	RequestController();
	virtual ~RequestController();
};
