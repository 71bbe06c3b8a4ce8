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

class Pitch;
class SkillModel;
struct YundongyuanProfile;

// The picture of a player on the screen: his body, the effects around it, and the icon of a skill above it. A match
// that nobody watches makes it without a layout: then it only has the body, whose animations run all the same.
class YundongyuanModel : public engine::Component {
public:
	void initWithSkin(const std::map<std::string, std::string>& skin, const std::string& skinName);
	void initWithSkill(std::int64_t skillId); // prepares the icon
	static std::string generateSkillSkin(std::int64_t skillId);
	void popSkill(std::int64_t skillId);
	void addSkillModel(SkillModel* skillModel);
	void removeSkillModel(SkillModel* skillModel); // null is harmless
	void clearSkillModels();

	// The bubble that names a released skill, with its icon.
	void showShout(const std::string& message, std::int64_t skillId);
	void hideShout();
	void showHanhua(const std::string& message); // what he shouts, for a moment
	void hideHanhua();
	// Keeps these texts from covering the ball and its carrier, and from lying under anything in `taken`: the name of a
	// skill moves towards the middle of the screen, the rest is hidden.
	void makeRoom(Vec2 ball, const std::vector<engine::Rect>& taken);
	void stepAside(float distance) { wantedAside = distance; } // to the right of where he is
	bool stands() const { return stillFrames > shortStop; }

	Ref<engine::Node> model; // what turns with the player
	Ref<engine::Figure> skeletonAnimation;
	std::vector<Ref<SkillModel>> skillModels;

protected:
	void onCreate() override;
	void onUpdate() override;
	void showPlayer(const YundongyuanProfile& player, bool isMyTeam); // his name and position
	void stand(const Pitch& pitch, const Vec3& place, bool looksRight, bool inFront);
	static void fill(engine::Sprite& bar, double part); // it shrinks towards its left end

	bool isAtBall = false;    // he has the ball or goes for it: no shout above him
	int stillFrames = 0;      // how long he hasn't moved
	std::string gait = "run"; // the animation that fits his speed

private:
	static constexpr double hanhuaLength = 2; // seconds
	static constexpr int shortStop = 4;       // frames

	void runOrRest(const Vec3& way, bool looksRight);
	float paceFor(const Vec3& forwards, float speed) const; // of his legs

	Ref<engine::Figure> skillAnimation;
	Ref<engine::Sprite> positionSprite;
	Ref<engine::Sprite> myTeamSprite; // under every player of the user's team
	Ref<engine::Sprite> namePlate;
	Ref<engine::Label> nameLabel;
	Ref<engine::Node> nameTag; // a goalkeeper's, shown whenever there is room
	Ref<engine::Sprite> shoutView;
	Ref<engine::Sprite> shoutIcon;
	Ref<engine::Label> shoutTextLabel;
	Vec3 shoutPlace; // where its layout has it
	Ref<engine::Sprite> hanhuaView;
	Ref<engine::Label> hanhuaTextLabel;
	double hanhuaTime = 0; // seconds that the bubble still stays
	Vec3 lastPlace;
	float usualSpeed = 100; // while he moved, lately
	float aside = 0, wantedAside = 0;

	BOUND(YundongyuanModel)
};

} // namespace zuqiu
