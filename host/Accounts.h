#pragma once

#include "engine/storage/Database.h"

#include <cstdint>
#include <memory>
#include <optional>
#include <string>

// Who may play: players with the identities that they log in with, their sessions, and the tickets of logins under way.
// Passwords are kept as salted hashes, sessions and tickets can't be guessed, and a ticket works only once.
class Accounts {
public:
	// Keeps the accounts in that folder, beside the players' files.
	explicit Accounts(const std::string& folder);
	void close() { opened = nullptr; } // the next use opens it again, and mends a damaged file

	// Identities, by way and value: "channel" with a user id there, "device" with its id.
	std::optional<std::int64_t> find(const std::string& way, const std::string& value) const;
	std::int64_t create(const std::string& way, const std::string& value); // a new player
	bool isPlayer(std::int64_t id) const;
	// Hands the player's identities to a new player, who has to log in again.
	void beginAnew(std::int64_t player);
	void bind(std::int64_t player, const std::string& way, const std::string& value);

	// An address with its password, however its capital letters and the blanks around it are typed. `register_` fails if
	// the address is taken.
	bool register_(std::int64_t player, const std::string& address, const std::string& password);
	std::optional<std::int64_t> checkPassword(const std::string& address, const std::string& password) const;
	bool changePassword(const std::string& address, const std::string& oldPassword, const std::string& newPassword);
	bool isTaken(const std::string& address) const;

	std::string openSession(std::int64_t player);
	void endSessions(std::int64_t player);
	std::optional<std::int64_t> playerOf(const std::string& session) const;
	std::int64_t lastPlayer() const; // who logged in last; 0 for nobody

	std::string makeTicket(const std::string& purpose);
	bool useTicket(const std::string& ticket, const std::string& purpose);

	void begin() {
		rollback(); // what a failure on a full disk may have left open
		database().begin();
	}
	void commit();
	void rollback() {
		if (opened) opened->rollback();
	}

private:
	void open() const;
	engine::Database& database() const;
	std::int64_t newPlayer();

	std::string folder, file;
	mutable std::unique_ptr<engine::Database> opened;
	bool peopleChanged = false; // since the last copy: the players, or how they are known
};
