#pragma once

#include <string>

// The distribution channel that this build of the game is made for, and the login platforms of accounts.
class ChannelUtil {
public:
	static constexpr int MAX_CHANNEL_ID_LENGTH = 6;
	static constexpr const char* CHANNEL_ID_ZN_ANDROID = "99999";
	static constexpr const char* CHANNEL_ID_ZN_APP_STORE = "000000";
	static constexpr const char* CHANNEL_ID_KT_UWP = "000002";
	static constexpr const char* CHANNEL_ID_KT_APK = "000001"; // this one
	static constexpr const char* CHANNEL_ID_AS = "500020";
	static constexpr const char* CHANNEL_ID_000023 = "000023";
	static constexpr const char* CHANNEL_ID_000255 = "000255";
	static constexpr const char* CHANNEL_ID_500004 = "500004";
	static constexpr const char* CHANNEL_ID_500015 = "500015";
	static constexpr const char* CHANNEL_ID_500017 = "500017";
	static constexpr const char* CHANNEL_ID_500002 = "500002";
	static constexpr const char* CHANNEL_ID_110000 = "110000";
	static constexpr const char* CHANNEL_ID_000020 = "000020";
	static constexpr const char* CHANNEL_ID_000123 = "000123";
	static constexpr const char* CHANNEL_ID_000466 = "000466";
	static constexpr const char* CHANNEL_ID_000054 = "000054";

	static std::string getChannelId() { return CHANNEL_ID_KT_APK; }
	static std::string getCurrentChannelName();
	static std::string channelName(const std::string& id);

	static bool isChannelZnAndroid() { return getChannelId() == CHANNEL_ID_ZN_ANDROID; }
	static bool isAppstore() { return getChannelId() == CHANNEL_ID_ZN_APP_STORE; }
	static bool isChannel110000() { return getChannelId() == CHANNEL_ID_110000; }
	static bool isChannel000020() { return getChannelId() == CHANNEL_ID_000020; }
	static bool isChannel000054() { return getChannelId() == CHANNEL_ID_000054; }
	static bool isChannel000466() { return getChannelId() == CHANNEL_ID_000466; }
	// Switched off for every channel.
	static bool isChannel000255() { return false; }
	static bool isChannel000023() { return false; }
	static bool isChannelExtraStore() { return false; }

	static bool isUserVH(const std::string& userPlatform) { return userPlatform == "VH"; }
	static bool isUserZN(const std::string& userPlatform) { return userPlatform == "ZN"; }
	static bool isUserANYSDK(const std::string& userPlatform) { return userPlatform == "ANYSDK"; }
	static bool isUserChannel(const std::string& userPlatform) { return userPlatform == "CHANNEL"; }
};
