#include "game/screens/shop/PropListView.h"

#include "game/app/MainController.h"
#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/reward/RewardType.h"
#include "game/data/shop/PropDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Growth.h"

#include <map>
#include <vector>

namespace {

struct Amount {
	const char* type;
	std::int64_t RewardResult::*amount;
};
constexpr Amount amounts[] = {{RewardType::COIN, &RewardResult::coin}, {RewardType::CASH_COIN, &RewardResult::cashCoin},
	{RewardType::SPIRIT, &RewardResult::spirit}, {RewardType::HONOR_POINT, &RewardResult::honorPoint},
	{RewardType::EXP, &RewardResult::exp}, {RewardType::POPU, &RewardResult::popu},
	{RewardType::SOUL, &RewardResult::soul}};

} // namespace

void PropListView::onStart() {
	list->spreadColumns();
	initView();
}

void PropListView::initView() {
	const auto props = DaoManager::userPropDao->listUserPropForPropList();
	emptyTip->setActive(props.empty());
	list->cashScroll = true;
	list->fill<PropListCell>("Prefabs/propListCell", props, [this](PropListCell& cell, const UserProp& prop, int) {
		cell.select.clear();
		cell.select.add({this, &PropListView::selectProp});
		cell.use.clear();
		cell.use.add({this, &PropListView::useProp});
		cell.show(prop, prop.propId == selectedProp);
	});
}

void PropListView::selectProp(PropListCell& cell) {
	selectedProp = cell.userProp.propId;
	for (PropListCell* other : list->cellsInSight<PropListCell>()) other->mark(other == &cell);
}

void PropListView::useProp(PropListCell& cell) {
	usedProp = DaoManager::propDao->getById(cell.userProp.propId).value_or(Prop());
	if (!usedProp.isHuifuType()) return start("use", sendUse(usedProp));
	const User user = currentPlayer();
	const bool pvp = usedProp.isHuifuPvp();
	confirmPanel->setActive(true);
	confirmLabel->setText(usedProp.getUseDes());
	confirmSprite->setSprite(pvp ? "pvp_power" : "pve_power");
	powerLabel->setText(std::to_string(pvp ? user.pvpPower : user.pvePower) + "/120");
}

void PropListView::clickOkButton() {
	confirmPanel->setActive(false);
	start("use", sendUse(usedProp));
}

Routine PropListView::sendUse(Prop prop) {
	Answer<UsePropResponse> used(Net::URL_USE_PROP, {{"propId", std::to_string(prop.id)}});
	co_await used;
	if (!used->success) co_return;
	PlatformServices::current().submitConsumptionRecord(prop.localizedName(), 2, 1, 1, 0, 0);
	if (prop.isLiheType())
		showReward(used->data.rewardResult);
	else
		MainController::instance().showToastMessage(interfaceText("prop.use.success"));
	initView();
}

void PropListView::showReward(const RewardResult& result) {
	rewardPanel->setActive(true);
	rewardGrid->node().destroyChildren();
	const auto show = [&](std::int64_t amount, const char* type, std::int64_t linkId) {
		if (amount > 0)
			Layout::create<RewardDetailCell>("Prefabs/rewardDetailCell", &rewardGrid->node())
				.initCell(amount, type, linkId);
	};
	for (const auto& [type, amount] : amounts) show(result.*amount, type, 0);
	for (const UserSpall& spall : result.spalls) show(spall.count, RewardType::SPALL, spall.footballerId);
	for (const UserEquipment& equipment : result.userEquipments) show(1, RewardType::EQUIP, equipment.equipId);
	std::map<std::int64_t, std::int64_t> cards;
	for (const UserFootballer& footballer : result.userFootballers) ++cards[footballer.footballerCardId];
	for (const auto& [card, count] : cards) show(count, RewardType::FOOTBALLER, card);
	for (const UserProp& prop : result.userProps) show(prop.count, RewardType::PROP, prop.propId);
	for (const UserYuanfenStone& stone : result.userYuanfenStones)
		show(1, RewardType::YUANFEN_STONE, stone.yuanfenStoneId);
	rewardGrid->arrange();
}

void PropListView::answerBackKey() {
	if (confirmPanel->isActive())
		clickCancelButton();
	else if (rewardPanel->isActive())
		clickAlertOkButton();
	else
		_clickClose();
}
