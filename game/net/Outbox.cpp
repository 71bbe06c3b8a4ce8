#include "game/net/Outbox.h"

#include "engine/core/Log.h"
#include "engine/json/Json.h"
#include "engine/storage/Preferences.h"
#include "game/data/database/DaoManager.h"
#include "game/data/player/UserDao.h"
#include "game/net/Answer.h"
#include "game/net/PlayerDataBehind.h"
#include "game/net/RequestController.h"
#include "game/net/TypedResponse.h"

#include <algorithm>
#include <utility>

using engine::Preferences;
using engine::Routine;

namespace {

constexpr const char* KEY = "outbox";

struct Field {
	std::string name, value;
	FIELDS(Field, name, value)
};

struct Letter {
	std::string subject;
	std::int64_t userId = 0;
	std::string path;
	std::vector<Field> form;
	FIELDS(Letter, subject, userId, path, form)
};

// The player has been told once that there is no connection; the next attempts are made in silence.
struct OutboxResponse : VhDataChangeResponse {
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;
	// Some requests, once carried out, change nothing that the device doesn't know already.
	std::optional<DataChangeResponseData>* change() override { return success && !data ? nullptr : &data; }
};

std::vector<Letter> waiting() {
	const std::string stored = Preferences::getText(KEY);
	if (stored.empty()) return {};
	try {
		return engine::fromJson<std::vector<Letter>>(stored);
	} catch (const engine::JsonError& damage) {
		engine::logWarning(std::string("unsent changes are lost: ") + damage.what());
		return {};
	}
}

void store(const std::vector<Letter>& letters) {
	if (letters.empty())
		Preferences::remove(KEY);
	else
		Preferences::setText(KEY, engine::toJson(letters));
}

std::int64_t userId() {
	const auto user = DaoManager::userDao->currentUser();
	return user ? user->id : 0;
}

std::int32_t strength() {
	const auto user = DaoManager::userDao->currentUser();
	return user ? user->totalFightCapacity : 0;
}

std::optional<Letter> firstOf(std::int64_t user) {
	const std::vector<Letter> letters = waiting();
	const auto first = std::ranges::find(letters, user, &Letter::userId);
	return first == letters.end() ? std::nullopt : std::optional(*first);
}

FormFields formOf(const Letter& letter) {
	FormFields form;
	for (const Field& field : letter.form) form.emplace_back(field.name, field.value);
	return form;
}

// What the server refuses was done on this device only: the next change loads the player anew.
void answered(const Letter& letter, const VhDataChangeResponse& answer, std::int32_t strengthBefore) {
	std::vector<Letter> letters = waiting();
	// One that was replaced meanwhile waits on.
	std::erase_if(letters, [&](const Letter& one) { return engine::toJson(one) == engine::toJson(letter); });
	store(letters);
	if (!answer.success) {
		engine::logWarning("error:" + answer.message);
		PlayerDataBehind::set();
	} else if (strength() != strengthBefore) {
		RequestController::current().showFightCapacityChangeAnimation(strengthBefore, strength());
	}
}

Routine deliver(std::int64_t user, bool untilAllIsSent, engine::Handler<> tried = {}, Veil::Look look = Veil::loading) {
	constexpr double pause = 15; // seconds between two attempts
	constexpr std::int32_t unavailable = 503;
	while (const auto letter = firstOf(user)) {
		const std::int32_t before = strength();
		Answer<OutboxResponse> answer(Endpoint{HostKind::game, letter->path.c_str()}, formOf(*letter), look);
		co_await answer;
		if (answer->code == VHResponse::CODE_FAILED_TO_LOGIN) co_return; // it is sent at the next login
		if (answer->statusCode != 0 && answer->statusCode != unavailable) {
			answered(*letter, *answer, before);
			continue;
		}
		if (!untilAllIsSent) co_return;
		if (look == Veil::loading) {
			RequestController::current().showToastMessage(answer->message);
			std::exchange(tried, {})();
		}
		look = Veil::none;
		co_await engine::seconds(pause);
		if (userId() != user) co_return;
	}
	tried();
}

} // namespace

void Outbox::put(const std::string& subject, const Endpoint& endpoint, const FormFields& form) {
	Letter letter{subject, userId(), endpoint.path, {}};
	for (const auto& [name, value] : form) letter.form.push_back({name, value});
	std::vector<Letter> letters = waiting();
	std::erase_if(letters, [&](const Letter& one) { return one.userId == letter.userId && one.subject == subject; });
	letters.push_back(letter);
	store(letters);
}

void Outbox::send(engine::Handler<> tried) {
	RequestController::current().component().start("outbox", deliver(userId(), true, std::move(tried)));
}

void Outbox::sendQuietly() {
	engine::Component& sender = RequestController::current().component();
	if (!sender.isStarted("outbox")) sender.start("outbox", deliver(userId(), true, {}, Veil::none));
}

Routine Outbox::sendFormer(std::int64_t userId) {
	return deliver(userId, false);
}

bool Outbox::holdsSomething() {
	return firstOf(userId()).has_value();
}
