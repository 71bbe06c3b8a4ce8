#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

// A progress bar that shows its numbers: "12/40".
//
//	<include id="goal" file="Prefabs/common/valueBar" size="360 32"/>
//	goal->show(task.done, task.target);
class ValueBar : public ProgressBar {
public:
	void show(std::int64_t value, std::int64_t full);

private:
	BIND(ValueBar, numbers)

	Ref<Label> numbers;
};
