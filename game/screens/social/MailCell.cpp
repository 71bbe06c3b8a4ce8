#include "game/screens/social/MailCell.h"

#include "engine/core/Numbers.h"
#include "game/app/display/Amount.h"
#include "game/app/display/ClockText.h"
#include "game/data/time/GameTime.h"

using engine::DateTime;

void MailCell::init(const UserMail& mail) {
	userMail = mail;
	title->setText(mail.mailTitle);
	sender->setText(mail.sender);
	const DateTime now = GameTime::instance().currentTime();
	const bool isDone = mail.isReaded() || mail.isReceived();
	status->setActive(isDone);
	if (isDone) {
		status->setSprite(mail.isReaded() ? "mail_readed" : "mail_received");
		showTime(DateTime::parse(mail.readOrReceiveTimeFormate).addDays(1) - now, false);
	} else {
		showTime(DateTime::parse(mail.reserveTimeFormate) - now, true);
	}
}

void MailCell::showTime(double left, bool inDays) {
	const auto days = engine::roundNearest<std::int64_t>(left / 86400);
	const bool showsDays = inDays && days > 0;
	daysLabel->setActive(showsDays);
	timeLabel->setActive(!showsDays);
	daysLabel->setText(countText("mail.day", days));
	if (showsDays)
		stop("countdown");
	else
		start("countdown", countDown(engine::roundNearest<std::int64_t>(left)));
}

Routine MailCell::countDown(std::int64_t remainSeconds) {
	while (remainSeconds > 0) {
		timeLabel->setText(clockText(double(remainSeconds)));
		if (--remainSeconds == 0) autoRefreshMailList(*this);
		co_await seconds(1);
	}
}

void MailCell::changeMailCellBg(bool selected) {
	background->setSprite(selected ? "panel_row_selected" : "panel_row");
}
