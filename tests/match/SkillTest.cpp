#include "PlayedMatch.h"
#include "TemporaryFolder.h"
#include "engine/storage/Files.h"
#include "game/data/database/DaoManager.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/QiuModel.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/ForcedSkill.h"
#include "game/match/skill/SkillStates.h"

#include <gtest/gtest.h>

using namespace zuqiu;

namespace {

constexpr int second = engine::Stage::framesPerSecond;

// The game's own skills.
struct Skills {
	const TemporaryFolder folder;
	Skills() {
		engine::setDataFolder(folder.path());
		DaoManager::initDao();
	}
	static std::vector<FootballerSkill> all() { return DaoManager::footballerSkillDao->rows(); }
};

std::vector<Yundongyuan*> everybody(const Qiuchang& pitch) {
	std::vector<Yundongyuan*> all;
	for (const int group : {0, 1}) {
		const Qiudui& team = pitch.qiudui(group);
		all.insert(all.end(), team.qiuyuan.begin(), team.qiuyuan.end());
		all.push_back(team.shoumenyuan);
	}
	return all;
}

// After a match: nothing of a skill is left.
void expectNothingLeft(const Qiuchang& pitch) {
	for (const Yundongyuan* player : everybody(pitch)) {
		EXPECT_TRUE(player->picture().skillModels.empty());
		EXPECT_FALSE(player->texiaoState);
		EXPECT_FALSE(player->buff.wufaChuanqiu);
		EXPECT_FALSE(player->buff.beiqiuJifei);
		EXPECT_FALSE(player->buff.jifeiShoumenyuan);
		EXPECT_NEAR(player->buff.suduPercent, 1, 1e-4);
		EXPECT_NEAR(player->buff.xiaohao, 0, 1e-4);
		EXPECT_NEAR(player->buff.pujiu, 0, 1e-2);
	}
	EXPECT_TRUE(pitch.qiu->qiuModel->qiuSkillModels.empty());
	EXPECT_FALSE(pitch.qiu->status.xuliStatus);
}

void playWith(std::int64_t skillId, bool isMine, std::uint64_t seed) {
	std::unique_ptr<ForcedSkill> skill;
	PlayedMatch match(seed);
	match.frames(2 * second);
	skill = std::make_unique<ForcedSkill>(isMine ? match.pitch.myQiudui() : match.pitch.opponentQiudui(), skillId);
	SCOPED_TRACE(
		skill->skill->name + (isMine ? " of the user's side" : " of the opponent") + ", seed " + std::to_string(seed));
	int frames = 0, next = 0, released = 0, stops = 0, longestStop = 0;
	while (!match.isOver() && ++frames < 10000) {
		match.frame();
		stops = match.pitch.stop ? stops + 1 : 0;
		longestStop = std::max(longestStop, stops);
		if (frames > next && skill->tryRelease()) {
			++released;
			next = frames + 10 * second;
		}
	}
	EXPECT_TRUE(match.isOver());
	EXPECT_GT(released, 0);
	EXPECT_LT(longestStop, 6 * second);
	match.frame();
	expectNothingLeft(match.pitch);
}

} // namespace

TEST(Skills, EndWithTheMatch) {
	const Skills skills;
	for (const FootballerSkill& skill : skills.all())
		for (const bool isMine : {true, false}) playWith(skill.id, isMine, std::uint64_t(skill.id));
}
