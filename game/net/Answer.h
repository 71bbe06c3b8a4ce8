#pragma once

#include "engine/core/Routine.h"
#include "game/net/RequestController.h"
#include "game/net/VHHttpRequest.h"

#include <memory>
#include <string>
#include <utility>

// Sends a request and waits for its answer, as a step of a routine:
//	Answer<ListNewsResponse> news;
//	co_await news.get(Net::URL_LIST_APP_NEWS);
//	if (news->success) …
template <class T>
class Answer {
public:
	// A GET without a form
	engine::Routine get(std::string url, bool showLoadingView = false) {
		VHHttpRequest<T>(std::move(url), showLoadingView, handler()).send();
		return wait();
	}
	engine::Routine post(std::string url, FormFields form) {
		VHHttpRequest<T>(std::move(url), std::move(form), false, handler()).send();
		return wait();
	}
	const T* operator->() const { return answer.get(); }

private:
	typename VHHttpRequest<T>::Callback handler() {
		return {&RequestController::current().component(), "answer", [arrived = arrived](const T& answer) {
					*arrived = std::static_pointer_cast<const T>(answer.shared_from_this());
				}};
	}
	engine::Routine wait() {
		while (!*arrived) co_await engine::nextFrame();
		answer = *arrived;
	}

	using Arrived = std::shared_ptr<const T>;
	std::shared_ptr<Arrived> arrived = std::make_shared<Arrived>();
	Arrived answer;
};
