#include "engine/input/Keys.h"

#include "engine/core/Stage.h"

#include <utility>

namespace engine {

namespace {

const Stage::Part keys([](Stage& stage) {
	Keys::current() = {};
	stage.on(Stage::Step::Input, [] { Keys::current().step(); });
});

} // namespace

Keys& Keys::current() {
	static Keys keys;
	return keys;
}

void Keys::down(Key key) {
	nextUp &= std::uint16_t(~bit(key)); // released and pressed again within a frame: it is still held
	nextDown |= bit(key);
}

void Keys::up(Key key) {
	nextUp |= bit(key);
}

void Keys::step() {
	pressed = std::uint16_t(std::exchange(nextDown, 0) & ~held);
	released = std::uint16_t(std::exchange(nextUp, 0) & (held | pressed));
	held = std::uint16_t((held | pressed) & ~released);
}

} // namespace engine
