#include "game/match/bond/YuanfenMsg.h"

#include "engine/core/Routine.h"
#include "engine/layout/Layout.h"
#include "engine/widgets/Motion.h"
#include "game/app/display/StonePicture.h"
#include "game/data/bond/YuanfenView.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void YuanfenMsgCell::show(const YuanfenView& yuanfen, const std::string& text) {
	stoneSprite->setSprite("bg_" + std::to_string(yuanfen.quality));
	signSprite->setSprite(stoneSign(yuanfen.stoneId));
	titleSprite->setSprite("status_4_" + std::to_string(yuanfen.index));
	nameLabel->setText(yuanfen.stoneName);
	descLabel->setText(text);
	constexpr float springStrength = 20;
	engine::Spring::begin(*container, {}, springStrength, {this, &YuanfenMsgCell::endShow});
}

void YuanfenMsg::showYuanfenMsg(const Qiudui& qiudui, const YuanfenView& yuanfen, const std::string& text) {
	const char* const layout =
		qiudui.isMyTeam ? "Prefabs/qiuchang/leftYuanfenMsgCell" : "Prefabs/qiuchang/rightYuanfenMsgCell";
	engine::Grid& column = qiudui.isMyTeam ? *leftGrid : *rightGrid;
	auto& cell = engine::Layout::create<YuanfenMsgCell>(layout, &column.node());
	cell.endShowHandler.add({this, &YuanfenMsg::endShowMsg});
	cell.show(yuanfen, text);
}

static engine::Routine leaveSoon(engine::Ref<engine::Node> cell) {
	co_await engine::seconds(3);
	cell->destroy();
}

void YuanfenMsg::endShowMsg(engine::Node& cell) {
	cell.get<YuanfenMsgCell>()->start("leave", leaveSoon(&cell));
}

void YuanfenMsg::clear() {
	for (const auto& column : {leftGrid, rightGrid}) column->node().destroyChildren();
}

} // namespace zuqiu
