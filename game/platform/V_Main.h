#pragma once

#include <cstdint>
#include <string>

// Numbered messages of the phone's native side. They come on any thread.
enum class InterOpCommand : std::uint8_t {
	InitCallBack = 0,
	LoginCallBack = 1,
	PayFailCallBack = 2,
	PaySuccessCallBack = 3,
	PayDataErrorCallBack = 4,
	PayCancelCallBack = 5,
	RemarkCallBack = 8,
	SizedChange = 9,
};

class V_Main {
public:
	// Only the lowest eight bits of the number count.
	static void Fun_OnReceiveNativeMessage(std::int32_t messageID, const std::string& message);
	static void LoginCallBack(const std::string& message);
};
