#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserFootballer4Equipment.h"
#include "game/data/squad/UserFootballer4Formation.h"
#include "game/data/squad/UserFootballer4Sell.h"
#include "game/data/squad/UserFootballer4Trade.h"
#include "game/data/squad/UserFootballer4Update.h"
#include "game/data/squad/UserFootballer4Yuanfen.h"
#include "game/data/squad/UserFootballerWithCard.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class UserFootballerDao : public TableDao<UserFootballer> {
public:
	std::optional<UserFootballer> getUserFootballerById(std::int64_t id) const;
	std::int32_t count4List() const;
	std::int32_t countNormalFootballers() const;
	// How many copies of a card the player owns.
	std::int32_t countByFootballerId(std::int64_t footballerCardId) const;
	std::vector<UserFootballer> queryTeamFootballers() const;
	std::vector<UserFootballer> listByTeamIndex(std::int32_t teamIndex) const;
	std::vector<UserFootballer4Formation> queryNormalFootballersByType(const std::string& teamPosition) const;
	std::vector<UserFootballer> queryOnlineFootballersByType(const std::string& teamPosition) const;
	// Player cards only.
	std::vector<UserFootballer4Equipment> queryOnlineFootballers() const;
	// Player cards that are not foreign aid.
	std::vector<UserFootballer> listCanTrain() const;
	std::vector<UserFootballer> countCanBeAwakeStuffByUserIdAndFootballerCardId(
		std::int64_t userId, std::int64_t footballerCardId, std::int64_t id) const;
	std::optional<UserFootballer> getCurrentFootballerCard4Equipment() const;
	std::optional<UserFootballer> getBestActiveFootballer() const;
	std::optional<UserFootballer> getBestNormalUserFootballer(const std::string& positionType) const;
	std::optional<UserFootballer4Yuanfen> getByFootballerId4Yuanfen(std::int64_t footballerId) const;
	std::optional<UserFootballerWithCard> getUserFootballerWithCardById(std::int64_t id) const;
	std::vector<UserFootballer4Sell> listCanSell() const;
	std::vector<UserFootballer4Trade> listCanTrade() const;
	std::vector<UserFootballer4Update> listAllForeignAids() const;
	// One foreign-aid footballer of the position, chosen at random by the database.
	std::optional<UserFootballerWithCard> selectOneForeignAidUserFootballerByPosition(
		const std::string& position) const;
};
