#pragma once

#include <cstdint>

namespace engine {

// The keys that the game uses. `Escape` is also a phone's back key.
enum class Key : std::uint8_t { Escape, Return, Space, J, K, One, Two, Three, Count };

class Keys {
public:
	static Keys& current();

	void down(Key key); // reported by a window or a test, acted on in the frame's input step
	void up(Key key);
	void step();

	bool isDown(Key key) const { return held & bit(key); }
	bool wentDown(Key key) const { return pressed & bit(key); } // in this frame
	bool wentUp(Key key) const { return released & bit(key); }

private:
	static std::uint16_t bit(Key key) { return std::uint16_t(1u << unsigned(key)); }
	std::uint16_t held = 0, pressed = 0, released = 0;
	std::uint16_t nextDown = 0, nextUp = 0;
};

} // namespace engine
