#include "game/screens/activities/ZhiliaoView.h"

#include "game/data/App.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/time/GameTime.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Growth.h"

#include <string>

void ZhiliaoView::initView() {
	zhiliaoButton->setUsable(false);
	start("initView", load());
}

Routine ZhiliaoView::load() {
	Answer<LoadZhiliaoRecordResponse> loaded(Net::URL_ZHILIAO_LOAD);
	co_await loaded;
	retry->setActive(!loaded->success);
	if (loaded->success) refreshView(loaded->data);
}

Routine ZhiliaoView::clickZhiliao() {
	zhiliaoButton->setUsable(false);
	Answer<ZhiliaoResponse> healed(Net::URL_ZHILIAO);
	co_await healed;
	if (healed->success)
		refreshView(healed->data.zhiliaoRecord);
	else
		initView(); // the hours may be over
}

void ZhiliaoView::refreshView(const ZhiliaoRecord& record) {
	App::sharedApp.canZhiliao = record.canZhiliao();
	refreshBadge();
	_autoRefreshWalletInfoController();
	resetGrid(*table);
	for (const ZhiliaoDetailRecord& hours : record.details)
		Layout::create<ZhiliaoCell>("Prefabs/zhiliaoCell", &table->node()).show(hours);
	table->arrange();
	zhiliaoButton->setUsable(record.canZhiliao());
	start("full hour", awaitFullHour());
}

void ZhiliaoView::_autoRefreshWalletInfoController() {
	pvePowerLabel->setText(std::to_string(currentPlayer().pvePower) + "/" + std::to_string(User::MAX_PVE_POWER));
}

Routine ZhiliaoView::awaitFullHour() {
	const auto hour = [] { return GameTime::instance().currentTime().hour(); };
	for (const int present = hour(); hour() == present;) co_await seconds(1);
	co_await seconds(1); // the server's clock may be a little behind
	initView();
}

static std::string fullHour(std::int32_t hour) {
	hour %= 24;
	return (hour < 10 ? "0" : "") + std::to_string(hour) + ":00";
}

void ZhiliaoCell::show(const ZhiliaoDetailRecord& data) {
	static constexpr const char* texts[] = {"zhiliao.didNotHeal", "zhiliao.notTime", "zhiliao.healed"};
	const bool isMissed = data.status < 0 || data.status > 2;
	timeLabel->setText(fullHour(data.startHour) + "-" + fullHour(data.endHour));
	statusLabel->setText(interfaceText(isMissed ? "zhiliao.notHeal" : texts[data.status]));
	openObject->setActive(data.status == ZhiliaoRecord::CAN_ZHILIAO_STATUS);
}
