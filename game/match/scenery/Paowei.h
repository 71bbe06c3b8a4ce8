#pragma once

#include "engine/layout/Binding.h"
#include "game/match/MatchObject.h"

namespace zuqiu {

class Qiuchang;

// The marker of a Paowei on the screen.
class PaoweiModel : public engine::Component {
	COMPONENT(PaoweiModel)
};

// Marks a place on the pitch, to show where a team sends its runners. Matches don't do so by themselves; the driver's
// command `spaces` does.
class Paowei : public MatchObject {
public:
	Ref<Qiuchang> qiuchang;

	void changeStatus(bool shown);

protected:
	void onStart() override;
	void onLateUpdate() override;

private:
	Ref<PaoweiModel> paoweiModel;

	COMPONENT(Paowei)
};

} // namespace zuqiu
