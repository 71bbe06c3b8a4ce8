#include "game/match/pitch/MatchFinish.h"

#include "game/match/pitch/Qiuchang.h"

namespace zuqiu {

void MatchFinish::toFinishMatch() {}

void MatchFinish::replay() {}

void MatchFinish::destoryQiuchang() {
	qiuchang->clearQiuchang();
}

} // namespace zuqiu
