#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserFootballer4Equipment.h"
#include "game/data/squad/UserFootballer4Formation.h"
#include "game/data/squad/UserFootballer4List.h"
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
	std::vector<UserFootballer4List> query4List() const;

	// The starting line-up in its order, the goalkeeper first.
	std::vector<UserFootballer> queryTeamFootballers() const;
	std::vector<UserFootballer4Formation> queryTeamFootballers4Formation() const;
	std::vector<UserFootballer> listByTeamIndex(std::int32_t teamIndex) const;
	std::optional<UserFootballer> getBestActiveFootballer() const;
	// Change where a footballer plays, in the record and in the table. Whatever else is stored about him stays.
	void putInTeam(UserFootballer& footballer, std::int32_t teamIndex) const;
	void putOnBench(UserFootballer& footballer) const;

	// The reserves of a position, the best first.
	std::vector<UserFootballer4Formation> queryNormalFootballersByType(const std::string& teamPosition) const;
	// The best of them whose card isn't in the line-up already.
	std::optional<UserFootballer> getBestNormalUserFootballer(const std::string& positionType) const;
	// Everybody of a position, each card once, as its strongest copy.
	std::vector<UserFootballer> queryOnlineFootballersByType(const std::string& teamPosition) const;
	std::vector<UserFootballer4Equipment> queryOnlineFootballers() const;
	// The one last chosen on the equipment screen, else the best of the line-up; its card is attached.
	std::optional<UserFootballer> getCurrentFootballerCard4Equipment() const;

	std::vector<UserFootballer> listCanTrain() const;
	// The spare copies that an awakening of the footballer `id` may use up.
	std::vector<UserFootballer> countCanBeAwakeStuffByUserIdAndFootballerCardId(
		std::int64_t userId, std::int64_t footballerCardId, std::int64_t id) const;
	std::optional<UserFootballer> getBestFootballer4DevilTrain() const;
	std::optional<UserFootballer4Yuanfen> getByFootballerId4Yuanfen(std::int64_t footballerId) const;

	// With their cards.
	std::optional<UserFootballerWithCard> getUserFootballerWithCardById(std::int64_t id) const;
	// Those below their level cap.
	std::vector<UserFootballerWithCard> queryUpdateUserFootballers(std::int64_t userId) const;
	std::vector<UserFootballerWithCard> queryUpdateUfbsByUserIdAndFootballerLevel(
		std::int64_t userId, std::int64_t footballerLevel) const;
	// Those at their cap come first.
	std::vector<UserFootballerWithCard> queryCanAwakeFootballers(std::int64_t userId) const;
	std::vector<UserFootballerWithCard> queryCanRollFootballers(std::int64_t userId) const;
	// What may be fed to a footballer.
	std::vector<UserFootballer4Update> queryUserFootballersForEaten(std::int64_t exceptId) const;
	// What the laboratory accepts: at least that quality or, once some are chosen, exactly theirs.
	std::vector<UserFootballerWithCard> queryLabFootballers(
		int qualityLevel, const std::vector<std::int64_t>& exceptIds) const;
	std::vector<UserFootballerWithCard> queryUserFootballers4DevilTrain(const std::string& position) const;
	std::vector<UserFootballer4Sell> listCanSell() const;
	std::vector<UserFootballer4Trade> listCanTrade() const;
	std::vector<UserFootballer4Update> listAllForeignAids() const;
	// A random one of them.
	std::optional<UserFootballerWithCard> selectOneForeignAidUserFootballerByPosition(
		const std::string& position) const;

private:
	void place(UserFootballer& footballer, const std::string& status, std::int32_t teamIndex) const;
};
ACCESS(UserFootballerDao, userFootballerDao)
