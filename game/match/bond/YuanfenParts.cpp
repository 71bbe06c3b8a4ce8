#include "game/match/bond/YuanfenParts.h"

#include "game/match/bond/YuanfenState.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>

namespace zuqiu {

bool YuanfenPart::isLucky() const {
	return randomBetween(0, 1) < yuanfen->getConditionGailv();
}

int YuanfenPart::matesWithin(float distance, const Qiuyuan& qiuyuan) const {
	return int(std::ranges::count_if(qiudui->qiuyuan, [&](const Qiuyuan* mate) {
		return mate->id != qiuyuan.id && engine::distance(mate->position(), qiuyuan.position()) <= distance;
	}));
}

std::map<std::int64_t, YuanfenStateFactory::Condition>& YuanfenStateFactory::conditionFactorys() {
	static std::map<std::int64_t, Condition> all;
	return all;
}

std::map<std::int64_t, YuanfenStateFactory::Effect>& YuanfenStateFactory::effectFactorys() {
	static std::map<std::int64_t, Effect> all;
	return all;
}

template <class Part>
static std::unique_ptr<Part> belongingTo(std::unique_ptr<Part> part, const YuanfenView& yuanfen, YuanfenState& state) {
	part->qiudui = &state.qiudui;
	part->yuanfen = &yuanfen;
	part->yuanfenState = &state;
	part->reset();
	return part;
}

std::unique_ptr<YuanfenConditionState> YuanfenStateFactory::generateConditionState(
	const YuanfenView& yuanfen, YuanfenState& state) {
	const auto found = conditionFactorys().find(yuanfen.getConditionId());
	return found == conditionFactorys().end() ? nullptr : belongingTo(found->second.make(), yuanfen, state);
}

std::unique_ptr<YuanfenEffectState> YuanfenStateFactory::generateEffectState(
	const YuanfenView& yuanfen, YuanfenState& state) {
	const auto found = effectFactorys().find(yuanfen.getEffectId());
	return found == effectFactorys().end() ? nullptr : belongingTo(found->second(), yuanfen, state);
}

MainType YuanfenStateFactory::getConditionMainType(const YuanfenView& yuanfen) {
	const auto found = conditionFactorys().find(yuanfen.getConditionId());
	return found == conditionFactorys().end() ? MainType::WhenNull : found->second.mainType;
}

} // namespace zuqiu
