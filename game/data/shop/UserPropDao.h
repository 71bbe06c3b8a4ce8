#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/UserProp.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class UserPropDao : public TableDao<UserProp> {
public:
	std::vector<UserProp> listUserPropForPropList() const;
	std::optional<UserProp> getUserPropByType(const std::string& type) const;
	std::optional<UserProp> getUserPropByPropId(std::int64_t propId) const;
	// What the auction takes.
	std::vector<UserProp> listUserAuctionProp() const;
	// Those that light the badge of the props.
	std::vector<UserProp> listRedPointProps() const;
};
ACCESS(UserPropDao, userPropDao)
