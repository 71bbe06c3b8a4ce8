#include "game/match/scenery/SkeletonFactory.h"

#include "engine/skeleton/Figure.h"

using engine::Figure;

namespace zuqiu {

void SkeletonFactory::init() {
	for (const char* name : {qiuyuan, qiu, "goal", "juesha", "skill", "qiumen"}) Figure::load(name);
}

void SkeletonFactory::loadQiuyuanMaterail(const std::string& materialName) {
	Figure::attachPage(*Figure::load(qiuyuan), materialName);
}

void SkeletonFactory::loadQiuMaterail(const std::string& materialName) {
	Figure::attachPage(*Figure::load(qiu), materialName);
}

void SkeletonFactory::unloadQiuMaterail(const std::string& materialName) {
	Figure::detachPage(*Figure::load(qiu), materialName);
}

void SkeletonFactory::initSkillSkin(const std::string& icon) {
	engine::SkeletonData& skeleton = *Figure::load("skill");
	if (!Figure::hasSkin(skeleton, icon)) Figure::addSkin(skeleton, icon, {{"jineng_1", icon}});
}

void SkeletonFactory::clearQiuyuanSkin() {
	Figure::removeSkins(*Figure::load(qiuyuan), "skin_0_");
}

} // namespace zuqiu
