#include "game/net/RequestNumber.h"

#include "engine/cipher/Digest.h"
#include "engine/core/Guarded.h"
#include "engine/json/Json.h"
#include "engine/storage/Files.h"
#include "game/data/device/AccountDao.h"

#include <algorithm>
#include <cstdint>
#include <random>
#include <set>
#include <utility>
#include <vector>

namespace {

constexpr std::size_t most = 20; // the server keeps even fewer answers

struct Unanswered {
	std::string request; // a digest: forms may hold private data
	std::string number;
	FIELDS(Unanswered, request, number)
};

std::set<std::string>& underWay() {
	static std::set<std::string> numbers;
	return numbers;
}

// The oldest first. They have a file of their own, since every press changes them and mustn't wait for the disk.
struct Requests {
	std::string path;
	std::vector<Unanswered> all;

	static Requests& kept() {
		static Requests requests;
		const std::string path = engine::dataFolder() + "/unanswered.json";
		if (requests.path == path) return requests;
		requests = {path, {}};
		if (const auto text = engine::readFile(path))
			engine::guarded("reading unanswered requests",
				[&] { requests.all = engine::fromJson<std::vector<Unanswered>>(*text); });
		return requests;
	}
	void store() const {
		engine::guarded("keeping unanswered requests", [&] { engine::writeFileSoon(path, engine::toJson(all)); });
	}
};

// Not from the game's random source, which repeats itself with the same seed: no two numbers may be equal.
std::string drawn() {
	std::random_device source;
	return std::to_string(std::uint64_t(source()) << 32 | source());
}

} // namespace

RequestNumber::RequestNumber(const std::string& address, const std::string& form) {
	const std::string path = address.substr(std::min(address.find('/', address.find("://") + 3), address.size()));
	const std::string request =
		engine::md5Hex(std::to_string(DaoManager::accountDao->userId()) + " " + path + " " + form);
	Requests& requests = Requests::kept();
	const auto former = std::ranges::find_if(requests.all,
		[&](const Unanswered& one) { return one.request == request && !underWay().contains(one.number); });
	if (former != requests.all.end()) {
		number = former->number;
	} else {
		number = drawn();
		requests.all.push_back({request, number});
		if (requests.all.size() > most) requests.all.erase(requests.all.begin());
		requests.store();
	}
	underWay().insert(number);
}

void RequestNumber::end(bool isAnswered) {
	if (underWay().erase(number) == 0) return;
	const std::string ended = std::exchange(number, {});
	if (!isAnswered) return;
	Requests& requests = Requests::kept();
	if (std::erase_if(requests.all, [&](const Unanswered& one) { return one.number == ended; }) > 0) requests.store();
}
