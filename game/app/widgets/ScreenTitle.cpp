#include "game/app/widgets/ScreenTitle.h"

void ScreenTitle::onCreate() {
	if (!title.empty()) setText(interfaceText(title));
}
