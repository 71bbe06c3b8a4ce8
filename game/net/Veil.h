#pragma once

#include <cstdint>
#include <utility>

// Keeps the player from touching anything for as long as somebody holds it:
//	const Veil veil;
//	co_await nextFrame(); …
// A request has one of its own, see Answer. It goes with the routine or the screen that holds it.
class Veil {
public:
	enum Look : std::uint8_t {
		none, // the player goes on meanwhile
		loading,
		rankPair,     // an opponent is looked for
		remainActive, // without a time limit; the others give up half a minute after the last one came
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
	int shown; // the number that it has at the main controller; 0: lifted
};
