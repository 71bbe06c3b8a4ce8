#include "AllResponses.h"

#include "engine/json/Json.h"

#include <gtest/gtest.h>

namespace {

template <class Check, class... Types>
void each(std::tuple<Types...>*, Check&& check) {
	(check.template operator()<Types>(), ...);
}

TEST(Responses, AreReadAsTheyAreWritten) {
	each((AllResponses*)nullptr, []<class T>() {
		T answer;
		answer.success = true;
		answer.message = "Welcome";
		const std::string text = engine::toJson(answer);
		EXPECT_EQ(text, engine::toJson(engine::fromJson<T>(text)));
	});
}

} // namespace
