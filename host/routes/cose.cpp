// The chat. What the other managers say follows from the time alone, so nothing of it is stored; the player's own lines
// are, and now and then somebody answers one.

#include "engine/core/Random.h"
#include "engine/core/Text.h"
#include "game/net/responses/Social.h"
#include "host/Calendar.h"
#include "host/Managers.h"
#include "host/Route.h"

#include <algorithm>
#include <array>

using engine::DateTime;
using engine::Random;

namespace {

constexpr std::size_t linesAtFirst = 20, mostLines = 50, keptLines = 20;

constexpr std::array remarks{"Anyone up for a friendly?", "What a goal! My keeper is dizzy.",
	"Rain again. Long balls it is.", "My striker hit the post. Twice!", "4-4-2 never gets old.", "Who needs defenders?",
	"Selling two forwards, cheap.", "Our bus broke down again.", "Clean sheet! Cake for everyone!",
	"The scout found me a gem today.", "Lost in the last minute. Again.", "Is the league harder this week?",
	"My fans sing off key, but loud.", "Training at six. Nobody came.", "Bond stones: wear them all!",
	"Purple card! Purple card!", "Never sprint with tired legs.", "Good luck in the arena, all!",
	"Where do you get ginger tea?", "The referee waved at my mum.", "Two keepers, and both at lunch.",
	"Which floor of the tower? 23!", "Sold the goalposts by mistake.", "New boots, same left foot.",
	"Penalty? I closed my eyes.", "Top ten, here I come!", "Anyone else awake at this hour?",
	"My captain retired. Tears.", "Tip: look for open spaces.", "We drew. The pie was good."};
// Nobody reads what the player has written, so these neither agree with it nor joke about it, whatever it was.
constexpr std::array replies{"Hello, {0}!", "Greetings from our bench!", "See you on the pitch!"};
constexpr std::array answers{"I only know football.", "Ask somebody you trust.", "Sorry, off to training."};

// Lines are numbered by the second in which they are said, with room for several, so that a later one always has the
// greater number.
enum Speaker : std::int64_t { Remark = 1, Reply = 2, Own = 3 };
constexpr std::int64_t numbersPerSecond = 10;

Cose line(std::int64_t second, Speaker speaker, std::string content) {
	Cose said;
	said.id = second * numbersPerSecond + speaker;
	said.content = std::move(content);
	said.time = DateTime::fromMilliseconds(second * 1000).toText().substr(11, 5);
	return said;
}

Cose lineOf(const PvpUser& manager, std::int64_t second, Speaker speaker, std::string content) {
	Cose said = line(second, speaker, std::move(content));
	said.userId = manager.userId;
	said.nickName = manager.teamName;
	said.vipLevel = Managers::vipLevelOf(manager);
	return said;
}

template <class List>
std::string oneOf(const List& texts, Random& random) {
	return texts[random.index(texts.size())];
}

// Once in a while somebody says something.
constexpr std::int64_t whileSeconds = 40;
void addRemark(std::vector<Cose>& lines, const Managers& managers, std::int64_t whileNumber) {
	Random random{std::uint64_t(whileNumber)};
	if (random.integer(1, 3) == 1) return;
	const std::int64_t second = whileNumber * whileSeconds + random.integer(0, whileSeconds - 1);
	const PvpUser& manager = managers.all()[random.index(managers.all().size())];
	lines.push_back(lineOf(manager, second, Remark, oneOf(remarks, random)));
}

void addReply(std::vector<Cose>& lines, const Managers& managers, const Cose& own) {
	Random random{std::uint64_t(own.id)};
	if (random.integer(1, 3) == 1) return;
	const std::int64_t second = own.id / numbersPerSecond + random.integer(5, 25);
	const PvpUser& manager = managers.all()[random.index(managers.all().size())];
	const std::string text = own.content.ends_with('?') ? oneOf(answers, random) : oneOf(replies, random);
	lines.push_back(lineOf(manager, second, Reply, engine::replace(text, "{0}", own.nickName)));
}

std::vector<Cose> ownLines(const Player& player) {
	return player.record<std::vector<Cose>>("said");
}

const ClockPutBack moveLines([](Player& player, double seconds) {
	std::vector<Cose> said = ownLines(player);
	for (Cose& own : said) own.id -= std::int64_t(seconds) * numbersPerSecond;
	player.setRecord("said", said);
});

// What was said after line `startId`, the newest first; for 0 the latest lines.
ListCoseResponse linesAfter(Player& player, std::int64_t startId) {
	const Managers managers;
	std::vector<Cose> lines = ownLines(player);
	const std::size_t own = lines.size();
	for (std::size_t i = 0; i < own; ++i) addReply(lines, managers, Cose(lines[i]));
	const std::int64_t now = secondsNow(), present = now / whileSeconds;
	for (std::int64_t i = 0; i < std::int64_t(mostLines); ++i) addRemark(lines, managers, present - i);

	std::erase_if(lines, [&](const Cose& said) { return said.id <= startId || said.id / numbersPerSecond > now; });
	std::ranges::sort(lines, std::greater(), &Cose::id);
	lines.resize(std::min(lines.size(), startId == 0 ? linesAtFirst : mostLines));
	ListCoseResponse response;
	response.data.coseList = std::move(lines);
	response.data.changeResult = player.change();
	return response;
}

ListCoseResponse refresh(Player& player, const Form& form) {
	return linesAfter(player, form.number("startId"));
}
ROUTE("/cose/refresh.html", refresh)

ListCoseResponse say(Player& player, const Form& form) {
	const std::string content = engine::validText(form.text("content"));
	demand(player.user.level >= player.gameData().chatActiveLevel, "Your team is too young for the chat.",
		VHResponse::CODE_FAILED_LEVEL_LIMIT);
	demand(!engine::trim(content).empty(), "Write something first.");
	demand(engine::length(content) <= Cose::MAX_LENGTH, "A message has at most 30 characters.");

	std::vector<Cose> said = ownLines(player);
	Cose own = line(secondsNow(), Own, content);
	if (!said.empty() && said.back().id >= own.id) own.id = said.back().id + 1;
	own.userId = player.id;
	own.nickName = player.user.teamName;
	own.vipLevel = player.user.vipLevel;
	said.push_back(own);
	if (said.size() > keptLines) said.erase(said.begin());
	player.setRecord("said", said);
	return linesAfter(player, form.number("startId"));
}
ROUTE("/cose/say.html", say)

} // namespace
