#pragma once

#include <string>

// The SDK of the distribution channel, as the game sees it.
class KtSdk {
public:
	static void init();
	static void login();
	static void logout();
	static std::string getToken();
	// An order: its id, recharge id, recharge type, server and channel, with commas between them.
	static void Pay(const std::string& message);

	// Its reports, on the main thread. One that tells of a success begins with "success"; a login's goes on with user id,
	// token and user name, with commas between them.
	static void onInitFinish(const std::string& message);
	static void onLoginFinish(const std::string& message);
	static void onLogoutFinish(const std::string& message);
	static void onPayFinish(const std::string& message);
};
