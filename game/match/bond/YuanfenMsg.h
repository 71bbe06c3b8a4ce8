#pragma once

#include "engine/layout/Binding.h"
#include "engine/widgets/Arrange.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"

#include <string>

struct YuanfenView;

namespace zuqiu {

class Qiudui;

// Names a bond that has just acted, and says what it does. It slides in.
class YuanfenMsgCell : public engine::Component {
public:
	engine::Handlers<engine::Node&> endShowHandler; // it has arrived

	void show(const YuanfenView& yuanfen, const std::string& text);

private:
	void endShow() { endShowHandler(node()); }

	engine::Ref<engine::Node> container;
	engine::Ref<engine::Sprite> stoneSprite, signSprite, titleSprite;
	engine::Ref<engine::Label> nameLabel, descLabel;

	BIND(YuanfenMsgCell, container, stoneSprite, signSprite, titleSprite, nameLabel, descLabel)
};

// The messages of both sides' bonds, in a column for each side. They disappear after a while.
class YuanfenMsg : public engine::Component {
public:
	void showYuanfenMsg(const Qiudui& qiudui, const YuanfenView& yuanfen, const std::string& text);
	void clear();

private:
	void endShowMsg(engine::Node& cell);

	engine::Ref<engine::Grid> leftGrid, rightGrid; // the user's side is on the left

	BIND(YuanfenMsg, leftGrid, rightGrid)
};

} // namespace zuqiu
