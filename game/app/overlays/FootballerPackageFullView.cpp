#include "game/app/overlays/FootballerPackageFullView.h"

#include "game/app/VHConstanString.h"
#include "game/app/services/ForwardUtil.h"
#include "game/data/SceneParameters.h"

void FootballerPackageFullView::clickUpdate() {
	SceneParameters::UPDATE_FOOTBALLER_ID = 0;
	ForwardUtil::forward(VHConstanString::VIEW_UPDATE);
}

void FootballerPackageFullView::clickFootballerTrade() {
	ForwardUtil::forward(VHConstanString::VIEW_FOOTBALLER_TRADE);
}

void FootballerPackageFullView::clickSell() {
	ForwardUtil::forward(VHConstanString::VIEW_SELL_FOOTBALLER);
}
