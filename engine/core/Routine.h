#pragma once

#include <coroutine>
#include <exception>
#include <utility>

namespace engine {

// A function that can wait: for the next frame, for some seconds of game time, or for another routine. It belongs to
// the component that starts it (Component::start) and pauses while that component's node is inactive. Arguments are
// taken by value.
class Routine {
public:
	struct promise_type;
	using Handle = std::coroutine_handle<promise_type>;

	Routine() = default;
	Routine(Routine&& other) noexcept : handle(std::exchange(other.handle, nullptr)) {}
	Routine& operator=(Routine&& other) noexcept {
		std::swap(handle, other.handle);
		return *this;
	}
	~Routine();

	// co_await someRoutine(): runs it as part of the waiting one.
	bool await_ready() const { return !handle || handle.done(); }
	Handle await_suspend(Handle waiting);
	void await_resume() const;

	explicit operator bool() const { return bool(handle); }

private:
	friend class RoutineRunner;
	explicit Routine(Handle handle) : handle(handle) {}
	Handle handle;
};

// A wait of that many frames, at least one.
struct FrameWait {
	int frames = 1;

	bool await_ready() const { return false; }
	void await_suspend(Routine::Handle waiting) const;
	void await_resume() const {}
};

inline FrameWait nextFrame() {
	return {};
}
// 30 frames a second, rounded up with a small tolerance: seconds(0.1) is 3 frames.
FrameWait seconds(double seconds);

struct Routine::promise_type {
	Handle waiting;        // the routine that waits for this one
	promise_type* outer{}; // the outermost of the chain, which holds the next two members
	Handle innermost;
	int frames = 0;
	std::exception_ptr error;

	promise_type& root() { return outer ? *outer : *this; }

	Routine get_return_object() { return Routine(Handle::from_promise(*this)); }
	std::suspend_always initial_suspend() const { return {}; }
	// Resumes the routine that waits for this one.
	struct End {
		bool await_ready() noexcept { return false; }
		std::coroutine_handle<> await_suspend(Handle ended) noexcept;
		void await_resume() noexcept {}
	};
	End final_suspend() noexcept { return {}; }
	void return_void() const {}
	void unhandled_exception() { error = std::current_exception(); }
};

} // namespace engine
