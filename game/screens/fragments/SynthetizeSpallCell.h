#pragma once

#include "game/app/services/RedPointUtil.h"
#include "game/screens/fragments/SpallCell.h"

// Fragments on the assembling screen; a red point says that there are enough.
class SynthetizeSpallCell : public SpallCell {
public:
	void show(const UserSpall& spall, bool selected) {
		SpallCell::show(spall, selected);
		redPoint->setActive(RedPointUtil::showSynthetizeSpallCellRedPoint(spall));
	}

private:
	BIND(SynthetizeSpallCell, redPoint)

	Ref<Node> redPoint;
};
