#pragma once

#include "engine/http/Address.h"

#include <cstddef>
#include <cstdint>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace engine {

struct HttpResponse {
	int status = 0; // 0 if no answer came
	std::string body;
	std::vector<std::pair<std::string, std::string>> headers;
	std::string failure;          // why there is no answer, or no parsed one; empty when all went well
	std::shared_ptr<void> parsed; // what the request's `parse` made of the body

	std::string header(std::string_view name) const; // the first of that name, ignoring case; empty if there is none
};

struct HttpRequest {
	std::string address;
	std::optional<FormFields> form = {}; // POST with these fields; GET without a form
	std::vector<std::pair<std::string, std::string>> headers = {};
	// Decodes the body, if there is one, on a worker thread. An error it throws fails the request.
	std::function<std::shared_ptr<void>(const HttpResponse&)> parse = {};
	// Called once on the main thread, whether or not an answer came.
	std::function<void(HttpResponse&)> finished = {};
};

// Sends requests in the background and delivers their answers at the start of a frame. It keeps the cookies that hosts
// set, follows redirects, checks certificates, and never repeats a request or caches an answer.
class HttpClient {
public:
	struct Limits {
		int connectSeconds = 20;
		int silentSeconds = 30; // without a byte
		std::size_t bodyBytes = 64 << 20;
	};
	HttpClient() : HttpClient(Limits()) {}
	explicit HttpClient(Limits limits);
	~HttpClient(); // pending requests end without a callback

	static HttpClient& instance(); // the game's own

	void send(HttpRequest request);
	// Calls back for every request that has ended, in the order they were sent.
	void deliver();
	std::size_t underWay() const; // sent and not yet called back
	// Waits until every request has ended, so that the next `deliver` calls back for all.
	void waitForAnswers();
	// Sends each request only when the one before has ended, so that a host sees them in the same order every time.
	void setOneAtATime(bool one);

	// Holds each answer back for up to that many calls of `deliver`, at random with that seed, as a slow network would.
	void setLatency(int deliveries, std::uint64_t seed);

	void clearCookies();
	// The value of a cookie that would be sent to an address, its name in any case; empty if there is none.
	std::string cookie(std::string_view address, std::string_view name) const;
	// Forgets the pending requests, without a callback, and the cookies. No worker runs afterwards.
	void reset();

private:
	struct State;
	std::unique_ptr<State> state;
};

} // namespace engine
