#pragma once

#include "game/app/Toolkit.h"

#include "engine/skeleton/Figure.h"

#include <cstdint>
#include <string>

struct RollCost;
struct RollLimit;
struct UserFootballer;
struct UserRoll;
struct UserRollRecord;

// One ability on the re-roll screen: how good the footballer is at it, how much of that re-rolls have given him and how
// far they can go, and what the last one offers.
class RollAbilityView : public Component {
public:
	void showEmpty();
	void show(
		const UserFootballer& footballer, const RollLimit& limit, const UserRoll& rolled, const RollCost& rollCost);
	void updateRollResult(const UserRollRecord& record); // that the player may accept
	void showRollConfirmAnimation();                     // the player has accepted it

protected:
	void onCreate() override;

private:
	BIND(RollAbilityView, type, leftSide, progressLabel, nameLabel, numberLabel, rollLabel, progressSprite,
		abilitySprite, contentObject, bgBottle, levels, skeletonAnimation)

	void updateLevels(const RollCost& rollCost, float progress);

	std::string type; // as the tables name it
	bool leftSide = false;
	std::int32_t offered = 0;
	Ref<Label> progressLabel;
	Ref<Label> nameLabel;
	Ref<Label> numberLabel;
	Ref<Label> rollLabel;
	Ref<Sprite> progressSprite;
	Ref<Sprite> abilitySprite;
	Ref<Node> contentObject;
	Ref<Sprite> bgBottle;
	Ref<Node> levels; // at the bar's foot
	Ref<engine::Figure> skeletonAnimation;
};
