#include "engine/http/HttpClient.h"

#include "TemporaryFolder.h"
#include "engine/core/Log.h"
#include "engine/json/Json.h"

#include <gtest/gtest.h>
#include <httplib.h>

#include <algorithm>
#include <random>
#include <set>
#include <thread>

namespace {

using engine::HttpClient;
using engine::HttpRequest;
using engine::HttpResponse;

struct Answer {
	bool success = false;
	FIELDS(Answer, success)
};

std::shared_ptr<void> parseAnswer(const HttpResponse& response) {
	return std::make_shared<Answer>(engine::fromJson<Answer>(response.body));
}

// A web server on a free port of this machine, and a client to ask it.
class Http : public testing::Test {
public:
	httplib::Server server;
	int port = server.bind_to_any_port("127.0.0.1");
	std::thread thread;
	engine::LogCapture log;
	HttpClient client{{.connectSeconds = 2, .silentSeconds = 1, .bodyBytes = 20 << 20}};

	void start() {
		thread = std::thread([this] { server.listen_after_bind(); });
	}
	~Http() override {
		server.stop();
		if (thread.joinable()) thread.join();
	}

	std::string address(const std::string& path) const { return "http://127.0.0.1:" + std::to_string(port) + path; }

	// Sends it and returns what the callback was given.
	HttpResponse ask(HttpRequest request) {
		HttpResponse answer;
		int calls = 0;
		request.finished = [&](HttpResponse& response) {
			answer = std::move(response);
			++calls;
		};
		client.send(std::move(request));
		EXPECT_EQ(calls, 0) << "called back inside send";
		client.waitForAnswers();
		client.deliver();
		client.deliver();
		EXPECT_EQ(calls, 1);
		return answer;
	}
};

TEST_F(Http, ASlowNetworkKeepsAnswersBackForSomeDeliveries) {
	server.Get("/", [](const httplib::Request&, httplib::Response& response) { response.set_content("ok", "text"); });
	start();
	const auto arrivals = [&] {
		client.setLatency(20, 5);
		std::vector<int> delays(8);
		int delivery = 0;
		for (int& delay : delays)
			client.send({.address = address("/"), .finished = [&](HttpResponse&) { delay = delivery; }});
		for (; client.underWay() > 0; ++delivery) {
			client.waitForAnswers();
			client.deliver();
		}
		return delays;
	};
	const std::vector<int> first = arrivals();
	EXPECT_LE(std::ranges::max(first), 20);
	EXPECT_GT(std::set(first.begin(), first.end()).size(), 3u);
	EXPECT_EQ(arrivals(), first);
}

TEST_F(Http, AFormGoesOutInItsOrderAndEncoded) {
	std::string body, type;
	server.Post("/form", [&](const httplib::Request& request, httplib::Response& response) {
		body = request.body;
		type = request.get_header_value("Content-Type");
		response.set_header("EncryptType", "none");
		response.set_content(R"({"success":true})", "application/json");
	});
	start();
	const auto answer = ask({.address = address("/form"),
		.form = {{{"z", "1 & 2"}, {"props[0].id", "é"}, {"a", ""}}},
		.parse = parseAnswer});
	EXPECT_EQ(body, "z=1%20%26%202&props%5B0%5D.id=%C3%A9&a=");
	EXPECT_EQ(type, "application/x-www-form-urlencoded");
	EXPECT_EQ(answer.status, 200);
	EXPECT_EQ(answer.header("encrypttype"), "none");
	ASSERT_TRUE(answer.parsed);
	EXPECT_TRUE(std::static_pointer_cast<Answer>(answer.parsed)->success);
}

TEST_F(Http, CookiesBelongToTheHostNameWhateverThePort) {
	server.Get("/login", [](const httplib::Request&, httplib::Response& response) {
		response.set_header("Set-Cookie", "JSESSIONID=mine; Path=/");
		response.set_redirect("/home?ticket=secret");
	});
	server.Get("/stranger", [](const httplib::Request&, httplib::Response& response) {
		response.set_header("Set-Cookie", "stolen=1; Domain=example.com; Path=/");
	});
	const auto echo = [](const httplib::Request& request, httplib::Response& response) {
		response.set_content(request.get_header_value("Cookie"), "text/plain");
	};
	server.Get("/home", echo);
	start();
	httplib::Server neighbour;
	neighbour.Get("/home", echo);
	const int otherPort = neighbour.bind_to_any_port("127.0.0.1");
	std::thread neighbourThread([&] { neighbour.listen_after_bind(); });

	EXPECT_EQ(ask({.address = address("/login")}).body, "JSESSIONID=mine");
	ask({.address = address("/stranger")});
	EXPECT_EQ(client.cookie("http://example.com/", "stolen"), "");
	EXPECT_EQ(ask({.address = "http://127.0.0.1:" + std::to_string(otherPort) + "/home"}).body, "JSESSIONID=mine");
	EXPECT_EQ(client.cookie(address("/"), "jsessionid"), "mine");
	client.clearCookies();
	EXPECT_EQ(ask({.address = address("/home")}).body, "");
	neighbour.stop();
	neighbourThread.join();
}

TEST_F(Http, EveryFailureIsCalledBackOnceWithOneLineAndNoSecret) {
	server.Get("/dropped", [](const httplib::Request&, httplib::Response& response) {
		response.set_content_provider(100, "application/json", [](std::size_t, std::size_t, httplib::DataSink& sink) {
			sink.write("{\"success\":true", 15);
			return false;
		});
	});
	std::string noise(10 << 20, '\0'); // made beforehand, so that the answer doesn't take too long on a busy machine
	std::minstd_rand source(1);
	for (char& byte : noise) byte = static_cast<char>(source());
	server.Get("/noise", [&](const httplib::Request&, httplib::Response& response) {
		response.set_content(noise, "application/octet-stream");
	});
	server.Get("/flood", [](const httplib::Request&, httplib::Response& response) {
		response.set_content(std::string(21 << 20, ' '), "application/octet-stream");
	});
	server.Get("/silent", [](const httplib::Request&, httplib::Response&) {
		std::this_thread::sleep_for(std::chrono::milliseconds(2500));
	});
	server.Get("/elsewhere",
		[](const httplib::Request&, httplib::Response& response) { response.set_redirect("file:///etc/hostname"); });
	start();
	const struct {
		std::string address;
		int status;
	} cases[] = {{address("/dropped"), 0}, {address("/noise"), 200}, {address("/flood"), 0}, {address("/silent"), 0},
		{address("/elsewhere"), 0}, {"http://127.0.0.1:1/closed", 0}, {"http://name:word@127.0.0.1:1/", 0},
		{"file:///etc/hostname", 0}, {"", 0}};
	for (const auto& [address, status] : cases) {
		const std::size_t lines = log.lines().size();
		const auto answer =
			ask({.address = address.empty() ? address : address + "?token=secret", .parse = parseAnswer});
		EXPECT_EQ(answer.status, status) << address;
		EXPECT_FALSE(answer.parsed) << address;
		EXPECT_FALSE(answer.failure.empty()) << address;
		EXPECT_EQ(log.lines().size(), lines + 1) << address;
	}
	EXPECT_FALSE(log.contains("secret"));
	EXPECT_FALSE(log.contains("word@"));
}

TEST_F(Http, OneAtATimeTheHostSeesRequestsInTheirOrder) {
	std::string seen;
	server.Get("/([a-z])", [&](const httplib::Request& request, httplib::Response&) {
		const std::string name = request.matches[1].str();
		if (name == "a") std::this_thread::sleep_for(std::chrono::milliseconds(50));
		seen += name;
	});
	start();
	client.setOneAtATime(true);
	std::string called;
	for (const std::string name : {"a", "b", "c"})
		client.send({.address = address("/" + name), .finished = [&called, name](HttpResponse&) {
						 called += name;
						 if (name == "a") throw std::runtime_error("a screen's mistake");
					 }});
	EXPECT_EQ(client.underWay(), 3U);
	client.waitForAnswers();
	client.deliver();
	EXPECT_EQ(seen, "abc");
	EXPECT_EQ(called, "abc");
	EXPECT_EQ(client.underWay(), 0U);
}

// A host that anybody could have set up: it has signed its own certificate.
TEST_F(Http, AStrangersCertificateIsRefused) {
	const std::unique_ptr<EVP_PKEY, decltype(&EVP_PKEY_free)> key(EVP_EC_gen("P-256"), EVP_PKEY_free);
	const std::unique_ptr<X509, decltype(&X509_free)> certificate(X509_new(), X509_free);
	X509_gmtime_adj(X509_getm_notBefore(certificate.get()), 0);
	X509_gmtime_adj(X509_getm_notAfter(certificate.get()), 3600);
	X509_set_pubkey(certificate.get(), key.get());
	X509_NAME_add_entry_by_txt(X509_get_subject_name(certificate.get()), "CN", MBSTRING_ASC,
		reinterpret_cast<const unsigned char*>("127.0.0.1"), -1, -1, 0);
	X509_set_issuer_name(certificate.get(), X509_get_subject_name(certificate.get()));
	X509_sign(certificate.get(), key.get(), EVP_sha256());

	const TemporaryFolder folder;
	const std::string certificateFile = folder.path("certificate.pem"), keyFile = folder.path("key.pem");
	const std::unique_ptr<BIO, decltype(&BIO_free)> forCertificate(
		BIO_new_file(certificateFile.c_str(), "w"), BIO_free);
	const std::unique_ptr<BIO, decltype(&BIO_free)> forKey(BIO_new_file(keyFile.c_str(), "w"), BIO_free);
	PEM_write_bio_X509(forCertificate.get(), certificate.get());
	PEM_write_bio_PrivateKey(forKey.get(), key.get(), nullptr, nullptr, 0, nullptr, nullptr);
	BIO_flush(forCertificate.get());
	BIO_flush(forKey.get());

	httplib::SSLServer stranger(certificateFile.c_str(), keyFile.c_str());
	bool wasAsked = false;
	stranger.Post("/login", [&](const httplib::Request&, httplib::Response&) { wasAsked = true; });
	const int strangerPort = stranger.bind_to_any_port("127.0.0.1");
	std::thread strangerThread([&] { stranger.listen_after_bind(); });
	const auto answer = ask({.address = "https://127.0.0.1:" + std::to_string(strangerPort) + "/login",
		.form = {{{"password", "secret"}}}});
	EXPECT_EQ(answer.status, 0);
	EXPECT_NE(answer.failure.find("certificate"), std::string::npos) << answer.failure;
	EXPECT_FALSE(wasAsked);
	stranger.stop();
	strangerThread.join();
}

TEST(Addresses, OnlyTheHarmlessPartIsLogged) {
	EXPECT_EQ(engine::loggedAddress("https://me:word@Host:8080/a//b?ticket=1#x"), "https://Host:8080/a//b");
	EXPECT_EQ(engine::hostOf("https://me@Host:8080/a"), "host");
	for (const char* address :
		{"javascript:alert(1)", "file:///etc/passwd", "http://", "http://a b/", "-x", "httpx://a/"})
		EXPECT_FALSE(engine::isWebAddress(address)) << address;
}

} // namespace
