#pragma once

#include "engine/core/Component.h"

#include <any>
#include <functional>

// Takes work from any thread and does one piece of it per frame.
class ActionHelper : public engine::Component {
public:
	using TheAction = std::function<void(const std::any& parameter)>;

	static void QueueOnMainThread(TheAction action, std::any parameter = {});
	static void QueueOnOtherThread(TheAction action, std::any parameter = {});
	static void ThreadWait(int timeMS);
	static int GetCount(); // of pieces waiting

protected:
	void onUpdate() override;
};
