#pragma once

#include "engine/core/Handler.h"
#include "engine/http/HttpClient.h"
#include "game/net/VhResponseFactory.h"

#include <functional>
#include <memory>
#include <string>
#include <utility>
#include <vector>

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
		std::vector<std::pair<std::string, std::string>> headers;
		bool isLoadingShow = false;
		bool isRankPair = false; // the veil tells that an opponent is looked for
		bool isLoadTexture = false;

		std::shared_ptr<VHResponse> (*deserialize)(const std::string& body);
		std::shared_ptr<VHResponse> (*failedResponse)(const std::string& message, std::int32_t code);
		std::int32_t codeWithoutAnswer;
		bool hidesVeilOnFailure;
		std::function<void(const VHResponse&)> responseDelegate;
	};
	static void send(Request request);

private:
	static std::shared_ptr<void> readBody(const Request& request, const engine::HttpResponse& response);
	static engine::Routine handleResponse(std::shared_ptr<const Request> request, std::shared_ptr<VHResponse> answer,
		std::int32_t statusCode, std::string failure);
	static void finishLoadTexture(const Request& request, const engine::HttpResponse& response);
	static void showLoadingView(const Request& request);
	static void hideLoadingView(const Request& request);
};

// A request to the game server that expects an answer of type T:
//	VHHttpRequest<BetResponse>(Net::URL_BET, {{"subGroup", group}, {"betConfigId", id}}, true, {this, &BetView::showBet})
//		.send();
// `isLoadingShow` keeps the player from touching anything until the answer is there.
template <class T>
class VHHttpRequest {
public:
	using Callback = engine::Handler<const T&>;
	using Headers = std::vector<std::pair<std::string, std::string>>;

	// A GET
	VHHttpRequest(std::string url, bool isLoadingShow, Callback callback, Headers headers = {})
		: request{
			  .url = std::move(url),
			  .headers = std::move(headers),
			  .isLoadingShow = isLoadingShow,
			  .deserialize = [](const std::string& body) -> std::shared_ptr<VHResponse> {
				  return VhResponseFactory::deserialize<T>(body);
			  },
			  .failedResponse = [](const std::string& message, std::int32_t code) -> std::shared_ptr<VHResponse> {
				  return VhResponseFactory::failedResponse<T>(message, code);
			  },
			  .codeWithoutAnswer = T::codeWithoutAnswer,
			  .hidesVeilOnFailure = T::hidesVeilOnFailure,
			  .responseDelegate = [callback = std::move(callback)](
									  const VHResponse& answer) { callback(static_cast<const T&>(answer)); },
		  } {}
	// A GET of a picture, which comes as the answer's `texture`.
	VHHttpRequest(std::string url, bool isLoadingShow, bool isLoadTexture, Callback callback)
		: VHHttpRequest(std::move(url), isLoadingShow, std::move(callback)) {
		request.isLoadTexture = isLoadTexture;
	}
	// A POST, even if it has no fields
	VHHttpRequest(std::string url, FormFields postData, bool isLoadingShow, Callback callback, Headers headers = {})
		: VHHttpRequest(std::move(url), isLoadingShow, std::move(callback), std::move(headers)) {
		request.postData = std::move(postData);
	}
	VHHttpRequest(std::string url, FormFields postData, bool isLoadingShow, bool isRankPair, Callback callback)
		: VHHttpRequest(std::move(url), std::move(postData), isLoadingShow, std::move(callback)) {
		request.isRankPair = isRankPair;
	}

	void send() { HttpRequestRoad::send(std::move(request)); }

private:
	HttpRequestRoad::Request request;
};
