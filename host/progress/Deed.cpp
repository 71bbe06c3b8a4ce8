#include "host/progress/Deed.h"

#include "host/progress/Tally.h"

namespace {

// What a deed counts as, besides itself.
Deed kindOf(Deed deed) {
	switch (deed) {
	case Deed::CampaignMatchWon:
		return Deed::AnyCampaignMatchWon;
	case Deed::EliteMatchWon:
		return Deed::AnyEliteMatchWon;
	case Deed::AgilityTrained:
	case Deed::StrengthTrained:
	case Deed::TechniqueTrained:
	case Deed::DefenseTrained:
	case Deed::SavingTrained:
	case Deed::StaminaTrained:
		return Deed::AnyTraining;
	case Deed::FanMeeting:
	case Deed::FanParty:
	case Deed::FanFestival:
		return Deed::AnyFanEvent;
	default:
		return deed;
	}
}

const LevelUp levels([](Player& player) { hasReached(player, Mark::TeamLevel, player.user.level); });

} // namespace

void did(Player& player, Deed deed, std::int64_t times, std::int64_t object) {
	if (times <= 0) return;
	Tally::tell(player, {std::int32_t(deed), times, object});
	if (const Deed kind = kindOf(deed); kind != deed) Tally::tell(player, {std::int32_t(kind), times, object});
}

void hasReached(Player& player, Mark mark, std::int64_t value) {
	Tally::tell(player, {std::int32_t(mark), value, 0, true});
}
