#include "game/match/bond/YuanfenModel.h"

#include "game/app/display/StonePicture.h"

namespace zuqiu {

void YuanfenModel::reset() {
	bgBg->setSprite("bg_" + std::to_string(quality));
	yuanfenFg->setSprite("stone_" + std::to_string(quality));
	sign->setSprite(stoneSign(stoneId));
	const std::string number = "index_" + std::to_string(index);
	titleSprite->setSprite(engine::Sprite::exists(number) ? number : "");
	setTrigger(false, false);
}

void YuanfenModel::setTrigger(bool isTrigger, bool playOnce) {
	bgFg->setActive(isTrigger);
	yuanfenFg->setActive(isTrigger);
	if (!isTrigger) {
		glows = false;
		return effectLabel->setText("");
	}
	yuanfenFg->fillAmount = 0;
	if (glows) return; // a lasting glow isn't restarted
	glows = !playOnce;
	bgFg->reset();
	const std::string glow = "yuanfenshi_" + std::to_string(quality);
	if (playOnce) {
		bgFg->end.add({this, &YuanfenModel::wentOut});
		bgFg->queue(0, glow, false);
	} else {
		bgFg->set(0, glow, true);
	}
}

void YuanfenModel::setProgress(float progress) {
	setTrigger(true, false);
	if (progress >= 0 && progress <= 1) yuanfenFg->fillAmount = 1 - progress;
}

void YuanfenModel::setEffect(const std::string& effect) {
	effectLabel->setText(effect);
}

} // namespace zuqiu
