// Healing: at certain hours of the day the team gets some of its energy back.

#include "engine/core/DateTime.h"
#include "game/net/responses/Growth.h"
#include "host/Calendar.h"
#include "host/Healing.h"
#include "host/Route.h"

#include <algorithm>
#include <string>

namespace {

constexpr struct {
	std::int32_t start;
	std::int32_t end;
} healingHours[] = {{12, 14}, {18, 20}, {21, 24}};

constexpr std::int64_t energyHealed = 30;

enum Status : std::int32_t { Open = ZhiliaoRecord::CAN_ZHILIAO_STATUS, ToCome, Healed, Missed };

std::string factOf(std::int32_t index) { // the day on which those hours were last used
	return "healed " + std::to_string(index);
}

} // namespace

ZhiliaoRecord healingToday(const Player& player) {
	ZhiliaoRecord record;
	record.status = ToCome;
	const std::int32_t hour = engine::DateTime::now().hour();
	for (const auto& hours : healingHours) {
		ZhiliaoDetailRecord detail;
		detail.zhiliaoIndex = std::int32_t(record.details.size());
		detail.startHour = hours.start;
		detail.endHour = hours.end;
		if (player.fact(factOf(detail.zhiliaoIndex)) == presentDay(player))
			detail.status = Healed;
		else if (hour < hours.start)
			detail.status = ToCome;
		else
			detail.status = hour < hours.end ? Open : Missed;
		if (detail.status == Open) record.status = Open;
		record.details.push_back(detail);
	}
	return record;
}

namespace {

LoadZhiliaoRecordResponse loadZhiliaoRecord(Player& player, const Form&) {
	LoadZhiliaoRecordResponse response;
	response.data = healingToday(player);
	return response;
}
ROUTE("/activity/loadZhiliaoRecord.html", loadZhiliaoRecord)

ZhiliaoResponse zhiliao(Player& player, const Form&) {
	const ZhiliaoRecord before = healingToday(player);
	const auto open = std::ranges::find(before.details, Open, &ZhiliaoDetailRecord::status);
	demand(open != before.details.end(), "The physio isn't in now.");
	player.setFact(factOf(open->zhiliaoIndex), presentDay(player));
	player.user.pvePower += energyHealed;
	ZhiliaoResponse response;
	response.data.zhiliaoRecord = healingToday(player);
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/activity/zhiliao.html", zhiliao)

} // namespace
