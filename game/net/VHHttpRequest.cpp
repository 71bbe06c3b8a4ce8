#include "game/net/VHHttpRequest.h"

#include "engine/core/Guarded.h"
#include "engine/core/InterfaceText.h"
#include "engine/core/Log.h"
#include "engine/storage/Database.h"
#include "game/data/cipher/AESEncryption.h"
#include "game/net/Net.h"
#include "game/net/PlayerCopy.h"
#include "game/net/RequestController.h"

using engine::nextFrame;
using engine::Routine;

namespace {

// On a worker thread
std::shared_ptr<void> readBody(const VHHttpRequest& request, const engine::HttpResponse& response) {
	if (request.isLoadTexture) return nullptr;
	const bool isEncrypted = response.header("EncryptType") == "VH_ENCRYPT";
	return request.expected.deserialize(isEncrypted ? AESEncryption::AESDecrypt(response.body) : response.body);
}

Routine handleResponse(std::shared_ptr<VHHttpRequest> request, std::shared_ptr<VHResponse> answer,
	std::int32_t statusCode, std::string failure) {
	const auto failed = [&](std::int32_t code, const char* text = "request.network.error") {
		statusCode = 0; // whatever HTTP said, a sender that repeats unanswered requests has to repeat this one
		// The server may have carried out the request, and its change would be missing here.
		answer = request->expected.failedResponse(engine::interfaceText(text), code);
		if (answer->change()) PlayerCopy::miss();
	};

	if (!answer) {
		engine::logWarning("no answer that could be read: " + failure);
		failed(request->expected.codeWithoutAnswer);
	}
	co_await nextFrame();

	if (answer->success) {
		std::string error;
		bool isDiskFull = false;
		try {
			co_await answer->responseSuccess();
		} catch (const std::exception& thrown) {
			error = thrown.what();
			isDiskFull = dynamic_cast<const engine::FullDisk*>(&thrown);
		}
		if (!error.empty()) {
			engine::logError("an answer could not be stored: " + error);
			answer->rollBack();
			failed(VHResponse::CODE_FAILED, isDiskFull ? "storage.full" : "request.network.error");
		}
	}
	answer->statusCode = statusCode;
	if (request->number) request->number->end(answer->isAnswered());
	engine::logInfo("handle response status code>>>>>:" + std::to_string(statusCode));

	if (!answer->success) {
		if (const auto veil = request->veil.lock()) veil->lift();
		const bool isLoginOver = answer->code == VHResponse::CODE_FAILED_TO_LOGIN;
		if (isLoginOver) co_await VHResponse::everythingStored();
		// A player who has logged in again, or is about to, needn't hear that the previous session is over.
		if (!isLoginOver || request->session == Net::getSessionId(request->target.url))
			engine::guarded("the reaction to a failed answer",
				[&] { RequestController::current().responseError(answer->code, answer->message); });
		// It may have been refused only because the game's data is out of date.
		if (request->number && answer->isAnswered()) co_await PlayerCopy::catchUp();
	}
	co_await nextFrame();
	request->responseDelegate(answer);
}

void finishLoadTexture(const VHHttpRequest& request, const engine::HttpResponse& response) {
	std::shared_ptr<VHResponse> answer;
	if (response.status == 200) {
		answer = request.expected.failedResponse("", VHResponse::CODE_SUCCESS);
		answer->success = true;
		answer->texture = engine::Pixels::decode(response.body);
	} else
		answer =
			request.expected.failedResponse(engine::interfaceText("request.network.error"), VHResponse::CODE_FAILED);
	answer->statusCode = response.status;
	request.responseDelegate(answer);
}

// An answer or the timeout ends the request, whichever comes first.
void end(const std::shared_ptr<VHHttpRequest>& request, std::shared_ptr<VHResponse> answer, int status,
	const std::string& failure) {
	if (std::exchange(request->isEnded, true)) return;
	RequestController::current().component().start(handleResponse(request, std::move(answer), status, failure));
}

// The player can press again once the veil gives up, and this request has to be over by then.
Routine giveUp(std::weak_ptr<VHHttpRequest> sent) {
	co_await engine::seconds(30);
	if (const auto request = sent.lock()) end(request, nullptr, 0, "it took too long");
}

} // namespace

void VHHttpRequest::send(VHHttpRequest content) {
	const auto request = std::make_shared<VHHttpRequest>(std::move(content));
	const std::string& url = request->target.url;
	request->session = Net::getSessionId(url);
	engine::logInfo("sending url:" + engine::loggedAddress(url));
	engine::HttpRequest sent{.address = url, .form = request->postData};
	if (!request->target.shows && request->expected.make()->change()) {
		request->number.emplace(url, engine::formText(request->postData.value_or(FormFields())));
		sent.headers = {{"Idempotency-Key", request->number->text()}};
		RequestController::current().component().start(giveUp(request));
	}
	sent.parse = [request](const engine::HttpResponse& response) { return readBody(*request, response); };
	sent.finished = [request](engine::HttpResponse& response) {
		if (!RequestController::exists()) return;
		if (request->isLoadTexture) return finishLoadTexture(*request, response);
		end(request, std::static_pointer_cast<VHResponse>(response.parsed), response.status, response.failure);
	};
	engine::HttpClient::instance().send(std::move(sent));
}
