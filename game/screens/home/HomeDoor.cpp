#include "game/screens/home/HomeDoor.h"

#include "game/app/MainController.h"

void HomeDoor::refresh() {
	get<Sprite>()->color = Color::hex(MainController::canOpen(opens) ? 0xFFFFFF : 0x6F7F95);
}
