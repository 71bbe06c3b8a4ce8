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

	// Its reports, on the main thread. A successful one begins with "success"; for a login, user id, token and user
	// name follow, with commas between them.
	static void onInitFinish(const std::string& message);
	static void onLoginFinish(const std::string& message);
	static void onLogoutFinish(const std::string& message);
	static void onPayFinish(const std::string& message);
};
