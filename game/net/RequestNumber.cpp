#include "game/net/RequestNumber.h"

#include "engine/cipher/Digest.h"
#include "engine/json/Json.h"
#include "engine/storage/Preferences.h"
#include "engine/storage/StoredRecord.h"
#include "game/data/device/AccountDao.h"

#include <algorithm>
#include <cstdint>
#include <random>
#include <set>
#include <utility>
#include <vector>

using engine::Preferences;

namespace {

constexpr const char* KEY = "unanswered";
constexpr std::size_t most = 20; // the server keeps even fewer answers

struct Unanswered {
	std::string request; // a digest: forms may hold what is nobody's business
	std::string number;
	FIELDS(Unanswered, request, number)
};

std::set<std::string>& underWay() {
	static std::set<std::string> numbers;
	return numbers;
}

std::vector<Unanswered> all() {
	return engine::storedRecord<std::vector<Unanswered>>(KEY);
}

// Not one of the game's draws, which a seed repeats: two numbers are never the same.
std::string drawn() {
	std::random_device source;
	return std::to_string(std::uint64_t(source()) << 32 | source());
}

} // namespace

RequestNumber::RequestNumber(const std::string& address, const std::string& form) {
	const std::string path = address.substr(std::min(address.find('/', address.find("://") + 3), address.size()));
	const std::string request =
		engine::md5Hex(std::to_string(DaoManager::accountDao->userId()) + " " + path + " " + form);
	std::vector<Unanswered> requests = all();
	const auto former = std::ranges::find_if(
		requests, [&](const Unanswered& one) { return one.request == request && !underWay().contains(one.number); });
	if (former != requests.end()) {
		number = former->number;
	} else {
		number = drawn();
		requests.push_back({request, number});
		if (requests.size() > most) requests.erase(requests.begin());
		Preferences::setText(KEY, engine::toJson(requests));
	}
	underWay().insert(number);
}

void RequestNumber::end(bool isAnswered) {
	if (underWay().erase(number) == 0) return;
	const std::string ended = std::exchange(number, {});
	if (!isAnswered) return;
	std::vector<Unanswered> requests = all();
	std::erase_if(requests, [&](const Unanswered& one) { return one.number == ended; });
	if (requests.empty())
		Preferences::remove(KEY);
	else
		Preferences::setText(KEY, engine::toJson(requests));
}
