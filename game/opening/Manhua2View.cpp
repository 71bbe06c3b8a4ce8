#include "game/opening/Manhua2View.h"

void Manhua2View::afterLastPage() {
	piantouView->closePiantou();
}

void Manhua2View::skip() {
	piantouView->closePiantou();
}
