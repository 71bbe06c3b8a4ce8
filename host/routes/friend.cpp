// The player's friends. Other managers think a request over, ask for friendship themselves, praise and are praised.

#include "engine/core/Random.h"
#include "game/data/player/TeamLevelDao.h"
#include "game/net/responses/Social.h"
#include "host/Calendar.h"
#include "host/Managers.h"
#include "host/Route.h"
#include "host/progress/Deed.h"

#include <algorithm>

using engine::Random;

namespace {

// What a manager has to do with the player.
struct Contact {
	std::int64_t id = 0; // of the friendship, the request or the message
	std::int64_t managerId = 0;
	bool praised = false;       // today
	std::int64_t answersAt = 0; // when the player's request will be accepted
	FIELDS(Contact, id, managerId, praised, answersAt)
};
using Contacts = std::vector<Contact>;

// Everybody whom the player knows. It is kept as a note of the host.
struct AddressBook {
	Contacts friends;
	Contacts requests; // who asks the player
	Contacts asked;    // whom the player asks
	Contacts messages; // who has praised the player
	FIELDS(AddressBook, friends, requests, asked, messages)

	static AddressBook of(const Player& player) { return player.record<AddressBook>(name); }
	void keep(Player& player) const {
		player.setRecord(name, *this);
		player.user.friendUpdate = !requests.empty() || !messages.empty();
	}
	bool knows(std::int64_t managerId) const {
		return isIn(friends, managerId) || isIn(requests, managerId) || isIn(asked, managerId);
	}
	static bool isIn(const Contacts& list, std::int64_t managerId) {
		return std::ranges::find(list, managerId, &Contact::managerId) != list.end();
	}

private:
	static constexpr const char* name = "addressBook";
};

constexpr std::size_t mostRequests = 5, mostMessages = 20;

std::size_t roomFor(const Player& player) {
	const auto level = DaoManager::teamLevelDao->getByLevel(player.user.level);
	return level ? std::size_t(level->friendLimit) : 0;
}

void befriend(Player& player, AddressBook& book, std::int64_t managerId) {
	book.friends.push_back({player.newId(), managerId});
	hasReached(player, Mark::Friends, std::int64_t(book.friends.size()));
}

// Adds those who have made up their minds since. If there is no room, they wait.
void hearAnswers(Player& player, AddressBook& book) {
	std::erase_if(book.asked, [&](const Contact& contact) {
		if (contact.answersAt > secondsNow() || book.friends.size() >= roomFor(player)) return false;
		befriend(player, book, contact.managerId);
		return true;
	});
}

// The answers

template <class Data>
void fillCounts(Data& data, const AddressBook& book) {
	data.friendCount = std::int32_t(book.friends.size());
	data.friendRequestCount = std::int32_t(book.requests.size());
	data.friendMessageCount = std::int32_t(book.messages.size());
}

ListFriendResponse listed(Player& player, const AddressBook& book, const Contacts& contacts, std::string message = {}) {
	book.keep(player);
	ListFriendResponse response;
	response.message = std::move(message);
	fillCounts(response.data, book);
	const Managers managers;
	for (const Contact& contact : contacts) {
		const PvpUser* manager = managers.find(contact.managerId);
		if (!manager) continue;
		Friend& view = response.data.friends.emplace_back();
		view.id = contact.id;
		view.praise = contact.praised;
		view.todayRankKing = Managers::placeOf(*manager) == 1;
		describe(*manager, view);
	}
	response.data.changeResult = player.change();
	return response;
}

ListFriendMessageResponse listedMessages(Player& player, const AddressBook& book, std::string message = {}) {
	book.keep(player);
	ListFriendMessageResponse response;
	response.message = std::move(message);
	fillCounts(response.data, book);
	const Managers managers;
	for (const Contact& contact : book.messages)
		if (const PvpUser* manager = managers.find(contact.managerId))
			response.data.messages.push_back({contact.id, manager->teamName});
	response.data.changeResult = player.change();
	return response;
}

Contact& contactOf(Contacts& contacts, const Form& form) {
	const auto found = std::ranges::find(contacts, form.number("id"), &Contact::id);
	demand(found != contacts.end(), "That was settled already.");
	return *found;
}
Contact take(Contacts& contacts, const Form& form) {
	const Contact taken = contactOf(contacts, form);
	std::erase_if(contacts, [&](const Contact& contact) { return contact.id == taken.id; });
	return taken;
}

// Friends

ListFriendResponse listFriends(Player& player, const Form&) {
	AddressBook book = AddressBook::of(player);
	hearAnswers(player, book);
	return listed(player, book, book.friends);
}
ROUTE("/friend/listFriends.html", listFriends)

// Some praise back at once.
void praiseOne(Player& player, AddressBook& book, Contact& contact) {
	contact.praised = true;
	did(player, Deed::FriendPraised);
	if (book.messages.size() < mostMessages && Random::current().integer(1, 3) == 1)
		book.messages.push_back({player.newId(), contact.managerId});
}

ListFriendResponse praise(Player& player, const Form& form) {
	AddressBook book = AddressBook::of(player);
	Contact& contact = contactOf(book.friends, form);
	demand(!contact.praised, "You have already praised this manager today.");
	praiseOne(player, book, contact);
	return listed(
		player, book, book.friends, someone(player, contact.managerId).teamName + " will be glad to read that!");
}
ROUTE("/friend/praise.html", praise)

ListFriendResponse multiPraise(Player& player, const Form&) {
	demand(player.vip().friendsMultiPraise, "Your VIP level doesn't do this for all at once.");
	AddressBook book = AddressBook::of(player);
	int praised = 0;
	for (Contact& contact : book.friends) {
		if (contact.praised) continue;
		praiseOne(player, book, contact);
		++praised;
	}
	demand(praised > 0, "There is nobody left to praise today.");
	return listed(player, book, book.friends, "All your friends will be glad to read that!");
}
ROUTE("/friend/multiPraise.html", multiPraise)

ListFriendResponse deleteFriend(Player& player, const Form& form) {
	AddressBook book = AddressBook::of(player);
	take(book.friends, form);
	return listed(player, book, book.friends);
}
ROUTE("/friend/deleteFriend.html", deleteFriend)

// Requests

// The higher a manager's level, the longer the answer takes.
std::int64_t answerTime(const Player& player, const PvpUser& manager) {
	constexpr std::int64_t shortest = 60, perLevel = 60;
	return secondsNow() + shortest + perLevel * std::max(0, manager.level - player.user.level);
}

const ClockPutBack moveAnswers([](Player& player, double seconds) {
	AddressBook book = AddressBook::of(player);
	for (Contact& contact : book.asked) contact.answersAt -= std::int64_t(seconds);
	book.keep(player);
});

VHResponse requestFriend(Player& player, const Form& form) {
	const std::string typed = form.text("requestId");
	demand(
		!typed.empty() && typed.size() < 19 && std::ranges::all_of(typed, [](char c) { return c >= '0' && c <= '9'; }),
		"A manager's number has digits only.");
	const std::int64_t id = form.number("requestId");
	demand(id != player.id, "That's you. You get on well already.");
	const PvpUser manager = someone(player, id);
	AddressBook book = AddressBook::of(player);
	demand(book.friends.size() < roomFor(player), "Your list of friends is full.");
	if (std::erase_if(book.requests, [&](const Contact& contact) { return contact.managerId == id; }) > 0) {
		befriend(player, book, id); // both want it
	} else {
		demand(!book.knows(id), "You are friends already, or your request is on its way.");
		book.asked.push_back({player.newId(), id, false, answerTime(player, manager)});
	}
	book.keep(player);
	return {};
}
ROUTE("/friend/requestFriend.html", requestFriend)

ListFriendResponse listFriendRequests(Player& player, const Form&) {
	const AddressBook book = AddressBook::of(player);
	return listed(player, book, book.requests);
}
ROUTE("/friend/listFriendRequests.html", listFriendRequests)

ListFriendResponse agreeRequest(Player& player, const Form& form) {
	AddressBook book = AddressBook::of(player);
	demand(book.friends.size() < roomFor(player), "Your list of friends is full.");
	befriend(player, book, take(book.requests, form).managerId);
	return listed(player, book, book.requests);
}
ROUTE("/friend/agreeRequest.html", agreeRequest)

ListFriendResponse disagreeRequest(Player& player, const Form& form) {
	AddressBook book = AddressBook::of(player);
	take(book.requests, form);
	return listed(player, book, book.requests);
}
ROUTE("/friend/disagreeRequest.html", disagreeRequest)

ListFriendResponse multiAgreeRequest(Player& player, const Form&) {
	AddressBook book = AddressBook::of(player);
	demand(!book.requests.empty(), "Nobody is asking.");
	demand(book.friends.size() < roomFor(player), "Your list of friends is full.");
	while (!book.requests.empty() && book.friends.size() < roomFor(player)) {
		befriend(player, book, book.requests.front().managerId);
		book.requests.erase(book.requests.begin());
	}
	return listed(player, book, book.requests);
}
ROUTE("/friend/multiAgreeRequest.html", multiAgreeRequest)

ListFriendResponse multiDisagreeRequest(Player& player, const Form&) {
	AddressBook book = AddressBook::of(player);
	demand(!book.requests.empty(), "Nobody is asking.");
	book.requests.clear();
	return listed(player, book, book.requests);
}
ROUTE("/friend/multiDisagreeRequest.html", multiDisagreeRequest)

// Messages

ListFriendMessageResponse listFriendMessages(Player& player, const Form&) {
	return listedMessages(player, AddressBook::of(player));
}
ROUTE("/friend/listFriendMessages.html", listFriendMessages)

ListFriendMessageResponse thanks(Player& player, const Form& form) {
	AddressBook book = AddressBook::of(player);
	const Contact contact = take(book.messages, form);
	return listedMessages(player, book, "You thank " + someone(player, contact.managerId).teamName + ".");
}
ROUTE("/friend/thanks.html", thanks)

ListFriendMessageResponse multiThanks(Player& player, const Form&) {
	demand(player.vip().friendsMultiThanks, "Your VIP level doesn't do this for all at once.");
	AddressBook book = AddressBook::of(player);
	demand(!book.messages.empty(), "Nobody is waiting for thanks.");
	book.messages.clear();
	return listedMessages(player, book, "You have thanked them all.");
}
ROUTE("/friend/multiThanks.html", multiThanks)

// What the others do by themselves.

void askPlayer(Player& player, AddressBook& book, std::size_t howMany) {
	std::vector<PvpUser> near = Managers().nearStrength(player.user.totalFightCapacity, 30);
	std::erase_if(near, [&](const PvpUser& manager) { return book.knows(manager.userId); });
	for (; howMany > 0 && !near.empty() && book.requests.size() < mostRequests; --howMany) {
		const std::size_t who = Random::current().index(near.size());
		book.requests.push_back({player.newId(), near[who].userId});
		near.erase(near.begin() + std::ptrdiff_t(who));
	}
}

const Midnight newDay([](Player& player) {
	if (player.user.level < player.gameData().friendshipActiveLevel) return;
	AddressBook book = AddressBook::of(player);
	hearAnswers(player, book);
	for (Contact& contact : book.friends) {
		contact.praised = false;
		if (book.messages.size() < mostMessages && Random::current().integer(0, 1) == 1)
			book.messages.push_back({player.newId(), contact.managerId});
	}
	if (book.friends.size() < roomFor(player)) askPlayer(player, book, 1);
	book.keep(player);
});

const LevelUp firstAcquaintances([](Player& player) {
	if (player.user.level < player.gameData().friendshipActiveLevel || !player.firstTime("first acquaintances")) return;
	AddressBook book = AddressBook::of(player);
	askPlayer(player, book, 3);
	book.keep(player);
});

} // namespace
