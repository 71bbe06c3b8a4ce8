#pragma once

#include "game/match/bond/YuanfenParts.h"

#include <limits>
#include <string>

namespace zuqiu {

class YuanfenBuff;

// What the effects of bonds have in common: they change the modifiers of a team, light the bond's badge, and some run out.
class BondEffect : public YuanfenEffectState {
public:
	void reset() override;
	bool excuteEveryFrame() override; // one that runs out drains its badge
	void end() override;

protected:
	static constexpr float withoutEnd = std::numeric_limits<float>::infinity();

	YuanfenBuff& ours() const;
	YuanfenBuff& theirs() const;

	void runFor(float seconds); // from now on
	void runForItsTime();
	void runForItsTimeOrOn(); // without end where the bond gives a time below 0

	// The badge until the effect ends, or for a moment; and the message.
	void announce(const std::string& badge);
	void flash(const std::string& badge);
	void light(const std::string& badge);

	bool isRunning = false;

private:
	float time = 0; // that is left
};

// A fraction as badges show it: "+15%".
std::string percentText(const char* sign, float fraction, const char* unit = "%");

} // namespace zuqiu
