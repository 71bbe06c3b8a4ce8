#include "game/screens/club/AuctionCell.h"

#include "game/data/shop/PropDao.h"

#include <algorithm>

void AuctionCell::initCell(const UserProp& owned) {
	userProp = owned;
	icon->setSprite("prop_" + std::to_string(userProp.prop->iconId));
	countLabel->setText(std::to_string(userProp.count));
	priceLabel->setText(std::to_string(userProp.prop->sellPrice));
	changeSelected(0);
}

bool AuctionCell::changeSelected(int number) {
	const bool tooMany = number != 0 && count + number > userProp.count;
	count = number == 0 ? 0 : std::clamp(count + number, 0, int(userProp.count));
	selectedObject->setActive(count > 0);
	minusLabel->setActive(count > 0);
	minusLabel->setText("-" + std::to_string(count));
	icon->color = count > 0 ? Color::hex(0x666666) : Color();
	return number == 0 || tooMany;
}

Routine AuctionCell::addMore() {
	for (int before = -1; before != count; co_await seconds(0.05)) {
		before = count;
		select(*this);
	}
}

void AuctionDetailCell::initCell(std::int64_t id) {
	propId = id;
	const auto prop = DaoManager::propDao->getById(id);
	icon->setSprite("prop_" + std::to_string(prop ? prop->iconId : id));
}
