#pragma once

struct ListCoseResponse;

// "coseView", the chat
class ChatScreen {
public:
	virtual ~ChatScreen() = default;
	virtual void autoRefreshView(const ListCoseResponse& response) = 0;
};
