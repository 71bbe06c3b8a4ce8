#include "game/data/shop/PropDao.h"

#include "engine/core/Numbers.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/texts/LocalizationUtil.h"

FIELDS_OF(Prop, id, name, des, sellPrice, showInPropList, rewardId, type, canUse, useLevel, iconId)

TABLE(Prop, .group = TableGroup::GameData, .key = "id", .indexes = {"type"})

std::string Prop::getUseDes() const {
	const std::string power = isHuifuPve() ? LocalizationUtil::PVE_POWER : LocalizationUtil::PVP_POWER;
	return engine::formatText(LocalizationUtil::POWER_PROP_CONFIRM.text(), localizedName(), restoredPower(), power);
}

std::int64_t Prop::restoredPower() const {
	const auto items = DaoManager::rewardDetailDao->listByRewardId(rewardId);
	return items.empty() ? 40 : items.front().amount;
}

std::optional<Prop> PropDao::getById(std::int64_t id) const {
	return getCachObject<Prop>("select * from Prop where id=?", id);
}

std::vector<Prop> PropDao::listByType(const std::string& type) const {
	return queryCachObject<Prop>("select * from Prop where type=?", type);
}
