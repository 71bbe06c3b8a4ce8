#include "game/match/skill/SkillModel.h"

#include "engine/layout/Layout.h"

namespace zuqiu {

SkillModel* SkillModel::generateModel(float zIndex) {
	auto& model = engine::Layout::create<SkillModel>("Prefabs/qiuchang/skill_model");
	model.zIndex = zIndex;
	return &model;
}

} // namespace zuqiu
