#include "game/screens/growth/SelectFootballer4DevilTrainView.h"
