#pragma once

#include "engine/widgets/Widget.h"

namespace engine {

// Places the shown children of its node: within the frame after children came, went, were shown or hidden, or after
// `arrangeLater`; at once with `arrange`.
class Arrangement : public Component {
public:
	bool hiddenToo = false; // hidden children keep their place
	virtual void arrange() = 0;
	void arrangeLater();
	Actions arranged;

protected:
	void onEnable() override;
	void onDisable() override;
	std::vector<Node*> placed() const; // the children to place

private:
	friend struct Arrangements;
	bool pending = true;
	std::uint32_t seen = 0; // of the changes among the children
};

// Cells of one size, going right and down from the node's place; with `perLine` 0 in a single line. Children are
// centred in their cells.
class Grid : public Arrangement {
public:
	float cellWidth = 100;
	float cellHeight = 100;
	int perLine = 0;
	bool vertical = false; // fills columns downwards instead of rows to the right
	Vec2 pivot{0, 1};      // the point of the whole that lies at the node's place
	void arrange() override;
};

// Children of different sizes, one after the other; `columns` above 1 makes lines of that many, in columns as wide as
// their widest child. The pivot also aligns the children: 0 1 at the left and the top, 0.5 0.5 in the middle.
class Table : public Arrangement {
public:
	bool vertical = true;
	int columns = 1;
	Vec2 gap;
	Vec2 pivot{0, 1};
	void arrange() override;
};

} // namespace engine
