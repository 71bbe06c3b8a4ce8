#include "host/Host.h"

#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/storage/Files.h"
#include "host/Damage.h"
#include "host/Route.h"

#include <algorithm>
#include <filesystem>
#include <system_error>

namespace {

// That player's file can't be read any more.
struct DamagedPlayer : std::runtime_error {
	explicit DamagedPlayer(std::int64_t id)
		: std::runtime_error("Your team can't be read any more. Log in again to begin a new one."), id(id) {}
	std::int64_t id;
};

std::string refused(const Refusal& refusal) {
	VHResponse response;
	response.message = refusal.message;
	response.code = refusal.code;
	return engine::toJson(response);
}

} // namespace

Player& playerOf(Visit& visit) {
	visit.demandLogin();
	demand(visit.player && visit.player->hasTeam(), "There is no team yet.");
	return *visit.player;
}

void Visit::demandLogin() const {
	demand(account != 0, "Your session has ended. Log in again.", VHResponse::CODE_FAILED_TO_LOGIN);
}

void Visit::logIn(std::int64_t id) {
	if (player) player->commit();
	player = nullptr;
	enter(id);
	newSession = host.accounts.openSession(id);
}

void Visit::enter(std::int64_t id) {
	account = id;
	if (host.hasPlayer(id)) open();
}

void Visit::open() {
	player = &host.player(account);
	player->begin();
}

Player& Visit::founder() {
	demandLogin();
	if (!player) open();
	return *player;
}

Host::Host(std::string folder_)
	: accounts((std::filesystem::create_directories(folder_ + "/players"), folder_)), folder(folder_) {}

std::string Host::fileOf(std::int64_t player) const {
	return folder + "/players/" + std::to_string(player) + ".db";
}

bool Host::hasPlayer(std::int64_t id) const {
	return isKept(fileOf(id));
}

Player& Host::player(std::int64_t id) {
	const auto known = std::ranges::find(players, id, [](const auto& player) { return player->id; });
	if (known != players.end()) {
		players.splice(players.begin(), players, known);
		return *players.front();
	}
	const std::string file = fileOf(id), begun = file + ".begun"; // exists while a new file is being made
	if (!mend(file) && !std::filesystem::exists(begun)) throw DamagedPlayer(id);
	const bool isNew = !std::filesystem::exists(file);
	if (isNew) engine::writeFile(begun, "");
	try {
		players.push_front(std::make_unique<Player>(file, id));
	} catch (const std::exception&) {
		if (isNew) engine::Database::remove(file); // on a full disk, say: there is no team in it yet
		throw;
	}
	std::filesystem::remove(begun);
	constexpr std::size_t mostAtOnce = 16; // each keeps files open
	if (players.size() > mostAtOnce) players.pop_back();
	return *players.front();
}

// The repetition of a request gets the answer of the first.
Host::Reply Host::carryOut(const Route& route, Visit& visit) {
	const Request& request = visit.request;
	if (const auto known = accounts.playerOf(request.session)) visit.enter(*known);
	const bool isNumbered = visit.player && !request.number.empty();
	if (isNumbered)
		if (std::string given = visit.player->answerTo(request.number); !given.empty())
			return {.body = std::move(given)};
	Reply reply{.body = route(visit, request.form)};
	if (isNumbered && visit.player) visit.player->keepAnswer(request.path, request.number, reply.body);
	reply.newSession = visit.newSession;
	if (!visit.contentType.empty()) reply.type = visit.contentType;
	return reply;
}

Host::Reply Host::answer(const Request& request) {
	const Route* route = Route::find(request.path);
	if (!route) {
		engine::logWarning("nothing answers " + request.path);
		return {.status = 404, .body = refused(Refusal("That isn't open yet."))};
	}
	const std::lock_guard lock(mutex);
	if (seed) engine::Random::current().seed(*std::exchange(seed, std::nullopt));
	Visit visit(*this, request);
	const auto end = [&](bool keep) {
		if (visit.player) keep ? visit.player->commit() : visit.player->rollback();
		keep ? accounts.commit() : accounts.rollback();
	};
	try {
		accounts.begin();
		Reply reply = carryOut(*route, visit);
		end(true);
		return reply;
	} catch (const Refusal& refusal) {
		end(false);
		return {.body = refused(refusal)};
	} catch (const DamagedPlayer& damaged) {
		engine::logError("the file of player " + std::to_string(damaged.id) + " is damaged");
		end(false);
		accounts.begin();
		accounts.beginAnew(damaged.id);
		accounts.commit();
		return {.body = refused(Refusal(damaged.what()))};
	} catch (const engine::FullDisk& error) {
		end(false);
		return {.status = VHResponse::STATUS_DISK_FULL, .body = refused(Refusal(error.what()))};
	} catch (const std::exception& error) {
		engine::logError(request.path + ": " + error.what());
		end(false);
		const bool isDamaged = dynamic_cast<const engine::DamagedDatabase*>(&error);
		if (isDamaged) { // each file is checked when it is opened again
			players.clear();
			accounts.close();
		}
		const bool mayGoWell = isDamaged || dynamic_cast<const engine::UnavailableDatabase*>(&error) ||
			dynamic_cast<const std::system_error*>(&error); // on the next try
		return {.status = mayGoWell ? 503 : 500, .body = refused(Refusal("The server has a problem. Try again."))};
	}
}
