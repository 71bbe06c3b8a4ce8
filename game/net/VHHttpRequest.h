#pragma once

#include "engine/core/Handler.h"
#include "engine/http/HttpClient.h"
#include "game/net/Veil.h"
#include "game/net/VhResponseFactory.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <utility>

using engine::FormFields;

// The road that every request takes, whatever kind of answer it expects:
//	the answer is read on a worker thread;
//	what a successful one brought is stored, or a failed one is explained to the player;
//	the sender is told, once, whatever happened.
class HttpRequestRoad {
public:
	struct Request {
		std::string url;
		std::optional<FormFields> postData; // none: a GET
		bool isLoadTexture = false;
		std::weak_ptr<Veil> veil; // lifted before a failure is explained; else by whoever waits

		std::shared_ptr<VHResponse> (*deserialize)(const std::string& body);
		std::shared_ptr<VHResponse> (*failedResponse)(const std::string& message, std::int32_t code);
		std::int32_t codeWithoutAnswer;
		std::function<void(const VHResponse&)> responseDelegate;
	};
	static void send(Request request);

private:
	static std::shared_ptr<void> readBody(const Request& request, const engine::HttpResponse& response);
	static engine::Routine handleResponse(std::shared_ptr<const Request> request, std::shared_ptr<VHResponse> answer,
		std::int32_t statusCode, std::string failure);
	static void finishLoadTexture(const Request& request, const engine::HttpResponse& response);
};

// A request to the game server that expects an answer of type T. An `Answer` sends it and waits.
template <class T>
class VHHttpRequest {
public:
	using Callback = engine::Handler<const T&>;

	VHHttpRequest(std::string url, std::optional<FormFields> postData, Callback callback)
		: request{
			  .url = std::move(url),
			  .postData = std::move(postData),
			  .deserialize = [](const std::string& body) -> std::shared_ptr<VHResponse> {
				  return VhResponseFactory::deserialize<T>(body);
			  },
			  .failedResponse = [](const std::string& message, std::int32_t code) -> std::shared_ptr<VHResponse> {
				  return VhResponseFactory::failedResponse<T>(message, code);
			  },
			  .codeWithoutAnswer = T::codeWithoutAnswer,
			  .responseDelegate = [callback = std::move(callback)](
									  const VHResponse& answer) { callback(static_cast<const T&>(answer)); },
		  } {}

	HttpRequestRoad::Request request;
	void send() { HttpRequestRoad::send(std::move(request)); }
};
