// The player's mails, and who writes them: the people of the town when the team grows, the fans each week.

#include "host/Mail.h"
#include "game/data/social/UserMailDao.h"
#include "host/Calendar.h"
#include "host/Rewards.h"
#include "host/Route.h"

using engine::DateTime;

namespace {

UserMail ownedMail(const Form& form) {
	const auto mail = DaoManager::userMailDao->getById(form.number("userMailId"));
	demand(mail.has_value(), "This mail is gone.");
	return *mail;
}

void finish(UserMail& mail, const char* status) {
	mail.status = status;
	mail.readOrReceiveTimeFormate = DateTime::now().toText();
}

// The game marks the mail itself, so it isn't told.
VHResponse readMail(Player&, const Form& form) {
	UserMail mail = ownedMail(form);
	if (mail.status == UserMail::NORMAL && !mail.isRewardMail()) {
		finish(mail, UserMail::READED);
		DaoManager::userMailDao->update(mail);
	}
	return {};
}
ROUTE("/mail/readMail.html", readMail)

VhDataChangeResponse deleteMail(Player& player, const Form& form) {
	const UserMail mail = ownedMail(form);
	demand(!mail.isMailNotReceive(), "There is still a present in this mail.");
	player.remove(mail);
	return changed(player);
}
ROUTE("/mail/deleteMail.html", deleteMail)

VhDataChangeResponse receiveMailReward(Player& player, const Form& form) {
	UserMail mail = ownedMail(form);
	demand(mail.isMailNotReceive(), "You have taken that present already.");
	grantWithRoom(player, mail.rewardId);
	finish(mail, UserMail::RECEIVED);
	player.update(mail);
	return changed(player);
}
ROUTE("/mail/receiveMailReward.html", receiveMailReward)

// Deletes mails that the game no longer shows. A present that ran out while nobody played is sent again.
const Midnight wastePaper([](Player& player) {
	const DateTime now = DateTime::now();
	const bool wasAway = daysSince(player, "wastePaperDay") > 1;
	for (const UserMail& mail : BaseDao::queryCachObjectWithoutValidate<UserMail>(
			 "select * from UserMail where reserveTimeFormate < ? or "
			 "(readOrReceiveTimeFormate != '' and readOrReceiveTimeFormate < ?)",
			 now, now.addDays(-1))) {
		player.remove(mail);
		if (wasAway && mail.isMailNotReceive()) sendUncollected(player, mail.sender, mail.rewardId);
	}
});

// Mails that came while the clock was ahead are dated now, since the game shows none from the future.
const ClockPutBack showMails([](Player& player, double) {
	const DateTime now = DateTime::now();
	for (UserMail& mail :
		BaseDao::queryCachObjectWithoutValidate<UserMail>("select * from UserMail where createTimeFormate > ?", now)) {
		mail.createTimeFormate = now.toText();
		player.update(mail);
	}
});

const struct {
	int level;
	Letter letter;
} lettersByLevel[] = {
	{1,
		{"Sid, coach", "The key is under the mat",
			"Welcome, boss!\n\nI'm the one in the blue cap. Bram has cut the grass, and I have oiled the gate. The "
			"rest of us are a bit rusty, but we have heart. Start with the neighbours, and win something for us, "
			"will you?\n\nYours, Sid"}},
	{1,
		{"The town council", "A little something to begin with",
			"Every new manager gets the council's best wishes, and what is left in the coffee fund.", 8701, 30}},
	{5,
		{"Martha from the bakery", "Fresh from the oven",
			"My customers talk of nothing but your team. This is for all eleven, so don't let the goalkeeper eat the "
			"lot.",
			8702, 30}},
	{10,
		{"The fan club", "We have a banner now",
			"It is eleven metres long, and sewn from blue scarves. It turns out everybody had kept one. Other "
			"managers have begun to ask about you: show them!",
			8703, 30}},
	{15,
		{"Sid, coach", "About the trophy room",
			"We don't have one, boss. The valley cup belongs in the bakery window, says Martha. For all the others I "
			"have cleared the tool shed, just in case.",
			8704, 30}},
	{20,
		{"The mayor", "The key to the town",
			"It opens nothing, but it looks splendid on a wall. The chest that comes with it does open.", 8705, 30}},
};

const LevelUp congratulations([](Player& player) {
	int number = 0;
	for (const auto& [level, letter] : lettersByLevel)
		if (++number; player.user.level >= level && player.firstTime("letter " + std::to_string(number)))
			sendMail(player, letter);
});

const NewWeek fanMail([](Player& player) {
	constexpr int knownFrom = 3;
	if (player.user.level >= knownFrom)
		sendMail(player,
			{"The fan club", "A new week, a new chance",
				"We have collected a bit among ourselves. Spend it on something round.", 8706, 7});
});

} // namespace

void sendMail(Player& player, const Letter& letter) {
	UserMail mail;
	mail.id = player.newId();
	mail.userId = player.id;
	mail.sender = letter.sender;
	mail.mailTitle = letter.title;
	mail.mailContent = letter.text;
	mail.rewardId = letter.rewardId;
	mail.status = UserMail::NORMAL;
	mail.createTimeFormate = DateTime::now().toText();
	mail.reserveTimeFormate = DateTime::now().addDays(letter.days).toText();
	player.add(mail);
}

void sendUncollected(Player& player, const std::string& title, std::int64_t rewardId) {
	sendMail(player, {"The clubhouse", title, "You earned this and left it lying about. Here it is.", rewardId});
}
