#include "host/Server.h"

namespace {

std::string sessionOf(const std::string& cookies) {
	const std::string name = "JSESSIONID=";
	const std::size_t start = cookies.find(name);
	if (start == std::string::npos) return "";
	return cookies.substr(start + name.size(), cookies.find(';', start) - start - name.size());
}

} // namespace

Server::Server(Host& host)
	: http([&host, this](const engine::HttpServer::Request& request) {
		  Host::Reply reply = host.answer({request.path, Form({request.fields.begin(), request.fields.end()}),
			  sessionOf(request.header("cookie")), request.header("idempotency-key")});
		  if (garbled > 0) {
			  --garbled;
			  reply.body = reply.body.substr(0, reply.body.size() / 2) + "\x01\xff}";
		  }
		  engine::HttpResponse response{
			  .status = reply.status, .body = std::move(reply.body), .headers = {{"Content-Type", reply.type}}};
		  if (!reply.newSession.empty())
			  response.headers.emplace_back("Set-Cookie", "JSESSIONID=" + reply.newSession + "; Path=/; HttpOnly");
		  return response;
	  }) {}
