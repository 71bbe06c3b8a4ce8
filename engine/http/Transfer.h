#pragma once

#include "engine/http/HttpClient.h"

#include <memory>
#include <stop_token>
#include <string>
#include <string_view>

namespace engine {

// The cookies of all hosts, by host name, whatever the port. Any thread may use it.
class CookieJar {
public:
	CookieJar();
	~CookieJar();
	void clear();
	std::string find(const std::string& host, std::string_view name) const;

	struct Shared;
	std::unique_ptr<Shared> shared;
};

// Sends one request and waits for its answer.
HttpResponse transfer(
	const HttpRequest& request, CookieJar& cookies, const HttpClient::Limits& limits, const std::stop_token& stop);

} // namespace engine
