#pragma once

#include "game/app/Toolkit.h"

// On a cell in a scroll view inside another: sideways drags beyond a threshold move the named scroll view, or else the
// nearest one above.
class LimitUIDragScrollVIew : public Component {
public:
	float limitDragDeltaX = 0;
	Ref<ScrollView> scrollView;

protected:
	void onEnable() override;
	void onStart() override;

private:
	BIND(LimitUIDragScrollVIew, limitDragDeltaX, scrollView)

	void press();
	void release();
	void drag(const engine::Pointer& pointer);
	void dragEnd(const engine::Pointer& pointer);
	void wheel(float notches);

	bool autoFind = false; // no scroll view was named
};
