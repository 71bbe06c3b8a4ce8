#include "game/app/display/QualityUtil.h"

#include "game/data/database/DaoManager.h"
#include "game/data/equipment/EquipmentDao.h"
#include "game/data/equipment/UserEquipment.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballer.h"

#include "engine/core/InterfaceText.h"
#include "engine/core/Text.h"

#include <algorithm>
#include <iterator>

namespace {

constexpr const char* qualities[] = {"WHITE", "GREEN", "BLUE", "RED", "PURPLE", "ORANGE"};

} // namespace

int QualityUtil::getQualityLevel(const std::string& quality) {
	const auto found = std::ranges::find(qualities, quality);
	return found == std::end(qualities) ? 0 : int(found - std::begin(qualities)) + 1;
}

std::string QualityUtil::getQualityDescriptionName(const std::string& quality) {
	const std::string known = getQualityLevel(quality) ? engine::toLower(quality) : "white";
	return engine::interfaceText("common.quality.color." + known);
}
