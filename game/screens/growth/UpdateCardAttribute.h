#pragma once

#include "game/app/Toolkit.h"
#include "game/data/rules/FootballerGrowth.h"
#include "game/data/squad/UserFootballerWithCard.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// A value as it is, and beside it what it is about to become.
class GrowingValue : public Component {
public:
	void show(const std::string& value); // alone
	void growTo(const std::string& value);

private:
	BIND(GrowingValue, now, arrow, then)

	Ref<Label> now, arrow, then;
};

// What a footballer is, and what he is about to become. His two bars of experience share a place, so they fade to and
// fro between each other.
class UpdateCardAttribute : public Component {
public:
	void initView(); // shows `userFootballer` as he is
	void stopAnimation();
	// Shows what he is about to become. `goldLimit`: there are coins enough.
	void updateAttribute(const FootballerGrowth& up, std::int64_t consumeGold, bool goldLimit);

	std::optional<UserFootballerWithCard> userFootballer;

protected:
	void onUpdate() override;

private:
	BIND(UpdateCardAttribute, nameLabel, positionLabel, positionSprite, qualitySprite, abilities, allAttribute, level,
		exp, expSlider, expSliderUp, xiaohaoCoin, chiyouCoin, changeInterval)

	void showNobody();
	void showFootballer();

	std::vector<Ref<GrowingValue>> abilities; // agility, technique, strength, defence, saving, stamina
	Ref<Label> nameLabel;
	Ref<Label> positionLabel;
	Ref<Sprite> positionSprite;
	Ref<Sprite> qualitySprite;
	Ref<GrowingValue> allAttribute; // rating
	Ref<GrowingValue> level;
	Ref<GrowingValue> exp;
	Ref<ProgressBar> expSlider;
	Ref<ProgressBar> expSliderUp;
	Ref<Label> xiaohaoCoin; // coins to pay, and to have
	Ref<Label> chiyouCoin;

	float changeInterval = 1.5f; // seconds from one to the other
	float lastTime = 0;
	bool doAnimation = false;
};
