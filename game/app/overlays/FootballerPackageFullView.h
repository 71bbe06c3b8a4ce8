#pragma once

#include "game/app/BaseView.h"

// Opens when the squad is full: offers the three ways to make room.
class FootballerPackageFullView : public BaseView {
	HANDLERS(FootballerPackageFullView, clickUpdate, clickFootballerTrade, clickSell)

	void clickUpdate();
	void clickFootballerTrade();
	void clickSell();
};
