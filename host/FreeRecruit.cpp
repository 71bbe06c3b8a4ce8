#include "host/FreeRecruit.h"

#include "game/data/rules/Recruit.h"
#include "game/data/time/GameTime.h"
#include "host/Calendar.h"

#include <algorithm>
#include <iterator>

namespace {

constexpr FreeRecruit all[] = {
	{"PRIMARY", "primaryRecruitDue", GameTime::TIME_PRIMARY, &User::canPrimaryRecruit, &User::nextPrimarySecond},
	{"MIDDLE", "middleRecruitDue", GameTime::TIME_MIDDLE, &User::canMiddleRecruit, &User::nextMiddleSecond},
	{"SENIOR", "seniorRecruitDue", GameTime::TIME_SENIOR, &User::canSeniorRecruit, &User::nextSeniorSecond},
};

} // namespace

const FreeRecruit& FreeRecruit::of(const std::string& marketType) {
	const auto* found = std::ranges::find(all, marketType, &FreeRecruit::marketType);
	demand(found != std::end(all), "Nobody recruits there.");
	return *found;
}

void FreeRecruit::passTime(Player& player) {
	for (const FreeRecruit& recruit : all) recruit.refresh(player);
}

void FreeRecruit::take(Player& player) const {
	demand(player.user.*secondsLeft <= freeRecruitEarly, "The free recruit isn't back yet.");
	player.setFact(due, secondsNow() + std::int64_t(period));
	refresh(player);
}

void FreeRecruit::refresh(Player& player) const {
	std::int64_t& left = player.user.*secondsLeft;
	left = std::clamp<std::int64_t>(player.fact(due) - secondsNow(), 0, std::int64_t(period));
	player.user.*ready = left == 0;
}
