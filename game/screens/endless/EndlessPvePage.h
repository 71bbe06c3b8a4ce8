#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

class EndlessPveView;

// Five floors of the endless challenge, side by side.
class EndlessPvePage : public Component {
public:
	void init(int pageCount, std::int32_t currentIndex, float width, EndlessPveView& screen);

protected:
	void onStart() override;

private:
	BIND(EndlessPvePage, table)

	Ref<Grid> table;
	int pageCount = 0; // from 0
	std::int32_t currentIndex = 0;
	Ref<EndlessPveView> endlessPveView;
};
