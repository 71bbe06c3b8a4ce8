#pragma once

#include "engine/core/Stage.h"
#include "engine/input/Touch.h"

#include <initializer_list>

// Presses, moves and lifts a finger, with a frame for each.
namespace fingers {

using namespace engine;

inline void frames(int count) {
	for (int i = 0; i < count; ++i) Stage::current().frame();
}

inline void down(Vec2 place, int id = 0) {
	Touch::current().down(id, place);
	frames(1);
}
inline void move(Vec2 place, int id = 0) {
	Touch::current().move(id, place);
	frames(1);
}
inline void up(Vec2 place, int id = 0) {
	Touch::current().up(id, place);
	frames(1);
}
inline void tap(Vec2 place) {
	down(place);
	up(place);
}
inline void drag(std::initializer_list<Vec2> places) {
	down(*places.begin());
	for (const Vec2 place : places) move(place);
	up(*(places.end() - 1));
}

} // namespace fingers
