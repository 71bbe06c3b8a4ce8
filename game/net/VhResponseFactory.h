#pragma once

#include "engine/json/Json.h"
#include "game/net/VHResponse.h"

#include <memory>
#include <string>

// Makes answers of one type, from what the server sent or in place of it: VhResponseFactory::of<LoginResponse>.
struct VhResponseFactory {
	std::shared_ptr<VHResponse> (*make)();
	std::shared_ptr<VHResponse> (*deserialize)(const std::string& body); // throws if the body is no such answer
	std::int32_t codeWithoutAnswer;

	std::shared_ptr<VHResponse> failedResponse(const std::string& errorMessage, std::int32_t errorCode) const;

	template <class T>
	static const VhResponseFactory of;
};

template <class T>
constexpr VhResponseFactory VhResponseFactory::of{
	.make = []() -> std::shared_ptr<VHResponse> { return std::make_shared<T>(); },
	.deserialize = [](const std::string& body) -> std::shared_ptr<VHResponse> {
		if constexpr (requires { T::createResponse(body); }) // not JSON
			return std::make_shared<T>(T::createResponse(body));
		else {
			auto answer = std::make_shared<T>();
			engine::readJson(std::string_view(body), answer.get(), *engine::valueType<T>());
			return answer;
		}
	},
	.codeWithoutAnswer = T::codeWithoutAnswer,
};
