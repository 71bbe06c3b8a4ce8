#include "engine/http/HttpClient.h"

#include "engine/core/Guarded.h"
#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/core/Text.h"
#include "engine/http/Transfer.h"

#include <algorithm>
#include <condition_variable>
#include <deque>
#include <exception>
#include <iterator>
#include <map>
#include <mutex>
#include <stop_token>
#include <thread>

namespace engine {

namespace {

constexpr std::size_t WORKERS = 4;

struct Task {
	std::uint64_t number = 0;
	std::uint64_t due = 0; // not called back before this delivery
	HttpRequest request;
	HttpResponse response;
};

// A failed or unreadable answer is logged in one line, which tells nothing that the address or the body carries.
void parse(Task& task) {
	HttpResponse& response = task.response;
	try {
		if (response.failure.empty() && !response.body.empty() && task.request.parse)
			response.parsed = task.request.parse(response);
	} catch (const std::exception& error) {
		response.failure = error.what();
	}
	if (!response.failure.empty()) logWarning(loggedAddress(task.request.address) + ": " + response.failure);
}

} // namespace

struct HttpClient::State {
	explicit State(Limits limits) : limits(limits) {}

	const Limits limits;
	CookieJar cookies;

	mutable std::mutex guard;
	std::condition_variable_any changed;
	std::deque<Task> waiting;
	std::map<std::uint64_t, Task> ended; // by number, so that they are called back in the order they were sent
	std::uint64_t sent = 0;
	std::uint64_t forgotten = 0; // requests up to this one get no callback
	std::size_t running = 0;
	bool oneAtATime = false;
	std::uint64_t deliveries = 0;
	int latency = 0;
	Random delays{0};

	std::vector<std::jthread> workers; // last, so that they end before what they use

	void work(const std::stop_token& stop) {
		std::unique_lock lock(guard);
		while (changed.wait(lock, stop, [&] { return !waiting.empty() && !(oneAtATime && running > 0); })) {
			Task task = std::move(waiting.front());
			waiting.pop_front();
			++running;
			lock.unlock();

			task.response = transfer(task.request, cookies, limits, stop);
			parse(task);

			lock.lock();
			--running;
			if (task.number > forgotten) ended.emplace(task.number, std::move(task));
			changed.notify_all();
		}
	}
};

HttpClient::HttpClient(Limits limits) : state(std::make_unique<State>(limits)) {}

HttpClient::~HttpClient() {
	for (std::jthread& worker : state->workers) worker.request_stop();
}

HttpClient& HttpClient::instance() {
	static HttpClient client;
	return client;
}

void HttpClient::send(HttpRequest request) {
	const std::scoped_lock lock(state->guard);
	const std::uint64_t due =
		state->deliveries + (state->latency ? state->delays.index(std::size_t(state->latency) + 1) : 0);
	state->waiting.push_back({.number = ++state->sent, .due = due, .request = std::move(request)});
	if (state->workers.size() < WORKERS)
		state->workers.emplace_back([all = state.get()](const std::stop_token& stop) { all->work(stop); });
	state->changed.notify_all();
}

void HttpClient::deliver() {
	std::map<std::uint64_t, Task> ended;
	{
		const std::scoped_lock lock(state->guard);
		for (auto task = state->ended.begin(); task != state->ended.end();) {
			const auto next = std::next(task);
			if (task->second.due <= state->deliveries) ended.insert(state->ended.extract(task));
			task = next;
		}
		++state->deliveries;
	}
	for (auto& [number, task] : ended)
		if (number > state->forgotten && task.request.finished)
			guarded("the callback of a request", [&] { task.request.finished(task.response); });
}

std::size_t HttpClient::underWay() const {
	const std::scoped_lock lock(state->guard);
	return state->waiting.size() + state->running + state->ended.size();
}

void HttpClient::waitForAnswers() {
	std::unique_lock lock(state->guard);
	state->changed.wait(lock, [&] { return state->waiting.empty() && state->running == 0; });
}

void HttpClient::setOneAtATime(bool one) {
	const std::scoped_lock lock(state->guard);
	state->oneAtATime = one;
	state->changed.notify_all();
}

void HttpClient::setLatency(int deliveries, std::uint64_t seed) {
	const std::scoped_lock lock(state->guard);
	state->latency = deliveries;
	state->delays.seed(seed);
}

void HttpClient::clearCookies() {
	state->cookies.clear();
}

std::string HttpClient::cookie(std::string_view address, std::string_view name) const {
	return state->cookies.find(hostOf(address), name);
}

void HttpClient::reset() {
	{
		const std::scoped_lock lock(state->guard);
		state->forgotten = state->sent;
		state->waiting.clear();
		state->ended.clear();
		state->changed.notify_all();
	}
	for (std::jthread& worker : state->workers) worker.request_stop();
	state->workers.clear(); // waits for them
	clearCookies();
}

std::string HttpResponse::header(std::string_view name) const {
	const auto found =
		std::ranges::find(headers, toLower(name), [](const auto& header) { return toLower(header.first); });
	return found == headers.end() ? std::string() : found->second;
}

} // namespace engine
