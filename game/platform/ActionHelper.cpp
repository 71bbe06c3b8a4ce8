#include "game/platform/ActionHelper.h"

#include "engine/core/Guarded.h"

#include <chrono>
#include <mutex>
#include <queue>
#include <thread>

namespace {

struct ParametricAction {
	ActionHelper::TheAction action;
	std::any parameter;

	void operator()() const {
		engine::guarded("queued work", [&] { action(parameter); });
	}
};

std::mutex lock;
std::queue<ParametricAction> TheActions;

} // namespace

void ActionHelper::QueueOnMainThread(TheAction action, std::any parameter) {
	const std::lock_guard guard(lock);
	TheActions.push({std::move(action), std::move(parameter)});
}

void ActionHelper::QueueOnOtherThread(TheAction action, std::any parameter) {
	std::thread(ParametricAction{std::move(action), std::move(parameter)}).detach();
}

void ActionHelper::ThreadWait(int timeMS) {
	std::this_thread::sleep_for(std::chrono::milliseconds(timeMS));
}

int ActionHelper::GetCount() {
	const std::lock_guard guard(lock);
	return int(TheActions.size());
}

void ActionHelper::onUpdate() {
	ParametricAction next;
	{
		const std::unique_lock guard(lock, std::try_to_lock);
		if (!guard || TheActions.empty()) return;
		next = std::move(TheActions.front());
		TheActions.pop();
	}
	next();
}
