#pragma once

#include "game/match/bond/YuanfenParts.h"

#include <limits>
#include <string>

namespace zuqiu {

class YuanfenBuff;

// What the effects of bonds have in common: they change a team's modifiers and light the bond's badge. Some run out.
class BondEffect : public YuanfenEffectState {
public:
	void reset() override;
	bool excuteEveryFrame() override; // drains the badge of an effect that runs out
	void end() override;

protected:
	static constexpr float withoutEnd = std::numeric_limits<float>::infinity();

	YuanfenBuff& ours() const;
	YuanfenBuff& theirs() const;

	void runFor(float seconds); // from now on
	void runForItsTime();
	void runForItsTimeOrOn(); // without end if the bond's time is negative

	// Light the badge until the effect ends, `flash` for a moment. All but `light` show the bond's message too.
	void announce(const std::string& badge);
	void flash(const std::string& badge);
	void light(const std::string& badge);

	bool isRunning = false;

private:
	float time = 0; // seconds left
};

// A fraction as badges show it: "+15%".
std::string percentText(const char* sign, float fraction, const char* unit = "%");

} // namespace zuqiu
