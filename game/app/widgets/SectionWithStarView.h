#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>
#include <string>

// A ranking grade: the emblem of its section, and up to five stars in an arc above it.
//
//	<include id="section" file="Prefabs/common/gradeBadge"/>
class SectionWithStarView : public Component {
public:
	bool isScaled = false; // the stars keep their distance whatever the badge's scale is

	void init(std::int32_t grade); // 0 for none, which leaves the emblem as it is
	static std::string nameOf(std::int32_t grade);

protected:
	void onCreate() override;
	void onStart() override { init(grade); }

private:
	BOUND(SectionWithStarView)

	static constexpr float inc = 0.27f; // how much higher a star is for each unit that it is off the middle

	void showStars(std::size_t starCount);
	void bend(); // the row of stars into an arc

	Ref<Grid> grid;
	std::int32_t grade = 0;
};
