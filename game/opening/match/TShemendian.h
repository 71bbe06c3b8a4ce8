#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "game/match/pitch/Pitch.h"

namespace zuqiu {

// Marks the place on the pitch from which the user is to shoot.
class TShemendian : public MatchObject {
public:
	Ref<engine::Figure> shemendianModel; // its picture on the screen

protected:
	void onLateUpdate() override;

private:
	Ref<Pitch> pitch;

	BIND(TShemendian, shemendianModel, pitch)
};

} // namespace zuqiu
