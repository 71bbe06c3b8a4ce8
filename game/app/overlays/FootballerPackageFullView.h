#pragma once

#include "game/app/DialogView.h"

// Opens when the squad is full: offers the three ways to make room.
class FootballerPackageFullView : public DialogView {
	HANDLERS(FootballerPackageFullView, clickUpdate, clickFootballerTrade, clickSell)

	void clickUpdate();
	void clickFootballerTrade();
	void clickSell();
};
