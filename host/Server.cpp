#include "host/Server.h"

#include <httplib.h>

#include <condition_variable>
#include <deque>
#include <functional>
#include <future>
#include <mutex>
#include <thread>

namespace {

constexpr std::size_t longestForm = 1 << 20;
constexpr std::size_t connections = 16; // that may be open at once; one that says nothing holds up no other

// The one thread that the host and its draws live on.
class Answering {
public:
	Host::Reply run(std::function<Host::Reply()> work) {
		std::packaged_task<Host::Reply()> task(std::move(work));
		std::future<Host::Reply> reply = task.get_future();
		{
			const std::lock_guard lock(guard);
			waiting.push_back(std::move(task));
		}
		changed.notify_one();
		return reply.get();
	}

private:
	void work(const std::stop_token& stop) {
		std::unique_lock lock(guard);
		while (changed.wait(lock, stop, [&] { return !waiting.empty(); })) {
			std::packaged_task<Host::Reply()> task = std::move(waiting.front());
			waiting.pop_front();
			lock.unlock();
			task();
			lock.lock();
		}
	}

	std::mutex guard;
	std::condition_variable_any changed;
	std::deque<std::packaged_task<Host::Reply()>> waiting;
	std::jthread thread{[this](const std::stop_token& stop) { work(stop); }}; // last: it uses the others
};

std::string sessionOf(const std::string& cookies) {
	const std::string name = "JSESSIONID=";
	const std::size_t start = cookies.find(name);
	if (start == std::string::npos) return "";
	return cookies.substr(start + name.size(), cookies.find(';', start) - start - name.size());
}

} // namespace

struct Server::Connection {
	Answering answering;
	httplib::Server http;
};

Server::Server(Host& host) : connection(std::make_unique<Connection>()) {
	httplib::Server& http = connection->http;
	http.new_task_queue = [] { return new httplib::ThreadPool(connections); };
	http.set_payload_max_length(longestForm);
	http.set_keep_alive_max_count(1);
	const auto answer = [&host, this](
							const httplib::Request& request, const httplib::Params& form, httplib::Response& response) {
		std::multimap<std::string, std::string> fields(form.begin(), form.end());
		const Host::Reply reply = connection->answering.run([&] {
			return host.answer({request.path, Form(std::move(fields)), sessionOf(request.get_header_value("Cookie")),
				request.get_header_value("Idempotency-Key")});
		});
		response.status = reply.status;
		if (!reply.newSession.empty())
			response.set_header("Set-Cookie", "JSESSIONID=" + reply.newSession + "; Path=/; HttpOnly");
		if (garbled > 0) {
			--garbled;
			response.set_content(reply.body.substr(0, reply.body.size() / 2) + "\x01\xff}", reply.type);
			return;
		}
		response.set_content(reply.body, reply.type);
	};
	http.Get(".*", [answer](const httplib::Request& request, httplib::Response& response) {
		answer(request, request.params, response);
	});
	// By itself the library reads short forms only, and a whole squad can be sold at once.
	http.Post(".*",
		[answer](const httplib::Request& request, httplib::Response& response, const httplib::ContentReader& read) {
			std::string body;
			const bool complete = read([&](const char* data, std::size_t size) {
				body.append(data, size);
				return true;
			});
			if (!complete) return;
			httplib::Params form = request.params;
			httplib::detail::parse_query_text(body, form);
			answer(request, form, response);
		});
}

Server::~Server() = default;

int Server::listen(int port) {
	httplib::Server& http = connection->http;
	if (port == 0) return http.bind_to_any_port("127.0.0.1");
	if (!http.bind_to_port("127.0.0.1", port)) throw std::runtime_error("Port " + std::to_string(port) + " is taken.");
	return port;
}

void Server::run() {
	connection->http.listen_after_bind();
}

void Server::stop() {
	connection->http.stop();
}
