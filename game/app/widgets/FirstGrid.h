#pragma once

#include "game/app/Toolkit.h"

// On a grid in a scroll view: a list that fits its view stays at its start, however it is dragged.
class FirstGrid : public Component {
public:
	float springStrength = 8;

	void Recenter();
	void scrollToTop();

protected:
	void onEnable() override { Recenter(); }

private:
	BIND(FirstGrid, springStrength)

	bool findScrollView();
	void dragEnded();

	Ref<ScrollView> mScrollView; // the enclosing one
	Vec3 initPosition;           // where it stood first
};
