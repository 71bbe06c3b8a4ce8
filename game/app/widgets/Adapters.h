#pragma once

#include "game/app/Toolkit.h"

#include "engine/layout/Placement.h"

// Layouts are drawn for one width; on a wider screen there is room to spare. Each of these adapts its node when the
// screen starts, and those that follow the screen do so again when the window changes its shape.

// Spreads its children over the screen's width, and widens those tagged "PercentWide".
class PercentWide : public Component {
protected:
	void onStart() override;

private:
	BIND(PercentWide, currentWidth, emptyWidth)

	float currentWidth = 1366; // that the layout was drawn for
	float sourceWidth = 0;     // that it has now
	float emptyWidth = 0;      // margin on each side
};

// Widens a panel to the screen, and the cells of its grid so that a certain number is in sight.
class GridPercentWide : public Component, public engine::FollowsScreen {
public:
	void followScreen() override;

protected:
	void onStart() override { followScreen(); }

private:
	BIND(GridPercentWide, scrollPanel, grid, numberPerScreent, emptyWidth)

	Ref<Panel> scrollPanel;
	Ref<Grid> grid;
	int numberPerScreent = 3;
	float emptyWidth = 0;
};

// Shows the part of its label's text that fits, and "..." after it.
class LabelWarp : public Component {
protected:
	void onStart() override;

private:
	COMPONENT(LabelWarp)
};

// Keeps its children apart in proportion to its own width, whenever that changes.
class ScalingHorizon : public Component {
protected:
	void onStart() override { onUpdate(); }
	void onUpdate() override;

private:
	BIND(ScalingHorizon, currentWidth)

	int currentWidth = 0; // that the children are placed for
};

// Enlarges a background picture until it fills the screen's width.
class BgScale : public Component {
protected:
	void onStart() override;

private:
	BIND(BgScale, bg)

	Ref<Widget> bg;
};

// The same for the home screen's picture, together with the places on it that the tutorial points at.
class BgPicScript : public Component, public engine::FollowsScreen {
public:
	void followScreen() override;

protected:
	void onStart() override { followScreen(); }

private:
	BIND(BgPicScript, bg)

	Ref<Widget> bg;
};
