#include "engine/http/Transfer.h"

#include "engine/core/Text.h"

#include <curl/curl.h>

#include <array>
#include <mutex>

namespace engine {

namespace {

using Easy = std::unique_ptr<CURL, decltype(&curl_easy_cleanup)>;
using List = std::unique_ptr<curl_slist, decltype(&curl_slist_free_all)>;

Easy newHandle() {
	static const CURLcode started = curl_global_init(CURL_GLOBAL_DEFAULT);
	(void)started;
	return {curl_easy_init(), curl_easy_cleanup};
}

// What the callbacks of one transfer work on.
struct Receipt {
	HttpResponse response;
	std::size_t largestBody;
	const std::stop_token& stop;
	bool isTooLarge = false;
};

std::size_t receiveBody(char* bytes, std::size_t, std::size_t count, void* context) {
	auto& receipt = *static_cast<Receipt*>(context);
	receipt.isTooLarge = receipt.response.body.size() + count > receipt.largestBody;
	if (receipt.isTooLarge) return 0; // ends the transfer
	receipt.response.body.append(bytes, count);
	return count;
}

std::size_t receiveHeader(char* bytes, std::size_t, std::size_t count, void* context) {
	auto& response = static_cast<Receipt*>(context)->response;
	const std::string_view line(bytes, count);
	const std::size_t colon = line.find(':');
	if (line.starts_with("HTTP/")) {
		response.headers.clear(); // a redirect's headers are not the answer's
	} else if (colon != std::string_view::npos) {
		response.headers.emplace_back(trim(line.substr(0, colon)), trim(line.substr(colon + 1)));
	}
	return count;
}

int shallStop(void* context, curl_off_t, curl_off_t, curl_off_t, curl_off_t) {
	return static_cast<Receipt*>(context)->stop.stop_requested();
}

bool isThisMachine(const std::string& host) {
	return host == "localhost" || host == "[::1]" || host.starts_with("127.");
}

List headerLines(const HttpRequest& request) {
	List lines(nullptr, curl_slist_free_all);
	const auto add = [&](const std::string& line) { lines.reset(curl_slist_append(lines.release(), line.c_str())); };
	for (const auto& [name, value] : request.headers)
		if ((name + value).find_first_of("\r\n") == std::string::npos) add(name + ": " + value);
	add("Expect:"); // sends long forms without asking first
	return lines;
}

} // namespace

struct CookieJar::Shared {
	CURLSH* handle = nullptr;
	std::array<std::mutex, CURL_LOCK_DATA_LAST> guards;

	Shared() {
		const Easy beforeAnythingElse = newHandle();
		handle = curl_share_init();
		curl_share_setopt(handle, CURLSHOPT_USERDATA, this);
		curl_share_setopt(
			handle, CURLSHOPT_LOCKFUNC, +[](CURL*, curl_lock_data what, curl_lock_access, void* self) {
				static_cast<Shared*>(self)->guards[what].lock();
			});
		curl_share_setopt(
			handle, CURLSHOPT_UNLOCKFUNC,
			+[](CURL*, curl_lock_data what, void* self) { static_cast<Shared*>(self)->guards[what].unlock(); });
		curl_share_setopt(handle, CURLSHOPT_SHARE, CURL_LOCK_DATA_COOKIE);
		curl_share_setopt(handle, CURLSHOPT_SHARE, CURL_LOCK_DATA_SSL_SESSION);
	}
	~Shared() { curl_share_cleanup(handle); }

	Easy open() const {
		Easy easy = newHandle();
		curl_easy_setopt(easy.get(), CURLOPT_SHARE, handle);
		curl_easy_setopt(easy.get(), CURLOPT_COOKIEFILE, ""); // keeps cookies, reads no file
		return easy;
	}
};

CookieJar::CookieJar() : shared(std::make_unique<Shared>()) {}
CookieJar::~CookieJar() = default;

void CookieJar::clear() {
	curl_easy_setopt(shared->open().get(), CURLOPT_COOKIELIST, "ALL");
}

std::string CookieJar::find(const std::string& host, std::string_view name) const {
	const Easy easy = shared->open();
	curl_slist* first = nullptr;
	curl_easy_getinfo(easy.get(), CURLINFO_COOKIELIST, &first);
	const List cookies(first, curl_slist_free_all);
	for (const curl_slist* cookie = first; cookie; cookie = cookie->next) {
		// Domain, whether its subdomains get it too, path, secure, expiry, name, value.
		const auto parts = split(cookie->data, "\t");
		if (parts.size() < 7 || toLower(parts[5]) != toLower(name)) continue;
		std::string domain = toLower(replace(parts[0], "#HttpOnly_", ""));
		if (domain.starts_with('.')) domain.erase(0, 1);
		if (host == domain || (parts[1] == "TRUE" && host.ends_with("." + domain))) return parts[6];
	}
	return {};
}

HttpResponse transfer(
	const HttpRequest& request, CookieJar& cookies, const HttpClient::Limits& limits, const std::stop_token& stop) {
	Receipt receipt{.response = {}, .largestBody = limits.bodyBytes, .stop = stop};
	if (!isWebAddress(request.address)) {
		receipt.response.failure = "This is no address of a web host.";
		return std::move(receipt.response);
	}
	const Easy easy = cookies.shared->open();
	const List headers = headerLines(request);
	const auto set = [&](CURLoption option, auto value) { curl_easy_setopt(easy.get(), option, value); };

	set(CURLOPT_URL, request.address.c_str());
	set(CURLOPT_HTTPHEADER, headers.get());
	if (request.form) set(CURLOPT_COPYPOSTFIELDS, formText(*request.form).c_str());
	set(CURLOPT_PROTOCOLS_STR, "http,https");
	set(CURLOPT_REDIR_PROTOCOLS_STR, "http,https");
	set(CURLOPT_FOLLOWLOCATION, 1L);
	set(CURLOPT_MAXREDIRS, 10L);
	set(CURLOPT_ACCEPT_ENCODING, "");
	set(CURLOPT_NOSIGNAL, 1L);
	set(CURLOPT_CONNECTTIMEOUT, static_cast<long>(limits.connectSeconds));
	set(CURLOPT_LOW_SPEED_LIMIT, 1L);
	set(CURLOPT_LOW_SPEED_TIME, static_cast<long>(limits.silentSeconds));
	if (isThisMachine(hostOf(request.address))) set(CURLOPT_PROXY, "");
	// If a reused connection turns out to be dead, the library would send the request a second time.
	set(CURLOPT_FRESH_CONNECT, 1L);
	set(CURLOPT_FORBID_REUSE, 1L);
	set(CURLOPT_WRITEFUNCTION, receiveBody);
	set(CURLOPT_WRITEDATA, &receipt);
	set(CURLOPT_HEADERFUNCTION, receiveHeader);
	set(CURLOPT_HEADERDATA, &receipt);
	set(CURLOPT_QUICK_EXIT, 1L); // closing the game doesn't wait for a name server
	set(CURLOPT_NOPROGRESS, 0L);
	set(CURLOPT_XFERINFOFUNCTION, shallStop);
	set(CURLOPT_XFERINFODATA, &receipt);

	const CURLcode result = curl_easy_perform(easy.get());
	HttpResponse response = std::move(receipt.response);
	if (result == CURLE_OK) {
		long status = 0;
		curl_easy_getinfo(easy.get(), CURLINFO_RESPONSE_CODE, &status);
		response.status = static_cast<int>(status);
	} else {
		response = {.failure = receipt.isTooLarge ? "The answer is too large." : curl_easy_strerror(result)};
	}
	return response;
}

} // namespace engine
