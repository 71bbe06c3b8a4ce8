#pragma once

#include "engine/json/Json.h"
#include "game/net/VHResponse.h"

#include <memory>
#include <string>
#include <utility>

// Makes answers: from what the server sent, or in its place.
class VhResponseFactory {
public:
	// Throws where the body is no such answer.
	template <class T>
	static std::shared_ptr<T> deserialize(const std::string& body) {
		if constexpr (requires { T::createResponse(body); }) // no JSON
			return std::make_shared<T>(T::createResponse(body));
		else {
			auto answer = std::make_shared<T>();
			engine::readJson(std::string_view(body), answer.get(), *engine::valueType<T>());
			return answer;
		}
	}
	template <class T>
	static std::shared_ptr<T> failedResponse(const std::string& errorMessage, std::int32_t errorCode) {
		auto answer = std::make_shared<T>();
		answer->message = errorMessage;
		answer->code = errorCode;
		return answer;
	}
};
