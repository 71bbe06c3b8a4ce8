// Gift codes, which the news board announces, and the refund after a test season.

#include "engine/core/Text.h"
#include "game/data/reward/RewardDao.h"
#include "game/net/responses/Payment.h"
#include "host/Rewards.h"
#include "host/Route.h"

#include <algorithm>
#include <iterator>

namespace {

constexpr struct GiftCode {
	const char* code;
	std::int64_t rewardId;
} giftCodes[] = {
	{"KICKOFF", 8601},
	{"HOMETOWN", 8602},
};

// The answer can't carry the goods: the game gets them with the refresh that it asks for next.
VHResponse exchangeRewardCode(Player& player, const Form& form) {
	const std::string typed = engine::toUpper(engine::trim(form.text("giftPackageCode")));
	const auto* gift = std::ranges::find(giftCodes, typed, &GiftCode::code);
	demand(gift != std::end(giftCodes), "Nobody knows this code. Check the spelling?");
	demand(player.firstTime("gift code " + typed), "You have used this code already.");
	grant(player, gift->rewardId);
	return saying("Your gift: " + DaoManager::rewardDao->getById(gift->rewardId).value().name + ".");
}
ROUTE("/exchangeRewardCode.html", exchangeRewardCode)

// Cash that was bought in the test is given back once.
Rebate4TestResponse rebate4Test(Player& player, const Form&) {
	demand(player.user.isRecharged(), "You haven't bought any cash.");
	demand(player.firstTime("rebate"), "You have had your refund already.");
	player.user.cashCoin += player.user.rechargeCount;
	Rebate4TestResponse response;
	response.data.amount = player.user.rechargeCount;
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/player/rebate4Test.html", rebate4Test)

} // namespace
