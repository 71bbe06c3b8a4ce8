#pragma once

#include <cstdint>
#include <utility>

// Keeps the player from touching anything for as long as it exists:
//	const Veil veil;
//	co_await nextFrame(); …
// A request has one of its own; see Answer. It is lifted along with the routine or the screen that holds it.
class Veil {
public:
	enum Look : std::uint8_t {
		none, // the player goes on meanwhile
		loading,
		rankPair,     // an opponent is looked for
		remainActive, // without a time limit; the others give up half a minute after the last one went up
	};
	explicit Veil(Look look = loading);
	Veil(Veil&& other) noexcept : shown(std::exchange(other.shown, 0)) {}
	Veil& operator=(Veil&& other) noexcept {
		std::swap(shown, other.shown);
		return *this;
	}
	~Veil() { lift(); }

	void lift();

private:
	int shown; // its number at the main controller; 0 once lifted
};
