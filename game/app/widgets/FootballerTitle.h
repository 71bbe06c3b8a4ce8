#pragma once

#include "game/app/widgets/EvolveStars.h"

#include <cstdint>
#include <string>

struct FootballerCard;
struct UserFootballer;
struct UserFootballerWithCard;

// The nickname that a footballer has earned by his awakenings, with their stars. Those who can't be awakened have none.
class FootballerTitle : public Component {
public:
	// Either may be missing; a card alone is that of a footballer whom the player doesn't own.
	void initTitle(const UserFootballer* userFootballer, const FootballerCard* fc);
	void initTitleUfbwc(const UserFootballerWithCard* ufbwc);
	void fillLabelAndStars(std::int32_t blackCount, std::int32_t yellowCount, const std::string& nickName);

private:
	BOUND(FootballerTitle)

	Ref<Label> nickNameLabel;
	Ref<EvolveStars> stars;
};
