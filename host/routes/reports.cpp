// Reports that the game sends for statistics, the news board and the marquee.

#include "game/data/database/BaseDao.h"
#include "game/data/social/News.h"
#include "game/net/responses/Login.h"
#include "host/Host.h"
#include "host/Route.h"

namespace {

// These are accepted and dropped.
std::string thank(Visit&, const Form&) {
	return succeeded(VHResponse());
}
const Route statistics[] = {
	{"/game/tutorialRecord.html", thank},
	{"/game/consumptionRecord.html", thank},
	{"/data/init.html", thank},
	{"/apple/payNotify.html", thank},
	{"/player/updatePushRegist.html", thank},
};

// Adds up how long the game was played. It reports minutes.
VHResponse enterBackground(Visit& visit, const Form& form) {
	const double minutes = std::strtod(form.text("duration").c_str(), nullptr);
	if (visit.player && visit.player->hasTeam() && minutes > 0 && minutes < 24 * 60)
		visit.player->setFact("playedSeconds", visit.player->fact("playedSeconds") + std::int64_t(minutes * 60));
	return {};
}
VISIT_ROUTE("/enterBackground.html", enterBackground)

// The game asks for the news before it logs in, so the reader is whoever played here last.
Player& readerOf(Visit& visit) {
	if (!visit.player) visit.enter(visit.host.accounts.lastPlayer());
	demand(visit.player, "", VHResponse::CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT);
	return *visit.player;
}

// The board greets a player who comes back, once for each state of the news.
VHResponse hasNewsBoard(Visit& visit, const Form&) {
	Player& reader = readerOf(visit);
	const std::string news = "news " + std::to_string(Player::tableVersions().newsVersion);
	demand(reader.firstTime(news), "", VHResponse::CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT);
	return {};
}
VISIT_ROUTE("/game/bNews.html", hasNewsBoard)

std::string newsPage(Visit& visit, const Form&) {
	readerOf(visit);
	visit.contentType = "text/html; charset=utf-8";
	std::string page;
	for (const News& news : BaseDao::queryCachObjectWithoutValidate<News>("select * from News order by id"))
		page += "<h2>" + news.title + "</h2>" + news.content;
	return "<html><body>" + page + "</body></html>";
}
TEXT_ROUTE("/game/listNews.html", newsPage)

// One message a day, and each only once for a player.
const Midnight newMessage([](Player& player) { player.setFact("messageDue", true); });
ScrollMessageResponse listMessage(Player& player, const Form&) {
	static constexpr const char* messages[] = {
		"Welcome to the season! Your first opponents are waiting on the campaign road.",
		"A tip from the bench: feed spare cards to your best footballers.",
		"The scouts have found new talents. Have a look at them.",
	};
	ScrollMessageResponse response;
	const std::int64_t seen = player.fact("messagesSeen");
	if (player.fact("messageDue") && seen < std::int64_t(std::size(messages))) {
		response.data.messageList.emplace_back(messages[seen]);
		player.setFact("messageDue", false);
		player.setFact("messagesSeen", seen + 1);
	}
	return response;
}
ROUTE("/scrollMessage/listMessage.html", listMessage)

} // namespace
