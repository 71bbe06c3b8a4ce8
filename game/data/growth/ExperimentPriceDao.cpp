#include "game/data/growth/ExperimentPriceDao.h"

TABLE(ExperimentPrice, .group = TableGroup::GameData, .key = "id")

namespace {

std::int32_t ofQuality(int qualityLevel, std::int32_t red, std::int32_t purple, std::int32_t orange) {
	switch (qualityLevel) {
	case 3:
		return red;
	case 4:
		return purple;
	case 5:
		return orange;
	default:
		return 0;
	}
}

} // namespace

std::int32_t ExperimentPrice::getPriceByQualityLevel(int qualityLevel) const {
	return ofQuality(qualityLevel, redPrice, purplePrice, orangePrice);
}

std::int32_t ExperimentPrice::getCurrentPerRateByQualityLevelAndCardsSize(int qualityLevel, std::int32_t cards) const {
	const std::int32_t base = currentRateAddition;
	return ofQuality(qualityLevel, base + cards * redCurrentPerRate, base + cards * purpleCurrentPerRate,
		base + cards * orangeCurrentPerRate);
}

std::int32_t ExperimentPrice::getUpPerRateByQualityLevelAndCardsSize(int qualityLevel, std::int32_t cards) const {
	const std::int32_t base = upRateAddition;
	return ofQuality(
		qualityLevel, base + cards * redUpPerRate, base + cards * purpleUpPerRate, base + cards * orangeUpPerRate);
}

std::optional<ExperimentPrice> ExperimentPriceDao::getRecordById(std::int64_t id) const {
	return getCachObject<ExperimentPrice>("select * from ExperimentPrice where id=?", id);
}
