#include "engine/core/Routine.h"

#include <algorithm>
#include <cmath>

namespace engine {

Routine::~Routine() {
	if (handle) handle.destroy();
}

Routine::Handle Routine::await_suspend(Handle waitingRoutine) {
	promise_type& promise = handle.promise();
	promise.waiting = waitingRoutine;
	promise.outer = &waitingRoutine.promise().root();
	promise.outer->innermost = handle;
	return handle;
}

void Routine::await_resume() const {
	if (handle && handle.promise().error) std::rethrow_exception(handle.promise().error);
}

std::coroutine_handle<> Routine::promise_type::End::await_suspend(Handle ended) noexcept {
	const Routine::Handle waiting = ended.promise().waiting;
	if (!waiting) return std::noop_coroutine();
	waiting.promise().root().innermost = waiting;
	return waiting;
}

void FrameWait::await_suspend(Routine::Handle waiting) const {
	Routine::promise_type& root = waiting.promise().root();
	root.innermost = waiting;
	root.frames = frames;
}

FrameWait seconds(double seconds) {
	// The tolerance keeps 0.1 s, which is a little more than a tenth in binary, at 3 frames.
	return {std::max(1, int(std::ceil(seconds * 30 - 1e-4)))};
}

} // namespace engine
