#pragma once

#include "game/app/Toolkit.h"
#include "game/data/rules/Crest.h"
#include "game/screens/login/IconCell.h"

#include <deque>
#include <string>

class TeamInitController;

// A wheel of pictures that the player drags, flicks or lets spin; the one in front when it comes to rest is chosen.
// Only its rim is seen. Its few cells change places and pictures as it turns, so that it never runs out.
class TeamInitScrollView : public Component {
public:
	static constexpr int STATUS_COMMON = 0;     // at rest
	static constexpr int STATUS_DRAG = 1;       // under the player's finger
	static constexpr int STATUS_MOVE_QUICK = 2; // coasting
	static constexpr int STATUS_MOVE_SLOW = 3;  // settling on a cell

	int status = STATUS_COMMON;
	float angleSpeed = 0; // in degrees a second

protected:
	void onStart() override;
	void onUpdate() override;

	// What tells the two wheels apart.
	virtual std::string iconName(int number) const = 0;
	virtual int group() const = 0;
	virtual float firstAngle() const = 0;
	virtual float angleStep() const = 0; // from one cell to the next
	virtual void chose(const std::string& icon) = 0;

	Ref<TeamInitController> teamInitController;

private:
	BIND(TeamInitScrollView, anchorTransform, iconSize)

	void onDragStart();
	void onDrag(Vec2 delta);
	void onDragEnd();
	void selectIcon(IconCell& cell);

	void scrollUI();
	void refreshCell();
	void turn(float degrees);
	float anchorAngle() const { return anchorTransform->rotation().z; } // from 0 up to 360
	void place(IconCell& cell, float angle) const;
	IconCell& nearestCell() const;
	void checkChoseCell() { chose(nearestCell().iconSprite->sprite()); }

	static constexpr float averageAngle = 5; // between two cells
	static constexpr float radius = 1837;
	static constexpr int iconCellCount = 7;

	float iconSize = 120;
	Ref<Node> anchorTransform;        // the hub, which turns
	std::deque<std::string> iconList; // all pictures in their order on the wheel; the cells show the first ones
	std::deque<Ref<IconCell>> iconCells;
	Vec2 sPosition, ePosition;   // start and end of a drag's last step, counted from the hub's position
	float dAngle = 0, dTime = 0; // since the drag began
	float angleOffset = 0;       // still to go while it settles
	float lastAngle = 0;         // of the hub
	float scrollAngle = 0;       // turned since the cells last moved on
};

// The borders of the crest.
class TeamInitLeftScrollView : public TeamInitScrollView {
protected:
	std::string iconName(int number) const override { return Crest::border(number); }
	int group() const override { return IconCell::GROUP_LEFT; }
	float firstAngle() const override { return 86; }
	float angleStep() const override { return 5; }
	void chose(const std::string& icon) override;

private:
	COMPONENT(TeamInitLeftScrollView)
};

// What the crest shows.
class TeamInitRightScrollView : public TeamInitScrollView {
protected:
	std::string iconName(int number) const override { return Crest::picture(number); }
	int group() const override { return IconCell::GROUP_RIGHT; }
	float firstAngle() const override { return 94; }
	float angleStep() const override { return -5; }
	void chose(const std::string& icon) override;

private:
	COMPONENT(TeamInitRightScrollView)
};
