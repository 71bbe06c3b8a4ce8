#pragma once

#include "engine/layout/Binding.h"
#include "game/match/MatchObject.h"

namespace zuqiu {

class Qiuchang;

// Reports the result of a match to the server, opens the result screen, and starts a campaign match anew.
class MatchFinish : public engine::Component {
public:
	Ref<Qiuchang> qiuchang;

	void toFinishMatch(); // with the scores and the finish type that the match ended with; may be repeated
	void replay();
	void destoryQiuchang();

private:
	COMPONENT(MatchFinish)
};

} // namespace zuqiu
