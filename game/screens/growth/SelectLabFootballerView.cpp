#include "game/screens/growth/SelectLabFootballerView.h"
