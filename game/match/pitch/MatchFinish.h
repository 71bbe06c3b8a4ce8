#pragma once

#include "engine/http/Address.h"
#include "engine/layout/Binding.h"
#include "game/match/MatchObject.h"

#include <optional>
#include <string>

namespace zuqiu {

class GameResultView;
class Qiuchang;

// Reports the result of a match to the server, opens the result screen, and starts a campaign match anew.
class MatchFinish : public engine::Component {
public:
	Ref<Qiuchang> qiuchang;

	void toFinishMatch(); // with the scores and the finish type that the match ended with; may be repeated
	engine::Routine replay();
	void destoryQiuchang();

private:
	template <class Response>
	using ResultPlace = std::optional<Response> GameResultView::*; // where the result screen takes that answer

	void finishPve(const std::string& mine, const std::string& opponents, const std::string& finishType);
	void finishPvp(const std::string& mine, const std::string& opponents, const std::string& finishType);
	template <class Response>
	void send(const std::string& url, engine::FormFields result, ResultPlace<Response> place);
	template <class Response>
	engine::Routine report(std::string url, engine::FormFields result, ResultPlace<Response> place);
	template <class Response>
	void showResult(const Response& answer, ResultPlace<Response> place);

	COMPONENT(MatchFinish)
};

} // namespace zuqiu
