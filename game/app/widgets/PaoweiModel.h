#pragma once

#include "game/app/Toolkit.h"

// The mark over a point of the pitch; the match finds it by this component and moves it.
class PaoweiModel : public Component {
	COMPONENT(PaoweiModel)
};
