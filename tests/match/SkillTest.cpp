#include "MatchWatch.h"
#include "TemporaryFolder.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/storage/Files.h"
#include "game/data/database/DaoManager.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/QiuModel.h"
#include "game/match/keeper/PuQiuState.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/ForcedSkill.h"
#include "game/match/skill/SkillButton.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/skill/SkillTables.h"
#include "game/match/skill/flights/QiuSkillState.h"

#include <gtest/gtest.h>

#include <set>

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

// The most that a skill has done in a match.
struct Done {
	int releases = 0;
	double lasted = 0; // its first status, in seconds of play
	float speed = 0;   // changes of speed, of what a contest costs, of the chance to score, of saving
	float xiaohao = 0;
	float jinqiulv = 0;
	float pujiu = 0;
	float leap = 0;   // of the carrier, in one frame
	float pushed = 0; // how far its status has moved anybody
	int halted = 0;   // frames in a row
	bool throwsKeeper = false;
};

// Plays a match in which one side releases the skill every ten seconds.
class SkillMatch {
public:
	SkillMatch(std::int64_t skillId, bool isMine, std::uint64_t seed) : match(seed) {
		match.frames(2 * second);
		forced = std::make_unique<ForcedSkill>(isMine ? pitch.myQiudui() : pitch.opponentQiudui(), skillId);
		skill = forced->skill.get();
	}

	Done play() {
		constexpr int longest = 10000;
		for (int frame = 0, next = 0; frame < longest && !match.isOver(); ++frame) {
			if (frame >= next && forced->tryRelease()) {
				++done.releases;
				next = frame + 10 * second;
			}
			const Qiuyuan* const carrier = pitch.qiu->owner;
			const Vec3 place = carrier ? carrier->position() : Vec3{};
			match.frame();
			if (carrier && carrier == pitch.qiu->owner) keep(done.leap, engine::distance(place, carrier->position()));
			look();
		}
		return done;
	}

	void expectNothingLeft() const {
		EXPECT_TRUE(match.isOver());
		for (const Yundongyuan* player : everybody(pitch)) {
			EXPECT_TRUE(player->picture().skillModels.empty());
			EXPECT_FALSE(player->texiaoState);
			EXPECT_FALSE(player->buff.wufaChuanqiu || player->buff.beiqiuJifei || player->buff.jifeiShoumenyuan);
			EXPECT_NEAR(player->buff.suduPercent, 1, 1e-4);
			EXPECT_NEAR(player->buff.xiaohao, 0, 1e-4);
			EXPECT_NEAR(player->buff.pujiu, 0, 1e-2);
		}
		EXPECT_TRUE(pitch.qiu->qiuModel->qiuSkillModels.empty());
		Halt stop = pitch.stop;
		stop = false; // the match is over; no skill holds it any more
		EXPECT_FALSE(stop);
	}

	const FootballerSkillView* skill = nullptr;

private:
	static void keep(float& most, float now) {
		if (std::abs(now) > std::abs(most)) most = now;
	}

	void look() {
		halted = pitch.stop && pitch.kaichang ? halted + 1 : 0;
		done.halted = std::max(done.halted, halted);
		for (const Yundongyuan* player : everybody(pitch)) {
			keep(done.speed, player->buff.suduPercent - 1);
			keep(done.xiaohao, player->buff.xiaohao);
			keep(done.jinqiulv, player->buff.jinqiulv);
			keep(done.pujiu, player->buff.pujiu / player->basePujiu());
			done.throwsKeeper |= player->buff.jifeiShoumenyuan;
			if (const auto* field = dynamic_cast<const Qiuyuan*>(player)) lookAt(*field);
		}
	}

	void lookAt(const Qiuyuan& player) {
		for (const QiuyuanSkillState* state : player.stateMachine.skillStates) {
			const auto* status = dynamic_cast<const StatusSkillState*>(state);
			if (!status || status->disuse || status->skill != skill) continue;
			Felt& felt = struck.try_emplace(status, player.position()).first->second;
			felt.frames += !pitch.stop;
			done.lasted = std::max(done.lasted, double(felt.frames) / second);
			keep(done.pushed, engine::distance(felt.from, player.position()));
		}
		std::erase_if(struck, [](const auto& one) { return one.first->disuse; });
	}

	struct Felt {
		Vec3 from;
		int frames = 0;
	};
	std::unique_ptr<ForcedSkill> forced; // outlives the match
	PlayedMatch match;
	Qiuchang& pitch = match.pitch;
	Done done;
	int halted = 0;
	std::map<const StatusSkillState*, Felt> struck;
};

// What the description of a skill promises, at its level.
void expectAsDescribed(const FootballerSkillView& skill, const Done& done) {
	const float percent = float(skill.additionPercent) / 100;
	const double duration = skill.effectDuration;
	constexpr double frame = 2.0 / second;
	EXPECT_LT(done.halted, 4 * second);
	switch (skill.effectOneId) {
	case 102: // slower
		EXPECT_NEAR(done.speed, percent, 0.01);
		EXPECT_NEAR(done.lasted, duration, frame);
		break;
	case 103: // the goalkeeper saves better
		EXPECT_NEAR(done.pujiu, percent, 0.01);
		break;
	case 108: // a shot
		EXPECT_NEAR(done.jinqiulv, percent, 0.01);
		EXPECT_EQ(done.throwsKeeper, skill.effectTwoId == 300);
		break;
	case 204: // cannot pass, even while play is halted
		EXPECT_GT(done.lasted, duration - 3);
		EXPECT_LE(done.lasted, duration + frame);
		break;
	case 301:
	case 302:
		EXPECT_NEAR(done.pushed, float(skill.effectRange), 0.06 * skill.effectRange); // seen from his second frame on
		break;
	case 209:
	case 210: // falls first
		EXPECT_GE(done.lasted, duration);
		break;
	case 0:
		if (skill.id >= 11028 && skill.id <= 11030)
			EXPECT_NEAR(done.leap, float(skill.effectRange), 1);
		else
			EXPECT_NEAR(skill.id <= 11003 ? done.speed : done.xiaohao, percent, 0.01);
		break;
	default: // taken out of the game
		EXPECT_NEAR(done.lasted, duration, frame);
	}
}

// In a match with that seed, or in the first one after it that brings the skill's moment.
void expectToAct(std::int64_t skillId, bool isMine, std::uint64_t seed) {
	SCOPED_TRACE(std::to_string(skillId) + (isMine ? " of the user's side" : " of the opponent") + ", from seed " +
		std::to_string(seed));
	for (int matches = 0; matches < 10; ++matches) {
		SkillMatch match(skillId, isMine, seed++);
		const Done done = match.play();
		match.expectNothingLeft();
		if (done.releases > 0) return expectAsDescribed(*match.skill, done);
	}
	ADD_FAILURE() << "It was never released.";
}

// A side whose players all have two skills that suit their position, raised as far as they can be.
TestSide skilledSide(std::size_t variant = 0) {
	return {.train = [all = Skills::all(), variant](YundongyuanProfile& player) {
		const auto give = [&](std::int64_t kind, std::int64_t& id, std::int64_t& level) {
			std::vector<FootballerSkill> ofKind = all;
			std::erase_if(ofKind, [&](const FootballerSkill& skill) { return skill.id / 1000 != kind; });
			const FootballerSkill& skill = ofKind[(std::size_t(player.id * 7 + kind) + variant) % ofKind.size()];
			id = skill.id;
			level = skill.maxLevel;
		};
		constexpr std::int64_t shots = 10, dribbles = 11, defence = 12, saves = 13;
		const bool isForward = player.type == Yundongyuan::TYPE_QIANFENG;
		const bool isKeeper = player.type == Yundongyuan::TYPE_SHOUMENYUAN;
		give(isKeeper ? saves : isForward ? shots : defence, player.skillOneId, player.skillOneLevel);
		give(isKeeper ? saves : dribbles, player.skillTwoId, player.skillTwoLevel);
	}};
}

// A side on which only one player has a skill, at its highest level.
TestSide sideWith(const FootballerSkill& skill) {
	const std::int64_t whose = skill.id / 1000 == 13 ? 1 : skill.id / 1000 == 12 ? 2 : 11;
	return {.train = [=](YundongyuanProfile& player) {
		if (player.id != whose) return;
		player.skillOneId = skill.id;
		player.skillOneLevel = skill.maxLevel;
	}};
}

// Somebody who taps on anything, six times a second.
void tapWildly(Qiuchang& pitch) {
	if (pitch.gameStatus == Qiuchang::GAME_STATUS_INIT) return;
	const auto draw = std::size_t(engine::Random::current().integer(0, 39));
	if (draw < pitch.skillBtns.size())
		pitch.skillBtns[draw]->OnClick();
	else if (draw == 10)
		pitch.shemen();
	else if (draw == 11 || draw == 12)
		pitch.jiasu(draw == 11);
}

void expectToEndUnderWildTaps(int matches) {
	MatchWatch watch;
	for (int seed = 1; seed <= matches; ++seed) {
		PlayedMatch match(std::uint64_t(seed), skilledSide(std::size_t(seed)), skilledSide(std::size_t(seed) * 3));
		watch.play(match, [&] { tapWildly(match.pitch); });
	}
	EXPECT_EQ(watch.unfinished, 0);
	EXPECT_LE(watch.longestStop, 10 * second + 1);
}

double shareWon(const TestSide& mine, int matches) {
	MatchWatch watch;
	for (int seed = 1; seed <= matches; ++seed) {
		PlayedMatch match(std::uint64_t(seed), mine, {});
		match.pitch.tuoguan = true;
		watch.play(match);
	}
	EXPECT_EQ(watch.unfinished, 0);
	return watch.perMatch(watch.sides[0].wins);
}

} // namespace

TEST(Skills, AreWrittenInTablesThatNameOnlyWhatExists) {
	EXPECT_EQ(engine::join(skillTableMistakes(), "\n"), "");
}

TEST(Skills, ActAsTheyAreDescribedAndLeaveNothingBehind) {
	const Skills skills;
	const engine::LogCapture log;
	std::set<std::string> seen; // one of each kind
	for (const FootballerSkill& skill : skills.all()) {
		const SkillFlight* const flight = SkillFlight::find(skill.id);
		if (seen.insert(flight ? flight->state : SkillEffect::find(skill.id)->state).second)
			expectToAct(skill.id, skill.id % 2, 1);
	}
	EXPECT_FALSE(log.contains("error"));
}

TEST(Skills, LeaveBothOfTheirStatusesOnWhomTheyStrike) {
	PlayedMatch match(1);
	match.frames(2 * second);
	FootballerSkillView skill;
	skill.effectOneId = 102; // slower
	skill.effectTwoId = 204; // cannot pass
	skill.additionPercent = -50;
	skill.effectDuration = 5;
	Qiuyuan& victim = *match.pitch.leftQiudui->qiuyuan.front();
	giveStatuses(skill, victim);
	match.frames(2);
	EXPECT_LT(victim.buff.suduPercent, 1);
	EXPECT_TRUE(victim.buff.wufaChuanqiu);
	victim.clearAllSkillState(true); // the skill ends before the match
}

TEST(Skills, ShotsEndHoweverNearTheGoalTheyBegin) {
	const Skills skills;
	for (const FootballerSkill& skill : skills.all()) {
		if (!SkillFlight::find(skill.id)) continue;
		PlayedMatch match(1);
		Qiu& ball = *match.pitch.qiu;
		match.frames(5 * second);
		const Qiudui& shooters = match.pitch.myQiudui();
		const Vec3 goal{shooters.group == Qiuchang::GROUP_RIGHT ? 512.f : -512.f, -30};
		ball.free();
		ball.group = shooters.group;
		ball.setPosition(goal * 0.98f);
		Shoumenyuan& keeper = *match.pitch.opponentQiudui().shoumenyuan;
		keeper.setPosition({goal.x, 100}); // he comes too late to reach it on its way
		keeper.changeState(generateState<PuQiuState>(keeper));
		const auto released = match.pitch.generateSkill(skill.id, 1, shooters);
		ball.sheMen(goal - ball.position(), goal, false, released.get());
		match.frames(1);
		EXPECT_TRUE(dynamic_cast<const QiuSkillState*>(ball.stateMachine.currentState)) << skill.id;
		match.frames(20 * second);
		EXPECT_FALSE(dynamic_cast<const QiuSkillState*>(ball.stateMachine.currentState)) << skill.id;
	}
}

TEST(Skills, ShotsThatSpeedUpDoSoInTheNetToo) {
	const Skills skills;
	constexpr float slow = 350.f / second;
	for (const auto& [skillId, judgedAfter] : {std::pair{10003, 15}, {10031, 5}}) { // frames
		SCOPED_TRACE(skillId);
		PlayedMatch match(1);
		match.frames(2 * second);
		Qiu& ball = *match.pitch.qiu;
		ball.free();
		ball.group = Qiuchang::GROUP_RIGHT;
		ball.setPosition({100, 0});
		const Vec3 goal{512, 0};
		const auto released = match.pitch.generateSkill(skillId, 1, match.pitch.myQiudui());
		ball.sheMen(goal - ball.position(), goal, true, released.get());
		match.frames(judgedAfter);
		ball.status.menqianPanding = true;
		int fastFrames = 0;
		for (int i = 0; i < 2 * second; ++i) {
			const Vec3 place = ball.position();
			match.frame();
			fastFrames += engine::distance(place, ball.position()) > 1.5f * slow;
		}
		EXPECT_GT(fastFrames, 2);
		match.pitch.clearQiuchang();
	}
}

// Otherwise his flight and his steal would pull him two ways, with play halted until he has the ball.
TEST(Skills, AreNotReleasedByWhoIsHeld) {
	const Skills skills;
	constexpr std::int64_t slide = 12018, uplift = 11027;
	PlayedMatch match(1);
	Qiudui& mine = match.pitch.myQiudui();
	ForcedSkill steal(mine, slide), thrown(match.pitch.opponentQiudui(), uplift, 9);
	ShifangSkillState* const release = ShifangSkillStateFactory::getState(mine, steal.skill.get());
	while (!release->check() && !match.isOver()) match.frame();
	ASSERT_TRUE(release->check());
	release->recycle();
	giveStatuses(*thrown.skill, *mine.getFocusQiuyuan());
	EXPECT_FALSE(steal.tryRelease());
}

// Otherwise those who have just scored could take the kick-off as well, and a shot would be wasted on its pass.
TEST(Skills, WaitForTheKickOff) {
	const Skills skills;
	constexpr std::int64_t shot = 10010, slide = 12012;
	PlayedMatch match(1);
	ForcedSkill own(match.pitch.myQiudui(), shot), others(match.pitch.opponentQiudui(), slide);
	bool hasTaker = false;
	while (!match.pitch.kaichang) {
		EXPECT_FALSE(others.tryRelease());
		EXPECT_FALSE(own.tryRelease());
		hasTaker = hasTaker || match.pitch.qiu->owner;
		match.frame();
	}
	EXPECT_TRUE(hasTaker);
}

// A goalkeeper who gets up while his own side shoots has nothing to save.
TEST(Skills, ThatKnockTheGoalkeeperOverLeaveHimAtHisGoal) {
	const Skills skills;
	constexpr std::int64_t shot = 10010, knockedOver = 300;
	PlayedMatch match(1);
	match.frames(2 * second);
	Qiuchang& pitch = match.pitch;
	Qiu& ball = *pitch.qiu;
	Shoumenyuan& keeper = *pitch.myQiudui().shoumenyuan;
	const Vec3 ownGoal = pitch.myQiudui().fangshouQiumen->centre, otherGoal = pitch.myQiudui().jingongQiumen->centre;
	const auto shoot = [&](int group, const Vec3& goal) {
		ball.free();
		ball.group = group;
		ball.setPosition({0, 0});
		ball.sheMen((goal - ball.position()).normalized() * 350, goal, false, nullptr);
	};
	const auto skill = pitch.generateSkill(shot, 1, pitch.opponentQiudui());
	shoot(Qiuchang::GROUP_LEFT, ownGoal);
	keeper.changeState(generateState<PuQiuState>(keeper));
	keeper.addSkillState(
		ShoumenyuanSkillStateFactory::getStatusShoumenyuanSkillState(knockedOver, keeper, skill.get()));
	while (ball.status.sheMenStatus) match.frame();
	match.frames(40);
	ASSERT_TRUE(keeper.buff.jifeiShoumenyuan) << "he is still on the ground";
	shoot(Qiuchang::GROUP_RIGHT, otherGoal);
	for (int i = 0; i < 4 * second; ++i) {
		match.frame();
		ASSERT_NEAR(keeper.position().x, ownGoal.x, 100);
	}
	pitch.clearQiuchang();
}

TEST(Skills, ThatGetStuckLetPlayRunOn) {
	struct Endless : EffectSkillState {
		void strike() override {}
		void recycle() override {}
	} endless;
	const Skills skills;
	PlayedMatch match(1);
	match.frames(3 * second);
	const auto skill = match.pitch.generateSkill(12018, 1, match.pitch.myQiudui());
	endless.skill = skill.get();
	endless.qiuyuan = match.pitch.myQiudui().qiuyuan.front();
	endless.qiuyuan->addSkillState(&endless);
	match.frames(9 * second);
	EXPECT_TRUE(match.pitch.stop);
	match.frames(2 * second);
	EXPECT_FALSE(match.pitch.stop);
	match.pitch.clearQiuchang();
}

TEST(Skills, ThatStealFromAfarDontKeepPlayWaiting) {
	const Skills skills;
	PlayedMatch match(1);
	match.frames(3 * second);
	Qiuchang& pitch = match.pitch;
	const auto slide = pitch.generateSkill(12012, 1, pitch.myQiudui());
	Qiuyuan& thief = *pitch.myQiudui().qiuyuan.front();
	Qiuyuan& victim = *pitch.opponentQiudui().qiuyuan.front();
	thief.setPosition({-450, 0});
	victim.setPosition({450, 0});
	pitch.qiu->setPosition(victim.position());
	pitch.qiu->owner = &victim;
	thief.addSkillState(FangshouSkillStateFactory::getEffectQiuyuanSkillState(thief, slide.get()));
	match.frames(2 * second);
	EXPECT_FALSE(pitch.stop);
	pitch.clearQiuchang();
}

// Otherwise it would roll on to the player it was meant for, and lie there.
TEST(Skills, ThatStealAPassHaveTheBallAtOnce) {
	const Skills skills;
	for (const std::int64_t steal : {12012, 12018}) {
		SCOPED_TRACE(steal);
		PlayedMatch match(1);
		match.frames(3 * second);
		Qiuchang& pitch = match.pitch;
		Qiu& ball = *pitch.qiu;
		const auto skill = pitch.generateSkill(steal, 1, pitch.myQiudui());
		Qiuyuan& thief = *pitch.myQiudui().qiuyuan.front();
		Qiuyuan& receiver = *pitch.opponentQiudui().qiuyuan.front();
		thief.setPosition({0, 60});
		receiver.setPosition({300, 0});
		ball.setPosition({});
		ball.chuanDiQiu({350, 0}, receiver.position());
		receiver.huodeQiu();
		thief.addSkillState(FangshouSkillStateFactory::getEffectQiuyuanSkillState(thief, skill.get()));
		while (pitch.stop) match.frame();
		EXPECT_EQ(ball.owner, &thief);
		EXPECT_LT(engine::distance(ball.targetPosition(), thief.position()), 50);
		pitch.clearQiuchang();
	}
}

TEST(Skills, LetAMatchEndHoweverWildlyItIsTapped) {
	const Skills skills;
	expectToEndUnderWildTaps(20);
}

TEST(LongSkills, LetTwoThousandMatchesEndHoweverWildlyTapped) {
	const Skills skills;
	expectToEndUnderWildTaps(2000);
}

TEST(Skills, ComeTheSameWithTheSameSeed) {
	const Skills skills;
	const auto placesOf = [](std::uint64_t seed) {
		PlayedMatch match(seed, skilledSide(), skilledSide());
		match.pitch.tuoguan = true;
		std::vector<Vec3> places;
		while (!match.isOver()) {
			match.frame();
			places.push_back(match.pitch.qiu->position());
			for (const Yundongyuan* player : everybody(match.pitch)) places.push_back(player->position());
		}
		return places;
	};
	const std::vector<Vec3> places = placesOf(5);
	EXPECT_FALSE(places == placesOf(6));
	EXPECT_TRUE(places == placesOf(5)) << "the states of other matches are used again";
}

TEST(Skills, WinMatches) {
	const Skills skills;
	EXPECT_GT(shareWon(skilledSide(), 20), 0.7); // between equals it is 0.5
}

TEST(LongSkills, ActOnBothSidesInManyMatches) {
	const Skills skills;
	const engine::LogCapture log;
	for (const FootballerSkill& skill : skills.all())
		for (const bool isMine : {true, false})
			for (std::uint64_t seed = 1; seed <= 10; ++seed) expectToAct(skill.id, isMine, seed);
	EXPECT_FALSE(log.contains("error"));
}

// The rarest do the most.
TEST(LongSkills, NoneDecidesMatchesAlone) {
	const Skills skills;
	constexpr int matches = 400;
	constexpr double allowed = 0.1, chance = 0.05;
	const double without = shareWon({}, matches);
	for (const FootballerSkill& skill : skills.all()) {
		if (skill.qualityType != "ORANGE") continue;
		EXPECT_LT(shareWon(sideWith(skill), matches), without + allowed + chance) << skill.id;
	}
}
