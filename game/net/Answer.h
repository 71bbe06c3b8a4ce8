#pragma once

#include "engine/core/Routine.h"
#include "game/net/RequestController.h"
#include "game/net/VHHttpRequest.h"
#include "game/net/Veil.h"

#include <concepts>
#include <memory>
#include <string>
#include <utility>

// A request to the game server and what it is answered, for a routine that waits:
//	Answer<VhDataChangeResponse> bought(Net::URL_BUY_FUND, {{"fundId", engine::toText(fund.id)}});
//	co_await bought;
//	if (!bought->success) co_return; // the player has been told why
// The veil is up meanwhile, and goes with whoever waits. A request that nobody waits for is sent all the same.
template <class T>
class Answer {
public:
	explicit Answer(std::string url) : Answer(std::move(url), Veil::loading) {} // a GET
	Answer(std::string url, std::same_as<Veil::Look> auto veil) {               // {} is an empty form
		send({std::move(url), std::nullopt, handler()}, veil);
	}
	Answer(std::string url, FormFields form, Veil::Look veil = Veil::loading) { // a POST
		send({std::move(url), std::move(form), handler()}, veil);
	}
	// A picture, which comes as the answer's `texture`.
	static Answer picture(std::string url) {
		Answer answer;
		answer.send({std::move(url), std::nullopt, answer.handler()}, Veil::none, true);
		return answer;
	}

	engine::Routine operator co_await() const { return wait(waiting); }

	const T* operator->() const { return waiting->answer.get(); }
	const T& operator*() const { return *waiting->answer; }

private:
	struct Waiting {
		Veil veil{Veil::none};
		std::shared_ptr<const T> answer;
	};

	Answer() = default;
	typename VHHttpRequest<T>::Callback handler() {
		return {
			&RequestController::current().component(), "answer", [waiting = std::weak_ptr(waiting)](const T& answer) {
				if (const auto still = waiting.lock())
					still->answer = std::static_pointer_cast<const T>(answer.shared_from_this());
			}};
	}
	void send(VHHttpRequest<T> request, Veil::Look look, bool isPicture = false) {
		request.request.isLoadTexture = isPicture;
		waiting->veil = Veil(look);
		request.request.veil = std::shared_ptr<Veil>(waiting, &waiting->veil);
		request.send();
	}
	static engine::Routine wait(std::shared_ptr<Waiting> waiting) {
		while (!waiting->answer) co_await engine::nextFrame();
		waiting->veil.lift();
	}

	std::shared_ptr<Waiting> waiting = std::make_shared<Waiting>();
};
