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
	int status = 0; // 0 where no answer came
	std::string body;
	std::vector<std::pair<std::string, std::string>> headers;
	std::string failure;          // why there is no answer, or no parsed one; empty when all went well
	std::shared_ptr<void> parsed; // what `parse` of the request made of the body

	std::string header(std::string_view name) const; // the first of that name, upper and lower case alike; or empty
};

struct HttpRequest {
	std::string address;
	std::optional<FormFields> form = {}; // POST with these fields; GET where there is no form
	std::vector<std::pair<std::string, std::string>> headers = {};
	// Decodes the body, on a worker thread, where an answer with a body came. An error it throws fails the request.
	std::function<std::shared_ptr<void>(const HttpResponse&)> parse = {};
	// Called once on the main thread, whether or not an answer came.
	std::function<void(HttpResponse&)> finished = {};
};

// Sends requests in the background and hands back their answers in the frame's first step. It keeps the cookies that
// hosts set, follows redirects, checks certificates, and never sends a request twice or keeps an answer.
class HttpClient {
public:
	struct Limits {
		int connectSeconds = 20;
		int silentSeconds = 30; // without a byte
		std::size_t bodyBytes = 64 << 20;
	};
	HttpClient() : HttpClient(Limits()) {}
	explicit HttpClient(Limits limits);
	~HttpClient(); // requests under way end without a callback

	static HttpClient& instance(); // the game's own

	void send(HttpRequest request);
	// Calls back for every request that has ended, in the order they were sent.
	void deliver();
	std::size_t underWay() const; // sent and not yet called back
	// Waits until every request has ended, so that the next `deliver` calls back for all.
	void waitForAnswers();
	// Sends each request only when the one before has ended, so that a host sees them in the same order every time.
	void setOneAtATime(bool one);

	// Keeps each answer back for up to so many calls of `deliver`, drawn from the seed, as a slow network would.
	void setLatency(int deliveries, std::uint64_t seed);

	void clearCookies();
	// The value of a cookie that an address would get, its name in upper or lower case; empty where there is none.
	std::string cookie(std::string_view address, std::string_view name) const;
	// Forgets the requests under way, without a callback, and the cookies. No answer is being read afterwards.
	void reset();

private:
	struct State;
	std::unique_ptr<State> state;
};

} // namespace engine
