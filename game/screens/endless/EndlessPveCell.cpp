#include "game/screens/endless/EndlessPveCell.h"

#include "game/app/display/CardPictures.h"
#include "game/app/display/ColorUtils.h"
#include "game/app/display/KapaiUtil.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/squad/TollgateFootballerCardDao.h"
#include "game/screens/endless/EndlessPveView.h"

void EndlessPveCell::init(std::int32_t index, std::int32_t currentIndex, EndlessPveView& screen) {
	endlessPveView = &screen;
	const auto tollgate = DaoManager::endlessTollgateDao->getByIndex(index);
	setActive(tollgate.has_value()); // the tower has a top
	if (!tollgate) return;

	const bool isCurrent = index == currentIndex, isLocked = index > currentIndex;
	vipSkipObject->setActive(isCurrent && screen.canVipSkip());
	nameLabel->setText(tollgate->localizedName());
	selectedObject->setActive(isCurrent);
	lockObject->setActive(isLocked);
	box->setActive(index >= currentIndex && tollgate->rewardId != 0);
	const auto captain = DaoManager::tollgateFootballerCardDao->getById(tollgate->captainId);
	if (!captain) return;
	kapaiSprite->setSprite(opponentPicture + KapaiUtil::loadSmallKapai(captain->figureFootballerCardId));
	kapaiSprite->color = isLocked ? Color::hex(0x333333) : Color();
	kapaiBgSprite->setSprite("kapai_bg_WHITE");
	kapaiBgSprite->color = ColorUtils::loadTeamFormationColor(captain->qualityType);
}

void EndlessPveCell::onClickVipSkip() {
	endlessPveView->clickVipPass();
}
