#include "host/Accounts.h"

#include "engine/cipher/Digest.h"
#include "engine/core/DateTime.h"
#include "engine/core/Guarded.h"
#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "game/data/rules/Credentials.h"
#include "host/Damage.h"

#include <filesystem>

using engine::DateTime;

namespace {

constexpr double ticketSeconds = 600;

// `isSameAddress` (Credentials.h), of a stored address and the first value.
const std::string sameAddress = "lower(trim(address)) = lower(trim(?1))";

std::string passwordHash(const std::string& password, const std::string& salt) {
	return engine::toHex(engine::scrypt(password, salt));
}

// As older versions stored it.
std::string olderHash(const std::string& password, const std::string& salt) {
	std::string hash = salt + password;
	for (int round = 0; round < 20'000; ++round) hash = engine::hmacSha1(salt, hash + password);
	return engine::toHex(hash);
}

std::optional<std::int64_t> firstNumber(const std::vector<std::vector<std::string>>& rows) {
	if (rows.empty()) return std::nullopt;
	return std::stoll(rows.front().front());
}

// Takes the same time for a right and a wrong guess.
bool equal(const std::string& a, const std::string& b) {
	unsigned char difference = a.size() != b.size();
	for (std::size_t i = 0; i < a.size() && i < b.size(); ++i)
		difference |= static_cast<unsigned char>(a[i]) ^ static_cast<unsigned char>(b[i]);
	return difference == 0;
}

bool isPassword(const std::string& password, const std::string& salt, const std::string& hash) {
	constexpr std::size_t olderSize = 40;
	return equal(hash.size() == olderSize ? olderHash(password, salt) : passwordHash(password, salt), hash);
}

} // namespace

Accounts::Accounts(const std::string& folder) : folder(folder), file(folder + "/accounts.db") {
	open();
}

void Accounts::open() const {
	mend(file);
	auto found = std::make_unique<engine::Database>(file, lockPatience);
	for (const char* table : {
			 "Player (id integer primary key autoincrement, made text)",
			 "Identity (way text, value text, player integer, primary key (way, value))",
			 "Password (address text primary key, player integer, salt text, hash text)",
			 "Session (token text primary key, player integer)",
			 "Ticket (token text primary key, purpose text, made integer)",
		 })
		found->execute(std::string("create table if not exists ") + table);
	// Even if the accounts were lost, no new player may get a team that somebody has.
	found->begin();
	for (const auto& team : std::filesystem::directory_iterator(folder + "/players"))
		if (const std::int64_t id = engine::toInt64(team.path().stem().string()))
			found->execute("insert or ignore into Player (id) values (?)", {id});
	found->commit();
	opened = std::move(found);
}

engine::Database& Accounts::database() const {
	if (!opened) open();
	return *opened;
}

std::optional<std::int64_t> Accounts::find(const std::string& way, const std::string& value) const {
	return firstNumber(database().texts("select player from Identity where way = ? and value = ?", {way, value}));
}

std::int64_t Accounts::newPlayer() {
	database().execute("insert into Player (made) values (?)", {DateTime::now().toText()});
	return database().scalar("select max(id) from Player");
}

std::int64_t Accounts::create(const std::string& way, const std::string& value) {
	const std::int64_t player = newPlayer();
	bind(player, way, value);
	return player;
}

void Accounts::beginAnew(std::int64_t player) {
	const std::int64_t fresh = newPlayer();
	for (const char* table : {"Identity", "Password"})
		database().execute(std::string("update ") + table + " set player = ? where player = ?", {fresh, player});
	endSessions(player);
	peopleChanged = true;
}

void Accounts::endSessions(std::int64_t player) {
	database().execute("delete from Session where player = ?", {player});
}

bool Accounts::isPlayer(std::int64_t id) const {
	return database().scalar("select count(*) from Player where id = ?", {id}) > 0;
}

void Accounts::bind(std::int64_t player, const std::string& way, const std::string& value) {
	database().execute("insert or replace into Identity (way, value, player) values (?, ?, ?)", {way, value, player});
	peopleChanged = true;
}

bool Accounts::isTaken(const std::string& address) const {
	return database().scalar("select count(*) from Password where " + sameAddress, {address}) > 0;
}

bool Accounts::register_(std::int64_t player, const std::string& address, const std::string& password) {
	if (isTaken(address)) return false;
	const std::string salt = engine::toHex(engine::randomBytes(16));
	database().execute("insert into Password (address, player, salt, hash) values (?, ?, ?, ?)",
		{address, player, salt, passwordHash(password, salt)});
	peopleChanged = true;
	return true;
}

std::optional<std::int64_t> Accounts::checkPassword(const std::string& address, const std::string& password) const {
	if (engine::length(password) > longestPassword) return std::nullopt; // a long one takes long to hash
	// Older versions let two people register one address in different letters.
	for (const auto& row : database().texts(
			 "select player, salt, hash from Password where " + sameAddress + " order by address = ?1 desc", {address}))
		if (isPassword(password, row[1], row[2])) return std::stoll(row[0]);
	return std::nullopt;
}

bool Accounts::changePassword(
	const std::string& address, const std::string& oldPassword, const std::string& newPassword) {
	const auto player = checkPassword(address, oldPassword);
	if (!player) return false;
	const std::string salt = engine::toHex(engine::randomBytes(16));
	database().execute("update Password set salt = ?2, hash = ?3 where player = ?4 and " + sameAddress,
		{address, salt, passwordHash(newPassword, salt), *player});
	peopleChanged = true;
	return true;
}

std::string Accounts::openSession(std::int64_t player) {
	const std::string token = engine::toHex(engine::randomBytes(20));
	database().execute("insert into Session (token, player) values (?, ?)", {engine::md5Hex(token), player});
	// Only the latest devices stay logged in.
	constexpr std::int64_t mostSessions = 10;
	database().execute("delete from Session where player = ?1 and rowid not in "
					   "(select rowid from Session where player = ?1 order by rowid desc limit ?2)",
		{player, mostSessions});
	return token;
}

std::optional<std::int64_t> Accounts::playerOf(const std::string& session) const {
	if (session.empty()) return std::nullopt;
	return firstNumber(database().texts("select player from Session where token = ?", {engine::md5Hex(session)}));
}

std::int64_t Accounts::lastPlayer() const {
	return database().scalar("select player from Session order by rowid desc limit 1");
}

std::string Accounts::makeTicket(const std::string& purpose) {
	const std::string token = engine::toHex(engine::randomBytes(20));
	const std::int64_t now = DateTime::now().totalMilliseconds();
	database().execute("delete from Ticket where made < ?", {now - std::int64_t(ticketSeconds * 1000)});
	database().execute("insert into Ticket (token, purpose, made) values (?, ?, ?)", {token, purpose, now});
	return token;
}

bool Accounts::useTicket(const std::string& ticket, const std::string& purpose) {
	const std::int64_t oldest = DateTime::now().totalMilliseconds() - std::int64_t(ticketSeconds * 1000);
	return database().execute(
			   "delete from Ticket where token = ? and purpose = ? and made >= ?", {ticket, purpose, oldest}) == 1;
}

void Accounts::commit() {
	database().commit();
	if (!peopleChanged) return;
	// The change itself is stored, whatever becomes of the copy; the next commit tries again.
	peopleChanged = !engine::guarded("the copy of the accounts", [&] { keepCopy(database(), file); });
}
