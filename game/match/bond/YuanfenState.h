#pragma once

#include "engine/core/Ref.h"
#include "game/data/bond/YuanfenView.h"
#include "game/match/bond/YuanfenParts.h"

#include <memory>
#include <string>

namespace zuqiu {

class YuanfenModel;

// One bond of a team for the length of a match. Whenever its condition is met, its effect starts again; a bond that
// doesn't stack ends the running effect first.
class YuanfenState {
public:
	YuanfenState(Qiudui& qiudui, const YuanfenView& yuanfen);

	Qiudui& qiudui;

	void excuteOnce(MainType mainType, const MatchEvent& event);
	void excuteEveryFrame();
	void reset();
	void resetYuanfen(const YuanfenView& other); // becomes another bond, under the same badge
	const YuanfenView& yuanfenData() const { return yuanfen; }

	// The badge, if the bond has one.
	void setStateTrigger(bool isTrigger, bool playOnce);
	void setStateEffect(const std::string& effect);
	void setStateProgress(float progress); // of an effect that runs out, 0 to 1
	void setYuanfenMsg();                  // tells the player what the bond does
	void setYuanfenMsg(const std::string& text);

private:
	void generateStates();

	YuanfenView yuanfen;
	MainType mainType = MainType::WhenNull;
	std::shared_ptr<YuanfenConditionState> conditionState;
	std::shared_ptr<YuanfenEffectState> effectState;
	engine::Ref<YuanfenModel> yuanfenModel;
};

} // namespace zuqiu
