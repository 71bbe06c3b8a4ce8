#include "game/net/VHResponse.h"

engine::Routine VHResponse::responseSuccess() {
	co_await engine::nextFrame();
}
