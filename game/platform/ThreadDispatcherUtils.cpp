#include "game/platform/ThreadDispatcherUtils.h"

#include <atomic>
#include <mutex>
#include <queue>
#include <stdexcept>

namespace {

std::atomic<ThreadDispatcherUtils*> _instance = nullptr;
std::mutex lock;
std::queue<std::function<engine::Routine()>> _executionQueue;

} // namespace

ThreadDispatcherUtils& ThreadDispatcherUtils::Instance() {
	if (!Exists()) throw std::logic_error("The scene needs a ThreadDispatcherUtils.");
	return *_instance;
}

bool ThreadDispatcherUtils::Exists() {
	return _instance != nullptr;
}

void ThreadDispatcherUtils::onCreate() {
	ThreadDispatcherUtils* none = nullptr;
	if (!_instance.compare_exchange_strong(none, this)) remove();
}

void ThreadDispatcherUtils::onDestroy() {
	ThreadDispatcherUtils* self = this;
	_instance.compare_exchange_strong(self, nullptr);
}

void ThreadDispatcherUtils::add(Work work) {
	const std::lock_guard guard(lock);
	_executionQueue.push(std::move(work));
}

void ThreadDispatcherUtils::onUpdate() {
	const auto next = [] {
		const std::lock_guard guard(lock);
		Work work;
		if (!_executionQueue.empty()) {
			work = std::move(_executionQueue.front());
			_executionQueue.pop();
		}
		return work;
	};
	while (Work work = next()) start(run(std::move(work)));
}

engine::Routine ThreadDispatcherUtils::run(Work work) {
	co_await work();
}
