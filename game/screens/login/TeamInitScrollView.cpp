#include "game/screens/login/TeamInitScrollView.h"

#include "game/screens/login/TeamInitController.h"

#include "engine/core/Stage.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace {

constexpr float fullTurn = 360;

float wrapped(float degrees) {
	const float rest = std::fmod(degrees, fullTurn);
	return rest < 0 ? rest + fullTurn : rest;
}

template <class List>
void moveFirstToEnd(List& list) {
	std::ranges::rotate(list, std::next(list.begin()));
}
template <class List>
void moveLastToFront(List& list) {
	std::ranges::rotate(list, std::prev(list.end()));
}

} // namespace

void TeamInitScrollView::onStart() {
	teamInitController = node().getAbove<TeamInitController>();
	for (int number = 1; number <= Crest::choices; ++number) iconList.push_back(iconName(number));
	for (int i = 0; i < iconCellCount; ++i) {
		auto& cell = Layout::create<IconCell>("Prefabs/iconCell", anchorTransform.get());
		cell.iconSprite->setSize({iconSize, iconSize});
		cell.iconSprite->setSprite(iconList[std::size_t(i)]);
		cell.group = group();
		cell.clickHandler = {this, &TeamInitScrollView::selectIcon};
		cell.dragStartHandler = {this, &TeamInitScrollView::onDragStart};
		cell.dragHandler = {this, &TeamInitScrollView::onDrag};
		cell.dragEndHandler = {this, &TeamInitScrollView::onDragEnd};
		place(cell, firstAngle() + angleStep() * float(i));
		iconCells.emplace_back(&cell);
	}
	checkChoseCell();
}

void TeamInitScrollView::place(IconCell& cell, float angle) const {
	const float radians = angle * std::numbers::pi_v<float> / 180;
	cell.angle = angle;
	cell.node().setPosition({radius * std::cos(radians), radius * std::sin(radians)});
	cell.node().setRotation({0, 0, angle - 90});
}

IconCell& TeamInitScrollView::nearestCell() const {
	const Vec3 front = node().worldPosition();
	return **std::ranges::min_element(iconCells, {},
		[&](const Ref<IconCell>& cell) { return engine::distance(cell->node().worldPosition(), front); });
}

void TeamInitScrollView::onDragStart() {
	teamInitController->hideTipAnimation();
	sPosition = ePosition = anchorTransform->position();
	dAngle = dTime = angleSpeed = angleOffset = 0;
	status = STATUS_DRAG;
}

void TeamInitScrollView::onDrag(Vec2 delta) {
	if (status != STATUS_DRAG) return;
	sPosition = ePosition;
	ePosition += delta;
	float angle = engine::angleBetween(sPosition, ePosition);
	if (sPosition.x < ePosition.x) angle = -angle;
	dAngle += angle;
	dTime += engine::Stage::frameTime;
	turn(angle);
}

void TeamInitScrollView::onDragEnd() {
	constexpr float shortestDrag = 0.1f; // in seconds
	if (status != STATUS_DRAG) return;
	status = STATUS_MOVE_QUICK;
	angleSpeed = dAngle / std::max(dTime, shortestDrag);
}

void TeamInitScrollView::selectIcon(IconCell& cell) {
	angleOffset = nearestCell().angle - cell.angle;
	status = STATUS_MOVE_SLOW;
}

void TeamInitScrollView::onUpdate() {
	scrollUI();
	refreshCell();
}

void TeamInitScrollView::scrollUI() {
	constexpr float slowest = 10, nearEnough = 0.1f;
	if (status == STATUS_MOVE_QUICK) {
		if (std::abs(angleSpeed) > slowest) {
			angleSpeed *= 0.9f;
			turn(angleSpeed * engine::Stage::frameTime);
			return;
		}
		const float cells = std::trunc(anchorAngle() / averageAngle) + (angleSpeed > 0 ? 1.f : 0.f);
		angleOffset = averageAngle * cells - anchorAngle();
		status = STATUS_MOVE_SLOW;
	} else if (status == STATUS_MOVE_SLOW) {
		if (std::abs(angleOffset) > nearEnough) {
			turn(0.4f * angleOffset);
			angleOffset *= 0.6f;
			return;
		}
		status = STATUS_COMMON;
		checkChoseCell();
	}
}

void TeamInitScrollView::turn(float degrees) {
	anchorTransform->setRotation({0, 0, wrapped(anchorAngle() + degrees)});
}

// A cell that leaves at one end comes back at the other, with the next picture there.
void TeamInitScrollView::refreshCell() {
	scrollAngle += std::remainder(anchorAngle() - lastAngle, fullTurn);
	lastAngle = anchorAngle();
	const int shifts = int(scrollAngle / averageAngle);
	scrollAngle -= float(shifts) * averageAngle;
	const bool lastComesFirst = (shifts > 0) == (angleStep() > 0);
	for (int i = 0; i < std::abs(shifts); ++i) {
		if (lastComesFirst) {
			moveLastToFront(iconList);
			place(*iconCells.back(), iconCells.front()->angle - angleStep());
			moveLastToFront(iconCells);
			iconCells.front()->iconSprite->setSprite(iconList.front());
		} else {
			moveFirstToEnd(iconList);
			place(*iconCells.front(), iconCells.back()->angle + angleStep());
			moveFirstToEnd(iconCells);
			iconCells.back()->iconSprite->setSprite(iconList[iconCellCount - 1]);
		}
	}
}

void TeamInitLeftScrollView::chose(const std::string& icon) {
	teamInitController->choseTeamIconBg(icon);
}

void TeamInitRightScrollView::chose(const std::string& icon) {
	teamInitController->choseTeamIcon(icon);
}
