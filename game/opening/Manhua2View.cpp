#include "game/opening/Manhua2View.h"

void Manhua2View::leave() {
	piantouView->closePiantou();
}
