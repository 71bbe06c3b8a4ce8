#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"
#include "game/match/MatchObject.h"

#include <cstdint>
#include <map>
#include <string>
#include <vector>

namespace zuqiu {

class SkillModel;

// The picture of a player on the screen: his body, the effects around it, and the icon of a skill above it.
class YundongyuanModel : public engine::Component {
public:
	void initWithSkin(const std::map<std::string, std::string>& skin, const std::string& skinName);
	void initWithSkill(std::int64_t skillId); // prepares the icon
	static std::string generateSkillSkin(std::int64_t skillId);
	void popSkill(std::int64_t skillId);
	void addSkillModel(SkillModel* skillModel);
	void removeSkillModel(SkillModel* skillModel); // none is harmless

	Ref<engine::Node> model; // what turns with the player
	Ref<engine::Figure> skeletonAnimation;
	Ref<engine::Figure> skillAnimation;
	std::vector<Ref<SkillModel>> skillModels;

	// The bubble that names a released skill.
	void showShout(const std::string& message);
	void hideShout();
	void hideHanhua();

protected:
	void showName(const std::string& nickName, const std::string& quality, const std::string& type, bool isMyTeam);

	Ref<engine::Sprite> nengliangSlider, nengliangBg1, nengliangBg2; // the energy bar: frame, fill, ground
	Ref<engine::Sprite> positionSprite;
	Ref<engine::Sprite> myTeamSprite;
	Ref<engine::Label> nameLabel;
	Ref<engine::Sprite> shoutView;
	Ref<engine::Label> shoutTextLabel;
	Ref<engine::Sprite> hanhuaView;
	Ref<engine::Label> hanhuaTextLabel;
	double hanhuaTime = 0;

private:
	BIND(YundongyuanModel, model, skeletonAnimation, skillAnimation, nengliangSlider, nengliangBg1, nengliangBg2,
		positionSprite, myTeamSprite, nameLabel, shoutView, shoutTextLabel, hanhuaView, hanhuaTextLabel)
};

} // namespace zuqiu
