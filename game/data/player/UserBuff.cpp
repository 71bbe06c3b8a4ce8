#include "game/data/player/UserBuff.h"

FIELDS_OF(UserBuff, id, type, source, userFootballerId, effect, buffCount, useCount, beginDateTime, endDateTime, linkId)
