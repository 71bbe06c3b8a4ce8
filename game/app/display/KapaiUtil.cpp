#include "game/app/display/KapaiUtil.h"

#include "engine/widgets/Sprite.h"

std::string KapaiUtil::loadSmallKapai(std::int64_t cardId) {
	const std::string name = "touxiang_" + std::to_string(cardId);
	return engine::Sprite::exists(name) ? name : "kapai_demo";
}

std::string KapaiUtil::loadBigKapai(std::int64_t cardId) {
	const std::string name = "renwu_" + std::to_string(cardId);
	return engine::Sprite::exists(name) ? name : "kapai_demo";
}
