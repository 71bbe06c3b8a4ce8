#include "game/app/widgets/FootballerTitle.h"

#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserFootballerWithCard.h"

BOUND_MEMBERS(FootballerTitle, nickNameLabel, stars)
BOUND_HANDLERS(FootballerTitle)

void FootballerTitle::initTitle(const UserFootballer* userFootballer, const FootballerCard* fc) {
	if (userFootballer && userFootballer->footballerCard)
		fillLabelAndStars(
			userFootballer->footballerCard->maxEvolve, userFootballer->evolveTimes, userFootballer->getNickname());
	else if (fc)
		fillLabelAndStars(fc->maxEvolve, 0, interfaceText("awake.notAwake"));
	else
		setActive(false);
}

void FootballerTitle::initTitleUfbwc(const UserFootballerWithCard* ufbwc) {
	if (ufbwc)
		fillLabelAndStars(ufbwc->maxEvolve, ufbwc->evolveTimes, ufbwc->getNickname());
	else
		setActive(false);
}

void FootballerTitle::fillLabelAndStars(
	std::int32_t blackCount, std::int32_t yellowCount, const std::string& nickName) {
	setActive(blackCount > 0);
	nickNameLabel->setText(nickName);
	stars->show(blackCount, yellowCount);
}
