#include "game/app/display/QualityUtil.h"

#include "game/data/equipment/UserEquipment.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballer.h"

#include "engine/core/InterfaceText.h"
#include "engine/core/Text.h"

#include <algorithm>
#include <iterator>

namespace {

constexpr const char* qualities[] = {FootballerCard::QUALITY_WHITE, FootballerCard::QUALITY_GREEN,
	FootballerCard::QUALITY_BLUE, FootballerCard::QUALITY_RED, FootballerCard::QUALITY_PURPLE,
	FootballerCard::QUALITY_ORANGE};

} // namespace

int QualityUtil::getQualityLevel(const std::string& quality) {
	const auto found = std::ranges::find(qualities, quality);
	return found == std::end(qualities) ? 0 : int(found - std::begin(qualities)) + 1;
}

const char* QualityUtil::ofLevel(int level) {
	return qualities[level - 1];
}

int QualityUtil::getEquipmentQualityLevel(const UserEquipment* equipment) {
	return equipment ? getQualityLevel(equipment->qualityType) : 0;
}

int QualityUtil::getFootballerQualityLevel(UserFootballer* footballer) {
	if (!footballer) return 0;
	std::optional<FootballerCard>& card = footballer->footballerCard;
	if (!card) card = DaoManager::footballerCardDao->getById(footballer->footballerCardId);
	return card ? getQualityLevel(card->qualityType) : 0;
}

std::string QualityUtil::getQualityDescriptionName(const std::string& quality) {
	const std::string known = getQualityLevel(quality) ? engine::toLower(quality) : "white";
	return engine::interfaceText("common.quality.color." + known);
}
