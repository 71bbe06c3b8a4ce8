#include "game/net/Outbox.h"

#include "engine/core/Log.h"
#include "engine/json/Json.h"
#include "engine/storage/Preferences.h"
#include "engine/storage/StoredRecord.h"
#include "game/data/device/AccountDao.h"
#include "game/data/player/UserDao.h"
#include "game/net/Answer.h"
#include "game/net/PlayerCopy.h"
#include "game/net/RequestController.h"
#include "game/net/responses/DataChange.h"

#include <algorithm>
#include <optional>
#include <utility>

using engine::Preferences;
using engine::Routine;

namespace {

constexpr const char* KEY = "outbox";
constexpr const char* SENDER = "outbox"; // the routine that keeps trying

struct Field {
	std::string name, value;
	FIELDS(Field, name, value)
};

struct Letter {
	std::string subject;
	std::int64_t userId = 0; // of the account
	std::string path;
	std::vector<Field> form;
	FIELDS(Letter, subject, userId, path, form)
};

// The data of any answer, read for the change it brings: the data itself, or its "changeResult".
struct AnyChange : DataChangeResponseData {
	std::optional<DataChangeResponseData> changeResult;
	FIELDS_OVER(DataChangeResponseData, AnyChange, changeResult)
};

// The player has been told once that there is no connection; the next attempts are made in silence.
struct OutboxResponse : VHResponse {
	std::optional<AnyChange> data;
	FIELDS_OVER(VHResponse, OutboxResponse, data)
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;

	std::optional<DataChangeResponseData>* change() override {
		if (data) told = data->changeResult ? std::move(data->changeResult) : std::move(*data);
		data.reset();
		return success && !told ? nullptr : &told; // some bring no change, since the device has it already
	}

private:
	std::optional<DataChangeResponseData> told;
};

// The answer to a change of the line-up or of the bond stones.
struct LineUpResponse : OutboxResponse {
	std::int64_t changesCounted() const override { return 1 + PlayerCopy::DATA_REFRESH_VERSION_RANGE; }
};

std::vector<Letter> waiting() {
	return engine::storedRecord<std::vector<Letter>>(KEY);
}

bool store(const std::vector<Letter>& letters) {
	if (!letters.empty()) return Preferences::setText(KEY, engine::toJson(letters));
	Preferences::remove(KEY);
	return true;
}

// Not the stored player's id: until a newcomer has created a team, that is still somebody else.
std::int64_t account() {
	return DaoManager::accountDao->userId();
}

auto about(const std::string& subject) {
	return
		[&subject, account = account()](const Letter& one) { return one.userId == account && one.subject == subject; };
}

std::int32_t strength() {
	const auto user = DaoManager::userDao->currentUser();
	return user ? user->totalFightCapacity : 0;
}

std::optional<Letter> first() {
	const std::vector<Letter> letters = waiting();
	const auto first = std::ranges::find(letters, account(), &Letter::userId);
	return first == letters.end() ? std::nullopt : std::optional(*first);
}

FormFields formOf(const Letter& letter) {
	FormFields form;
	for (const Field& field : letter.form) form.emplace_back(field.name, field.value);
	return form;
}

// If it was replaced in the meantime, the new one keeps waiting.
void takeOut(const Letter& letter) {
	std::vector<Letter> letters = waiting();
	std::erase_if(letters, [&](const Letter& one) { return engine::toJson(one) == engine::toJson(letter); });
	store(letters);
}

// No letter is sent twice at the same time, whoever asks for it.
struct Sending {
	Sending() { underWay = true; }
	~Sending() { underWay = false; }
	static inline bool underWay = false;
};

// With a veil up, the player is told how it went.
template <class Response>
Routine send(Letter letter, Veil::Look look, bool& isAnswered) {
	RequestController& controller = RequestController::current();
	const std::int32_t before = strength();
	Answer<Response> answer(Endpoint{HostKind::game, letter.path.c_str()}, formOf(letter), look);
	co_await answer;
	isAnswered = answer->isAnswered();
	const bool isUntold = answer->success || answer->code == Response::codeWithoutAnswer;
	if (look != Veil::none && isUntold) controller.showToastMessage(answer->message);
	if (!isAnswered) co_return;
	takeOut(letter);
	if (!answer->success) { // it was done on this device only
		engine::logWarning("error:" + answer->message);
		PlayerCopy::miss();
	} else if (before > 0 && strength() != before) { // a newer version of the game begins without the player's rows
		controller.showFightCapacityChangeAnimation(before, strength());
	}
}

// Ends when everything is sent, or at the first letter that gets no answer.
Routine deliver(Veil::Look look) {
	if (Sending::underWay) co_return;
	const Sending sending;
	for (bool isAnswered = true; isAnswered;) {
		const auto letter = first();
		if (!letter) co_return;
		const bool isLineUp =
			letter->path == Net::URL_CHANGE_FORMATION.path || letter->path == Net::URL_CHANGE_YUANFEN.path;
		if (isLineUp)
			co_await send<LineUpResponse>(*letter, look, isAnswered);
		else
			co_await send<OutboxResponse>(*letter, look, isAnswered);
	}
}

constexpr double PAUSE = 15; // seconds between two attempts

Routine keepSending(double pause) {
	for (; first(); pause = PAUSE) {
		co_await engine::seconds(pause);
		co_await deliver(Veil::none);
		if (!first()) co_await PlayerCopy::catchUp();
	}
}

void sendLater(double pause) {
	engine::Component& sender = RequestController::current().component();
	if (!sender.isStarted(SENDER)) sender.start(SENDER, keepSending(pause));
}

Routine sendAtOnce(engine::Handler<> tried) {
	for (const Veil veil; Sending::underWay;) co_await engine::nextFrame();
	co_await deliver(Veil::loading);
	if (!first()) co_await PlayerCopy::catchUp();
	sendLater(PAUSE);
	tried();
}

} // namespace

bool Outbox::put(const std::string& subject, const Endpoint& endpoint, const FormFields& form) {
	Letter letter{subject, account(), endpoint.path, {}};
	for (const auto& [name, value] : form) letter.form.push_back({name, value});
	std::vector<Letter> letters = waiting();
	std::erase_if(letters, about(subject));
	letters.push_back(letter);
	return store(letters);
}

bool Outbox::holds(const std::string& subject) {
	return std::ranges::any_of(waiting(), about(subject));
}

void Outbox::remove(const std::string& subject) {
	std::vector<Letter> letters = waiting();
	if (std::erase_if(letters, about(subject)) > 0) store(letters);
}

void Outbox::send(engine::Handler<> tried) {
	RequestController::current().component().start(sendAtOnce(std::move(tried)));
}

void Outbox::sendQuietly() {
	sendLater(0);
}

Routine Outbox::sendNow(Veil::Look look) {
	return deliver(look);
}

bool Outbox::holdsSomething() {
	return first().has_value();
}

void Outbox::stop() {
	RequestController::current().component().stop(SENDER);
}
