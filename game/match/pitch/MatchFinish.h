#pragma once

#include "engine/layout/Binding.h"
#include "game/match/MatchObject.h"
#include "game/net/VHHttpRequest.h"

#include <optional>
#include <string>

struct TollgateStartResponse;

namespace zuqiu {

class GameResultView;
class Qiuchang;

// Reports the result of a match to the server, opens the result screen, and starts a campaign match anew.
class MatchFinish : public engine::Component {
public:
	Ref<Qiuchang> qiuchang;

	void toFinishMatch(); // with the scores and the finish type that the match ended with; may be repeated
	void replay();
	void destoryQiuchang();

private:
	template <class Response>
	using ResultPlace = std::optional<Response> GameResultView::*; // where the result screen takes that answer

	void finishPve(const std::string& mine, const std::string& opponents, const std::string& finishType);
	void finishPvp(const std::string& mine, const std::string& opponents, const std::string& finishType);
	template <class Response>
	void send(const std::string& url, FormFields result, ResultPlace<Response> place);
	template <class Response>
	void showResult(const Response& answer, ResultPlace<Response> place);
	void replayStarted(const TollgateStartResponse& answer);

	COMPONENT(MatchFinish)
};

} // namespace zuqiu
