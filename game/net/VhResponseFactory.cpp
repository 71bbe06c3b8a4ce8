#include "game/net/VhResponseFactory.h"

std::shared_ptr<VHResponse> VhResponseFactory::failedResponse(
	const std::string& errorMessage, std::int32_t errorCode) const {
	auto answer = make();
	answer->message = errorMessage;
	answer->code = errorCode;
	return answer;
}
