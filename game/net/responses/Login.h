#pragma once

#include "game/data/device/GameServer.h"
#include "game/net/TypedResponse.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// Logging in, choosing a game server, and the reports of a session.

// What the login form needs. It is posted to `url` on the account host with the three values as they came.
struct PreLoginResponseData {
	std::string lt; // the form's ticket
	std::string execution;
	std::string _eventId;
	std::string url;
	FIELDS(PreLoginResponseData, lt, execution, _eventId, url)
};
struct PreLoginResponse : TypedResponse<PreLoginResponseData> {};

struct LoginResponseData {
	std::int64_t gameDataVersion = 0; // of the server's tables: those that differ here are loaded
	std::int64_t rewardVersion = 0;
	std::int64_t activityVersion = 0;
	std::int64_t newsVersion = 0;
	std::int64_t userId = 0;
	bool userInit = false;    // the player has a team
	std::int64_t version = 0; // of the player's data
	std::string userPlatform; // the kind of account
	std::string uid;          // the user on the login platform
	std::string nickName;
	bool rebateLinkEnabled = false;
	bool exchangeLinkEnabled = false;
	bool growthFundEnabled = false;
	bool newUser = false;
	FIELDS(LoginResponseData, gameDataVersion, rewardVersion, activityVersion, newsVersion, userId, userInit, version,
		userPlatform, uid, nickName, rebateLinkEnabled, exchangeLinkEnabled, growthFundEnabled, newUser)
};
struct LoginResponse : TypedResponse<LoginResponseData> {
	bool loginSuccess() const { return code == CODE_LOGIN_SUCCESS; }
};

struct ListGameServersResponseData {
	std::vector<GameServer> servers;
	std::vector<GameServer> myServers; // where the account has played
	FIELDS(ListGameServersResponseData, servers, myServers)
};
struct ListGameServersResponse : TypedResponse<ListGameServersResponseData> {};

// The newest version of the game on one distribution channel.
struct ChannelData {
	std::string channelId;
	std::string updateUrl;
	std::string latestVersion;
	std::int32_t latestVersionCode = 0;
	FIELDS(ChannelData, channelId, updateUrl, latestVersion, latestVersionCode)
};
struct CheckVersionResponse : TypedResponse<std::optional<ChannelData>> {};

// Nobody waits for these, so nobody hears of their failures.
struct BackgroundResponse : VHResponse {
	static constexpr std::int32_t codeWithoutAnswer = CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT;
};
struct RecordPlayTimeResponse : BackgroundResponse {}; // how long the game was played
struct NewsBoardResponse : BackgroundResponse {};      // a success if the news board is to be shown

struct ScrollMessageResponseData {
	std::vector<std::string> messageList;
	FIELDS(ScrollMessageResponseData, messageList)
};
struct ScrollMessageResponse : TypedResponse<ScrollMessageResponseData> {}; // the marquee's

// Partner logins. They have their own names for code and message.
template <class Data>
struct PartnerLoginResponse : TypedResponse<Data> {
	static constexpr std::int32_t SUCCESS_CODE = 1000;

	std::int32_t responseCode() const { return this->code; }
	void setResponseCode(std::int32_t value) {
		this->code = value;
		this->success = value == SUCCESS_CODE;
	}
	const std::string& errorMsg() const { return this->message; }
	void setErrorMsg(const std::string& value) { this->message = value; }
};
struct ZNLoginResponse : PartnerLoginResponse<std::string> {};

struct ZNMobileLoginResponseData {
	std::string userId;
	std::string username;
	FIELDS(ZNMobileLoginResponseData, userId, username)
};
struct ZNMobileLoginResponse : PartnerLoginResponse<ZNMobileLoginResponseData> {};
