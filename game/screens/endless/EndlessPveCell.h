#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

class EndlessPveView;

// A floor of the endless challenge, with its captain's head. VIPs can skip their current floor here.
class EndlessPveCell : public Component {
public:
	void init(std::int32_t index, std::int32_t currentIndex, EndlessPveView& screen);

private:
	BIND(EndlessPveCell, kapaiSprite, kapaiBgSprite, nameLabel, selectedObject, lockObject, vipSkipObject, box)
	HANDLERS(EndlessPveCell, onClickVipSkip)

	void onClickVipSkip();

	Ref<Sprite> kapaiSprite, kapaiBgSprite;
	Ref<Label> nameLabel;
	Ref<Node> selectedObject, lockObject, vipSkipObject;
	Ref<Node> box; // a reward waits
	Ref<EndlessPveView> endlessPveView;
};
