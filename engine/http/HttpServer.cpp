#include "engine/http/HttpServer.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "engine/core/Text.h"

#include <algorithm>
#include <chrono>
#include <map>
#include <stdexcept>
#include <vector>

#include <arpa/inet.h>
#include <cerrno>
#include <poll.h>
#include <sys/socket.h>
#include <unistd.h>

namespace engine {

namespace {

using Time = std::chrono::steady_clock;

constexpr std::size_t longestHead = 16 << 10, longestForm = 256 << 10; // a whole squad can be sold at once
constexpr std::ptrdiff_t mostFields = 10'000;
constexpr std::size_t mostConnections = 32; // at once; others have to wait
// The longest a connection can last, and what it is sure to get before it gives way to one that waits.
constexpr std::chrono::milliseconds longestConnection{10'000}, certain{500};

// Why a request isn't answered.
struct BadRequest {
	int status;
	const char* reason;
};

// Everything before the form.
struct Head {
	std::string method;
	HttpServer::Request request;

	explicit Head(std::string_view text) {
		const std::vector<std::string> lines = split(text, "\r\n"), first = split(lines[0], " ");
		if (first.size() != 3 || !first[2].starts_with("HTTP/1.")) throw BadRequest(400, "This is no HTTP request.");
		method = first[0];
		const std::vector<std::string> address = split(first[1], "?");
		request.path = percentDecoded(address[0]);
		if (address.size() > 1) request.fields = formFields(address[1]);
		for (std::size_t i = 1; i < lines.size(); ++i) {
			const std::size_t colon = lines[i].find(':');
			if (colon == std::string::npos) throw BadRequest(400, "This is no HTTP request.");
			request.headers[toLower(lines[i].substr(0, colon))] = trim(lines[i].substr(colon + 1));
		}
	}
	std::size_t formSize() const {
		if (method != "GET" && method != "POST") throw BadRequest(405, "Only GET and POST are answered.");
		if (!request.header("transfer-encoding").empty()) throw BadRequest(411, "Tell the length of the form.");
		const std::string type = toLower(request.header("content-type"));
		if (!request.header("content-encoding").empty() ||
			(!type.empty() && !type.starts_with("application/x-www-form-urlencoded")))
			throw BadRequest(415, "Send the form as application/x-www-form-urlencoded.");
		const std::int64_t size = toInt64(request.header("content-length"));
		if (size < 0 || size > std::int64_t(longestForm)) throw BadRequest(413, "This form is too long.");
		return std::size_t(size);
	}
	void addForm(std::string_view form) {
		if (std::ranges::count(form, '&') > mostFields) throw BadRequest(413, "This form is too long.");
		for (auto& field : formFields(form)) request.fields.push_back(std::move(field));
	}
};

HttpResponse refused(const BadRequest& request) {
	return {.status = request.status, .body = request.reason, .headers = {{"Content-Type", "text/plain"}}};
}

std::string written(const HttpResponse& response) {
	std::string text = "HTTP/1.1 " + toText(response.status) + " \r\n";
	for (const auto& [name, value] : response.headers) text += name + ": " + value + "\r\n";
	return text + "Content-Length: " + toText(std::int64_t(response.body.size())) + "\r\nConnection: close\r\n\r\n" +
		response.body;
}

} // namespace

// One request and its answer.
class HttpServer::Connection {
public:
	explicit Connection(int socket) : socket(socket) {}
	~Connection() { close(socket); }
	Connection(const Connection&) = delete;
	Connection& operator=(const Connection&) = delete;

	const int socket;
	bool isOver() const { return ended || Time::now() - begin > longestConnection; }
	bool givesWay() const { return Time::now() - begin > certain; }
	short awaited() const { return isAnswered ? POLLOUT : POLLIN; }

	// Reads or writes as much as it can without waiting.
	void goOn(const Answer& answer) {
		if (!isAnswered) read(answer);
		if (isAnswered) write();
	}

private:
	void read(const Answer& answer) {
		char piece[16 << 10];
		const ssize_t count = recv(socket, piece, sizeof piece, 0);
		ended = count == 0 || (count < 0 && errno != EAGAIN && errno != EINTR);
		if (count <= 0) return;
		bytes.append(piece, std::size_t(count));
		HttpResponse response;
		try {
			const std::size_t head = bytes.find("\r\n\r\n");
			if (std::min(head, bytes.size()) > longestHead) throw BadRequest(431, "This request is too long.");
			if (head == std::string::npos) return;
			Head known(std::string_view(bytes).substr(0, head));
			const std::size_t size = known.formSize();
			if (bytes.size() < head + 4 + size) return;
			known.addForm(std::string_view(bytes).substr(head + 4, size));
			response = answer(known.request);
		} catch (const BadRequest& bad) {
			response = refused(bad);
		} catch (const std::exception& error) {
			logError(error.what());
			response = refused(BadRequest(500, "The server has a problem. Try again."));
		}
		bytes = written(response);
		isAnswered = true;
	}
	void write() {
		const ssize_t count = send(socket, bytes.data() + sent, bytes.size() - sent, MSG_NOSIGNAL);
		if (count > 0) sent += std::size_t(count);
		ended = sent == bytes.size() || (count < 0 && errno != EAGAIN && errno != EINTR);
	}

	std::string bytes; // of the request, then of the answer
	std::size_t sent = 0;
	bool isAnswered = false, ended = false;
	const Time::time_point begin = Time::now();
};

std::string HttpServer::Request::header(const std::string& name) const {
	const auto found = headers.find(name);
	return found == headers.end() ? "" : found->second;
}

HttpServer::HttpServer(Answer answer) : answer(std::move(answer)) {}

HttpServer::~HttpServer() {
	if (door >= 0) close(door);
}

int HttpServer::listen(int port) {
	door = socket(AF_INET, SOCK_STREAM | SOCK_NONBLOCK | SOCK_CLOEXEC, 0);
	const int yes = 1; // a port is free again as soon as its last user has ended
	setsockopt(door, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
	sockaddr_in place{};
	place.sin_family = AF_INET;
	place.sin_port = htons(std::uint16_t(port));
	place.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
	socklen_t size = sizeof place;
	auto* const address = reinterpret_cast<sockaddr*>(&place);
	if (bind(door, address, size) != 0 || ::listen(door, SOMAXCONN) != 0)
		throw std::runtime_error("Port " + std::to_string(port) + " is taken.");
	getsockname(door, address, &size);
	return ntohs(place.sin_port);
}

void HttpServer::run() {
	const auto hasRoom = [this] { return connections.size() < mostConnections || connections.front().givesWay(); };
	while (!stopping) {
		std::vector<pollfd> places{{door, short(hasRoom() ? POLLIN : 0), 0}};
		for (const Connection& one : connections) places.push_back({one.socket, one.awaited(), 0});
		poll(places.data(), places.size(), connections.empty() ? -1 : 100);
		auto place = places.begin();
		for (Connection& one : connections)
			if ((++place)->revents != 0) one.goOn(answer);
		connections.remove_if([](const Connection& one) { return one.isOver(); });
		while (hasRoom()) {
			const int guest = accept4(door, nullptr, nullptr, SOCK_NONBLOCK | SOCK_CLOEXEC);
			if (guest < 0) break;
			if (connections.size() == mostConnections) connections.pop_front();
			connections.emplace_back(guest);
		}
	}
}

void HttpServer::stop() {
	stopping = true;
	shutdown(door, SHUT_RDWR); // wakes the other thread
}

} // namespace engine
