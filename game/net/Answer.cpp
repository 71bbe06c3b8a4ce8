#include "game/net/Answer.h"

using engine::Routine;

AwaitedAnswer::AwaitedAnswer(VHHttpRequest request, Veil::Look look) : waiting(new Waiting{Veil(look), nullptr}) {
	request.veil = std::shared_ptr<Veil>(waiting, &waiting->veil);
	request.responseDelegate = [waiting = std::weak_ptr(waiting)](std::shared_ptr<const VHResponse> answer) {
		if (const auto still = waiting.lock()) still->answer = std::move(answer);
	};
	VHHttpRequest::send(std::move(request));
}

Routine AwaitedAnswer::operator co_await() const {
	return [](std::shared_ptr<Waiting> waiting) -> Routine {
		while (!waiting->answer) co_await engine::nextFrame();
		waiting->veil.lift();
	}(waiting);
}
