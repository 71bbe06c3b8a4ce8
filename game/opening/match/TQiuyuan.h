#pragma once

#include "game/match/player/YundongyuanModel.h"
#include "game/match/player/YundongyuanProfile.h"
#include "game/opening/match/TActor.h"

#include <string>

namespace zuqiu {

class TQiuyuan;

// The picture of a player in the great match.
class TQiuyuanModel : public YundongyuanModel {
public:
	void init(const TQiuyuan& qiuyuan);
	void follow(const TQiuyuan& qiuyuan);
	void leaveRoomFor(const TQiuyuanModel& mine);
	void showInfo(bool show, bool current); // `current`: with the marker under the user's player

	static constexpr const char* sprint = "ren_jiasu_1_1_1"; // the animation

private:
	// A goalkeeper has none of these: his name is always shown.
	Ref<engine::Node> infoObject; // name and energy
	Ref<engine::Sprite> nengliangBg1;
	Ref<engine::Sprite> currentSprite;

	BIND(TQiuyuanModel, infoObject, nengliangBg1, currentSprite)
};

// A player of the great match, goalkeepers included.
class TQiuyuan : public TActor, public YundongyuanProfile {
public:
	Ref<TQiuyuanModel> qiuyuanModel;
	int group = 0; // 1: the user's team
	bool isMyTeam = false;
	double dangqiannengliang = 1; // energy, 0 to 1
	bool texiaoState = false;     // he shows a skill: he is drawn in front of all others

	void initSkin(const std::string& skinString); // the numbers of his parts, as the file of footballers has them
	void showNengliang(bool show);
	bool looksRight() const;

protected:
	void onStart() override;
	void onLateUpdate() override;

private:
	std::string generateSkinName() const { return "skin_0_" + nickName; }
};

} // namespace zuqiu
