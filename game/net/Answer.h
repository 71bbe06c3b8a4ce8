#pragma once

#include "engine/core/Routine.h"
#include "game/net/TypedResponse.h"
#include "game/net/VHHttpRequest.h"
#include "game/net/Veil.h"

#include <concepts>
#include <memory>
#include <string>
#include <utility>

// What all answers have in common, whatever their type.
class AwaitedAnswer {
public:
	engine::Routine operator co_await() const;

protected:
	AwaitedAnswer(VHHttpRequest request, Veil::Look look);
	const VHResponse* get() const { return waiting->answer.get(); }

private:
	struct Waiting {
		Veil veil;
		std::shared_ptr<const VHResponse> answer;
	};
	std::shared_ptr<Waiting> waiting;
};

// A request to the game server and its answer, for a routine to wait for:
//	Answer<UsePropResponse> used(Net::URL_USE_PROP, {{"propId", engine::toText(prop.id)}});
//	co_await used;
//	if (!used->success) co_return; // the player has been told why
// The veil is up meanwhile, and is lifted if whoever waits goes away. A request is sent even if nobody waits for it.
template <class T>
class Answer : public AwaitedAnswer {
public:
	using Target = VHHttpRequest::Target;

	explicit Answer(Target target) : Answer(std::move(target), Veil::loading) {} // a GET
	Answer(Target target, std::same_as<Veil::Look> auto veil)                    // {} is an empty form
		: AwaitedAnswer({VhResponseFactory::of<T>, std::move(target)}, veil) {}
	Answer(Target target, FormFields form, Veil::Look veil = Veil::loading) // a POST
		: AwaitedAnswer({VhResponseFactory::of<T>, std::move(target), std::move(form)}, veil) {}
	// A picture, which comes as the answer's `texture`.
	static Answer picture(std::string url) {
		return Answer(VHHttpRequest{VhResponseFactory::of<T>, std::move(url), std::nullopt, true}, Veil::none);
	}

	const T* operator->() const { return static_cast<const T*>(get()); }
	const T& operator*() const { return *operator->(); }

private:
	Answer(VHHttpRequest request, Veil::Look veil) : AwaitedAnswer(std::move(request), veil) {}
};
