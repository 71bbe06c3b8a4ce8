#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/IllustratedHandbook.h"
#include "game/data/squad/IllustratedHandbookInfo.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class IllustratedHandbookDao : public TableDao<IllustratedHandbook> {
public:
	std::int32_t countAll() const;
	// The cards of a quality and a position, or of any, the best first.
	std::vector<IllustratedHandbookInfo> listByOptions(
		const std::optional<std::string>& qualityType, const std::optional<std::string>& position) const;
};
ACCESS(IllustratedHandbookDao, illustratedHandbookDao)
