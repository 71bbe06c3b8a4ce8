#include "engine/core/MainQueue.h"

#include "engine/core/Guarded.h"

#include <mutex>
#include <utility>
#include <vector>

namespace engine {

namespace {

struct Queue {
	std::mutex guard;
	std::vector<std::function<void()>> waiting;

	std::vector<std::function<void()>> take() {
		const std::scoped_lock lock(guard);
		return std::exchange(waiting, {});
	}
};

Queue& queue() {
	static auto* const instance = new Queue; // threads may still post while the program ends
	return *instance;
}

} // namespace

void MainQueue::post(std::function<void()> work) {
	const std::scoped_lock lock(queue().guard);
	queue().waiting.push_back(std::move(work));
}

void MainQueue::run() {
	for (const auto& work : queue().take()) guarded("work from another thread", work);
}

void MainQueue::clear() {
	queue().take();
}

} // namespace engine
