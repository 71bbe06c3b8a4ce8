#pragma once

#include "game/app/Toolkit.h"
#include "game/data/social/UserMail.h"

#include <cstdint>

// A mail in the list, and how long it stays there.
class MailCell : public Component {
public:
	UserMail userMail;
	Handlers<MailCell&> selectMailHandler;
	Handlers<MailCell&> autoRefreshMailList; // its time is up

	void init(const UserMail& mail);
	void changeMailCellBg(bool selected);

private:
	BIND(MailCell, background, title, sender, status, daysLabel, timeLabel)
	HANDLERS(MailCell, selectMail)

	void selectMail() { selectMailHandler(*this); }
	void showTime(double left, bool inDays);
	Routine countDown(std::int64_t remainSeconds);

	Ref<Sprite> background;
	Ref<Label> title;
	Ref<Label> sender;
	Ref<Sprite> status;
	Ref<Label> daysLabel; // either days or a countdown
	Ref<Label> timeLabel;
};
