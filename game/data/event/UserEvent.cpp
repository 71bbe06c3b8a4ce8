#include "game/data/event/UserEvent.h"

FIELDS_OF(UserEvent, id, eventId, type, status, targetCount, currentCount, expireDateTime)
