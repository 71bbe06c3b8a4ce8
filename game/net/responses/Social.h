#pragma once

#include "game/data/social/Cose.h"
#include "game/data/social/Friend.h"
#include "game/data/social/FriendMessage.h"
#include "game/net/TypedResponse.h"

#include <cstdint>
#include <vector>

// Chat and friends.

struct ListCoseResponseData {
	std::vector<Cose> coseList;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(ListCoseResponseData, coseList, changeResult)
};
struct ListCoseResponse : TypedResponse<ListCoseResponseData> {};

struct ListFriendResponseData {
	std::int32_t friendCount = 0;
	std::int32_t friendRequestCount = 0;
	std::int32_t friendMessageCount = 0;
	std::vector<Friend> friends; // or the people asking to be one, depending on the request
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(ListFriendResponseData, friendCount, friendRequestCount, friendMessageCount, friends, changeResult)
};
struct ListFriendResponse : TypedResponse<ListFriendResponseData> {};

struct ListFriendMessageResponseData {
	std::int32_t friendCount = 0;
	std::int32_t friendRequestCount = 0;
	std::int32_t friendMessageCount = 0;
	std::vector<FriendMessage> messages;
	std::optional<DataChangeResponseData> changeResult;
	FIELDS(ListFriendMessageResponseData, friendCount, friendRequestCount, friendMessageCount, messages, changeResult)
};
struct ListFriendMessageResponse : TypedResponse<ListFriendMessageResponseData> {};
