#include "game/match/bond/YuanfenState.h"

#include "engine/core/Log.h"
#include "game/match/bond/YuanfenModel.h"
#include "game/match/bond/YuanfenMsg.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

YuanfenState::YuanfenState(Qiudui& qiudui, const YuanfenView& yuanfen) : qiudui(qiudui), yuanfen(yuanfen) {
	const MatchPanel* const panel = qiudui.qiuchang->panel.get();
	if (yuanfen.isDynamic() && panel) {
		engine::Grid& row = qiudui.isMyTeam ? *panel->leftYuanfenGrid : *panel->rightYuanfenGrid;
		yuanfenModel = &engine::Layout::create<YuanfenModel>("Prefabs/qiuchang/yuanfen_model", &row.node());
		yuanfenModel->quality = yuanfen.quality;
		yuanfenModel->stoneId = yuanfen.stoneId;
		yuanfenModel->index = yuanfen.index;
	}
	generateStates();
	reset();
}

void YuanfenState::generateStates() {
	mainType = YuanfenStateFactory::getConditionMainType(yuanfen);
	conditionState = YuanfenStateFactory::generateConditionState(yuanfen, *this);
	effectState = YuanfenStateFactory::generateEffectState(yuanfen, *this);
	if (conditionState && effectState) return;
	mainType = MainType::WhenNull;
	engine::logOnce("The match doesn't know the bond of condition " + std::to_string(yuanfen.getConditionId()) +
		" and effect " + std::to_string(yuanfen.getEffectId()) + ", and plays without it.");
}

void YuanfenState::excuteOnce(MainType event, const MatchEvent& about) {
	if (event != mainType) return;
	const auto condition = conditionState; // the effect may turn this into another bond
	const auto effect = effectState;
	if (!condition->checkOnce(about)) return;
	if (!yuanfen.isDiejia()) effect->end();
	condition->reset();
	effect->start(about);
}

void YuanfenState::excuteEveryFrame() {
	if (conditionState && effectState && effectState->excuteEveryFrame()) effectState->end();
}

void YuanfenState::reset() {
	if (conditionState) conditionState->reset();
	if (effectState) effectState->reset();
	if (yuanfenModel) yuanfenModel->reset();
}

void YuanfenState::resetYuanfen(const YuanfenView& other) {
	yuanfen = other;
	generateStates();
	if (yuanfenModel) {
		yuanfenModel->quality = yuanfen.quality;
		yuanfenModel->stoneId = yuanfen.stoneId;
	}
	reset();
}

void YuanfenState::setStateTrigger(bool isTrigger, bool playOnce) {
	if (yuanfenModel) yuanfenModel->setTrigger(isTrigger, playOnce);
}

void YuanfenState::setStateEffect(const std::string& effect) {
	if (yuanfenModel) yuanfenModel->setEffect(effect);
}

void YuanfenState::setStateProgress(float progress) {
	if (yuanfenModel) yuanfenModel->setProgress(progress);
}

void YuanfenState::setYuanfenMsg() {
	setYuanfenMsg(yuanfen.localizedDesc());
}

void YuanfenState::setYuanfenMsg(const std::string& text) {
	if (yuanfenModel) qiudui.qiuchang->panel->yuanfenMsg->showYuanfenMsg(qiudui, yuanfen, text);
}

} // namespace zuqiu
