#pragma once

#include "engine/http/Address.h"
#include "engine/layout/Binding.h"
#include "game/match/MatchObject.h"

struct VHResponse;

namespace zuqiu {

class Qiuchang;

// Reports the result of a match to the server, opens the result screen, and restarts a campaign match.
class MatchFinish : public engine::Component {
public:
	Ref<Qiuchang> qiuchang;

	void toFinishMatch(); // sends the final scores and the finish type; may be repeated
	engine::Routine replay();
	void destoryQiuchang();

private:
	engine::FormFields result() const; // signed
	engine::Routine report();
	void showResult(const VHResponse& answer);
	void offerAgain(bool isDiskFull);

	COMPONENT(MatchFinish)
};

} // namespace zuqiu
