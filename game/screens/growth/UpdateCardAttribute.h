#pragma once

#include "game/app/Toolkit.h"
#include "game/data/rules/FootballerGrowth.h"
#include "game/data/squad/UserFootballerWithCard.h"

#include <cstdint>
#include <optional>
#include <vector>

// What a footballer is, and what he is about to become: while something is chosen for him, the panel fades back and
// forth between the two.
class UpdateCardAttribute : public Component {
public:
	void initView(); // shows `userFootballer` as he is
	void stopAnimation();
	// Shows what he is about to become. `goldLimit`: there are enough coins.
	void updateAttribute(const FootballerGrowth& up, std::int64_t consumeGold, bool goldLimit);

	std::optional<UserFootballerWithCard> userFootballer;

protected:
	void onUpdate() override;

private:
	BIND(UpdateCardAttribute, nameLabel, positionLabel, positionSprite, qualitySprite, abilities, abilitiesUp,
		allAttribute, allAttributeUp, level, levelUp, exp, expUp, expSlider, expSliderUp, xiaohaoCoin, chiyouCoin,
		animationContainer, valueObject, valueUpObject, changeInterval)

	void showNobody();
	void showFootballer();
	void reversalAttribute();

	// Six each: agility, technique, strength, defence, saving, stamina.
	std::vector<Ref<Label>> abilities;
	std::vector<Ref<Label>> abilitiesUp;
	Ref<Label> nameLabel;
	Ref<Label> positionLabel;
	Ref<Sprite> positionSprite;
	Ref<Sprite> qualitySprite;
	Ref<Label> allAttribute; // rating
	Ref<Label> allAttributeUp;
	Ref<Label> level;
	Ref<Label> levelUp;
	Ref<Label> exp;
	Ref<Label> expUp;
	Ref<ProgressBar> expSlider;
	Ref<ProgressBar> expSliderUp;
	Ref<Label> xiaohaoCoin; // coins needed, and coins owned
	Ref<Label> chiyouCoin;
	Ref<Widget> animationContainer; // fades
	Ref<Node> valueObject;
	Ref<Node> valueUpObject;

	float changeInterval = 1.5f; // seconds from one to the other
	float lastTime = 0;
	bool doAnimation = false;
	std::int64_t destinelevel = 0; // reached with what is chosen
};
