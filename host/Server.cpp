#include "host/Server.h"

#include <httplib.h>

struct Server::Connection {
	httplib::Server http;
};

namespace {

constexpr std::size_t longestForm = 1 << 20;

std::string sessionOf(const std::string& cookies) {
	const std::string name = "JSESSIONID=";
	const std::size_t start = cookies.find(name);
	if (start == std::string::npos) return "";
	return cookies.substr(start + name.size(), cookies.find(';', start) - start - name.size());
}

} // namespace

Server::Server(Host& host) : connection(std::make_unique<Connection>()) {
	httplib::Server& http = connection->http;
	http.new_task_queue = [] { return new httplib::ThreadPool(1); };
	http.set_payload_max_length(longestForm);
	http.set_keep_alive_max_count(1);
	const auto answer = [&host, this](
							const httplib::Request& request, const httplib::Params& form, httplib::Response& response) {
		std::multimap<std::string, std::string> fields(form.begin(), form.end());
		const Host::Reply reply =
			host.answer({request.path, Form(std::move(fields)), sessionOf(request.get_header_value("Cookie"))});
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
