#include "game/app/rewards/RewardDetailCell.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/ColorUtils.h"
#include "game/app/display/KapaiUtil.h"
#include "game/app/display/StonePicture.h"
#include "game/app/roles/FootballerDetailScreen.h"
#include "game/data/bond/YuanfenStoneDao.h"
#include "game/data/equipment/EquipmentDao.h"
#include "game/data/reward/RewardDetail.h"
#include "game/data/reward/RewardType.h"
#include "game/data/shop/PropDao.h"
#include "game/data/squad/FootballerCardDao.h"

BOUND_MEMBERS(RewardDetailCell, rewardSprite, rewardLabel, countLabel, chanceLabel, kapaiBgSprite, spallSprite)
BOUND_HANDLERS(RewardDetailCell, clickDetail)

namespace {

// What needs no record: an icon and two texts.
constexpr struct {
	const char* type;
	const char* sprite;
	const char* title;
	const char* description;
} plain[] = {
	{RewardType::COIN, "prop_gold", "common.gold", "common.gold.des"},
	{RewardType::CASH_COIN, "prop_cash", "common.cash", "common.cash.des"},
	{RewardType::SPIRIT, "prop_spirit", "common.spirit", "common.spirit.des"},
	{RewardType::HONOR_POINT, "prop_honor_point", "common.honorPoint", "common.honorPoint.des"},
	{RewardType::WILL, "prop_will", "common.will", "common.will.des"},
	{RewardType::POPU, "prop_popu", "common.popu", "common.popu.des"},
	{RewardType::SOUL, "prop_qiuhun", "common.soul", "common.soul.des"},
	{RewardType::GONGXIAN, "prop_gongxian", "common.gongxian", "common.gongxian.des"},
	{"CONSORTIUM_EXCHANGE", "prop_gongxian", "common.gongxian", "common.gongxian.des"}, // another name for it
	{RewardType::EXP, "prop_exp", "common.exp", "common.exp"},
};

// The prop that describes the bond stones of one colour.
std::int64_t stoneProp(std::int64_t color) {
	return color == 1 ? Prop::YUANFEN_ORANGE : color == 2 ? Prop::YUANFEN_PURPLE : Prop::YUANFEN_RED;
}

} // namespace

void RewardDetailCell::initCell(const RewardDetail& reward) {
	initCell(reward.amount, reward.type, reward.linkId);
	showChance(reward);
}

void RewardDetailCell::initCellWithOutShowCount(const RewardDetail& reward) {
	initCell(reward.amount, reward.type, reward.linkId, false);
	showChance(reward);
}

void RewardDetailCell::showChance(const RewardDetail& reward) {
	if (!chanceLabel) return;
	chanceLabel->setActive(reward.isLuck());
	chanceLabel->setText(std::to_string(reward.percent) + "%");
}

void RewardDetailCell::initCell(std::int64_t amount, const std::string& type, std::int64_t linkId, bool showCount) {
	delType = type;
	this->linkId = linkId;
	kapaiBgSprite->setActive(false);
	spallSprite->setActive(false);
	if (chanceLabel) chanceLabel->setActive(false);
	countLabel->setActive(showCount);
	if (showCount) countLabel->setText(std::to_string(amount));
	for (const auto& entry : plain)
		if (type == entry.type)
			return describe(entry.sprite, interfaceText(entry.title), interfaceText(entry.description));
	showLinked();
}

void RewardDetailCell::describe(const std::string& sprite, const std::string& title, const std::string& description) {
	initSprite(sprite);
	rewardLabel->setText(title);
	cellTitle = title;
	cellDesc = description;
}

// If the record is missing, the cell keeps what it held.
void RewardDetailCell::showLinked() {
	if (delType == RewardType::PROP) {
		if (const auto prop = DaoManager::propDao->getById(linkId))
			describe("prop_" + std::to_string(prop->iconId), prop->localizedName(), prop->localizedDes());
	} else if (delType == RewardType::EQUIP) {
		if (const auto equipment = DaoManager::equipmentDao->getById(linkId))
			describe(
				"zhuangbei_" + std::to_string(equipment->id), equipment->localizedName(), equipment->localizedDesc());
	} else if (delType == RewardType::YUANFEN_STONE) {
		if (const auto stone = DaoManager::yuanfenStoneDao->getById(linkId))
			describe(stonePicture(*stone), stone->localizedName(), stone->localizedTip());
	} else if (delType == RewardType::YUANFEN) {
		if (const auto prop = DaoManager::propDao->getById(stoneProp(linkId)))
			describe("stoneBg_" + std::to_string(linkId), prop->localizedName(), prop->localizedDes());
	} else if (delType == RewardType::FOOTBALLER || delType == RewardType::SPALL) {
		if (const auto card = DaoManager::footballerCardDao->getById(linkId)) showCard(*card);
	}
}

void RewardDetailCell::showCard(const FootballerCard& card) {
	const bool fragment = delType == RewardType::SPALL;
	kapaiBgSprite->setActive(true);
	kapaiBgSprite->setSprite("kapai_bg_WHITE");
	kapaiBgSprite->color = ColorUtils::loadTeamFormationColor(card.qualityType);
	spallSprite->setActive(fragment);
	describe(KapaiUtil::loadSmallKapai(card.id), card.localizedName(),
		fragment ? card.localizedSpallTip() : card.localizedCardTip());
}

void RewardDetailCell::narrow(float width) {
	auto& cell = *get<Widget>();
	if (width >= cell.width()) return;
	cell.setSize({width, cell.height()});
	rewardLabel->setSize({width - 6, 0});
}

bool RewardDetailCell::isFootballerCard(std::int64_t footballerCardId) const {
	const auto card = DaoManager::footballerCardDao->getById(footballerCardId);
	return card && card->isQiuyuan();
}

void RewardDetailCell::clickDetail() {
	if (delType == RewardType::FOOTBALLER && isFootballerCard(linkId))
		doShowFootBallerDetail();
	else if (!cellTitle.empty() && !cellDesc.empty())
		MainController::instance().showDescription(
			cellTitle, interfaceText("common.item.tip.desc"), cellDesc, rewardSprite->sprite());
}

void RewardDetailCell::doShowFootBallerDetail() {
	MainController& main = MainController::instance();
	if (auto* detail = main.popViewAs<FootballerDetailScreen>(VHConstanString::VIEW_CHARACTOR_DETAIL))
		detail->preInit(0, linkId, false, false);
}
