#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"

#include <cstdint>
#include <string>

namespace zuqiu {

// The badge of a bond in its side's row. It lights up while the bond acts.
class YuanfenModel : public engine::Component {
public:
	int quality = 0;          // of the stone
	int index = 0;            // its slot
	std::int64_t stoneId = 0; // its kind

	void reset();                                   // dark
	void setTrigger(bool isTrigger, bool playOnce); // once: it goes dark again by itself
	void setProgress(float progress);               // lit, with this part of the stone drained
	void setEffect(const std::string& effect);      // such as "+15%"

private:
	void wentOut() { setTrigger(false, false); }

	bool glows = false; // until it is switched off

	engine::Ref<engine::Sprite> yuanfenFg; // the stone
	engine::Ref<engine::Sprite> bgBg;
	engine::Ref<engine::Sprite> sign; // of its bond
	engine::Ref<engine::Figure> bgFg; // its glow
	engine::Ref<engine::Label> effectLabel;
	engine::Ref<engine::Sprite> titleSprite; // the slot's number

	BIND(YuanfenModel, yuanfenFg, bgBg, sign, bgFg, effectLabel, titleSprite)
};

} // namespace zuqiu
