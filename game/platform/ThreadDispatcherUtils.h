#pragma once

#include "engine/core/Component.h"

#include <functional>
#include <type_traits>
#include <utility>

// Takes work from any thread and does it on the main thread in the next frame, together with whatever that work adds.
class ThreadDispatcherUtils : public engine::Component {
public:
	static ThreadDispatcherUtils& Instance(); // throws if the scene has none
	static bool Exists();

	// A function, which may be a routine.
	template <class Work>
	void Enqueue(Work work) {
		if constexpr (std::is_same_v<std::invoke_result_t<Work>, engine::Routine>)
			add(std::move(work));
		else
			add([work = std::move(work)] {
				work();
				return engine::Routine();
			});
	}

protected:
	void onCreate() override;
	void onUpdate() override;
	void onDestroy() override;

private:
	using Work = std::function<engine::Routine()>;
	static void add(Work work);
	static engine::Routine run(Work work);
};
