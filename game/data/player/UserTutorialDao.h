#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/player/UserTutorial.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserTutorialDao : public TableDao<UserTutorial> {
public:
	// The rows come without the player they belong to.
	void insert(UserTutorial row, std::int64_t userId) const;
	void insert(const std::vector<UserTutorial>& rows, std::int64_t userId) const;

	std::vector<UserTutorial> listCommonOrderUnfinished(std::int64_t userId) const;
	std::vector<UserTutorial> listQiuchangUnfinished(std::int64_t userId) const; // during a match
	std::vector<UserTutorial> listCommonDisorderUnfinished(std::int64_t userId) const;
	std::vector<UserTutorial> listAllFinished(std::int64_t userId) const;
	std::int32_t countOrderUnfinishedBeforeType(std::int32_t tutorialType, std::int64_t userId) const;
	std::optional<UserTutorial> getByTutorialType(std::int32_t tutorialType, std::int64_t userId) const;
};
ACCESS(UserTutorialDao, userTutorialDao)
