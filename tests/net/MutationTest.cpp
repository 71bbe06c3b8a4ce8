#include "AllResponses.h"
#include "GameServer.h"

#include "engine/core/DateTime.h"
#include "game/data/player/UserDao.h"

#include <random>

namespace {

using engine::Kind;
using engine::ValueType;

// Answers that are right in form and random in content, and what a bad connection makes of them.
class Mutations {
public:
	explicit Mutations(unsigned seed) : random(seed) {}

	template <class T>
	std::string answer() {
		T answer;
		fill(&answer, *engine::valueType<T>());
		answer.success = true;
		return engine::toJson(answer);
	}

	std::string mutated(std::string text) {
		static const std::string words[] = {"null", "true", "-1", "99999999999999999999", "1e400", "\"\"", "{}", "[]",
			"[[[[", "\"\\ud800\"", "\xff\xfe", "{\"user\":", "0.5", "'; drop table User; --", "\"delete\"", ","};
		for (int change = any(3); change >= 0 && !text.empty(); --change) {
			const std::size_t at = any(text.size());
			const std::size_t length = std::min<std::size_t>(any(30), text.size() - at);
			switch (any(7)) {
			case 0: // a flipped bit
				text[at] = static_cast<char>(text[at] ^ (1 << any(8)));
				break;
			case 1:
				text.erase(at, length);
				break;
			case 2:
				text.insert(at, text.substr(any(text.size()), length));
				break;
			case 3:
				text.resize(any(10) ? text.size() : at); // cut off, now and then
				break;
			default: { // another value for a member
				const std::size_t start = text.find(':', at);
				const std::size_t end = text.find_first_of(",}]", start);
				if (end != std::string::npos) text.replace(start + 1, end - start - 1, words[any(std::size(words))]);
			}
			}
		}
		return text;
	}

	std::size_t any(std::size_t below) { return random() % below; }

private:
	void fill(void* value, const ValueType& type) {
		switch (type.kind) {
		case Kind::Record:
			type.record()->each(value, [&](const engine::Field& field, void* member) { fill(member, *field.type); });
			break;
		case Kind::List:
		case Kind::Optional:
			if (any(4) == 0) fill(type.append(value), *type.element());
			break;
		case Kind::Map:
			fill(type.insert(value, "7"), *type.element());
			break;
		case Kind::Boolean:
			set(value, type, "true");
			break;
		case Kind::DateTime:
			set(value, type, "\"2026-05-01\"");
			break;
		default:
			set(value, type, "\"" + std::to_string(any(100)) + "\"");
		}
	}

	static void set(void* value, const ValueType& type, const std::string& json) {
		engine::readJson(std::string_view(json), value, type);
	}

	std::mt19937 random;
};

template <class T>
struct Type {
	static bool read(Mutations& mutations) {
		const std::string text = mutations.mutated(mutations.answer<T>());
		try {
			return VhResponseFactory::of<T>.deserialize(text) != nullptr;
		} catch (const std::runtime_error&) {
			return false; // the game takes it for a failed answer
		}
	}
};

// Reads that many mutated answers of all kinds; returns how many passed for answers.
int readMutated(int count, unsigned seed) {
	static constexpr auto readers = []<class... Types>(std::tuple<Types...>*) {
		return std::array{&Type<Types>::read...};
	}(static_cast<AllResponses*>(nullptr));
	Mutations mutations(seed);
	int readable = 0;
	for (int i = 0; i < count; ++i) readable += readers[std::size_t(i) % readers.size()](mutations);
	return readable;
}

// Mutated changes and loads all the way into the tables.
class MutatedAnswers : public GameServerTest {
public:
	void store(int count, unsigned seed) {
		Mutations mutations(seed);
		User user;
		user.id = 7;
		DaoManager::userDao->insert(user);
		for (int i = 0; i < count && !HasFailure(); ++i) {
			SCOPED_TRACE(i);
			switch (i % 4) {
			case 0:
				store<LoadUserInfoResponse>(mutations);
				break;
			case 1:
				store<RefreshUserInfoResponse>(mutations);
				break;
			case 2:
				store<LoadActivityInfoResponse>(mutations);
				break;
			default:
				store<VhDataChangeResponse>(mutations);
			}
		}
	}

private:
	template <class T>
	void store(Mutations& mutations) {
		answers["/mutated"] = {mutations.mutated(mutations.answer<T>())};
		const std::string before = everything();
		const T told = ask<T>(Net::host() + "/mutated");
		if (!told.success) {
			EXPECT_EQ(everything(), before) << answers["/mutated"].body;
		}
		EXPECT_FALSE(isLocked());
		EXPECT_FALSE(tables.database.inTransaction());
		EXPECT_LE(controller.veils, 0);
		controller.veils = 0;
	}
};

TEST_F(MutatedAnswers, AreStoredWholeOrNotAtAll) {
	store(60, 1);
}
TEST_F(MutatedAnswers, NeverBreakTheGame) {
	EXPECT_GT(readMutated(8000, 1), 1000);
}

class LongMutatedAnswers : public MutatedAnswers {};

TEST_F(LongMutatedAnswers, AMillionNeverBreakTheGame) {
	const int readable = readMutated(1'000'000, 2);
	store(2000, 2);
	std::cout << "1000000 mutated answers, " << readable << " of them readable\n";
}

} // namespace
