#include "game/screens/shop/PropListCell.h"

#include "game/data/shop/PropDao.h"

void PropListCell::show(const UserProp& prop, bool selected) {
	userProp = prop;
	const auto kind = DaoManager::propDao->getById(prop.propId);
	picture->setSprite("prop_" + std::to_string(kind ? kind->iconId : prop.propId));
	countLabel->setText(std::to_string(prop.count));
	nameLabel->setText(prop.localizedName());
	descLabel->setText(prop.localizedDes());
	descLabel->setSize({prop.canUse ? 190.0f : 320.0f, 0}); // it takes the missing button's place
	useButton->setActive(prop.canUse);
	mark(selected);
}
