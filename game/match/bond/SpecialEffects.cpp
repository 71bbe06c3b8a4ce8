#include "engine/core/InterfaceText.h"
#include "engine/core/Numbers.h"
#include "game/data/bond/YuanfenStone.h"
#include "game/match/bond/BondEffect.h"
#include "game/match/bond/YuanfenState.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>
#include <vector>

// Effects with rules of their own. The numbers and switches that they set are shared by all bonds of the team.

namespace zuqiu {

namespace {

// Players pass at least this often.
class PassesOften : public BondEffect {
public:
	void start(const MatchEvent&) override {
		runForItsTime();
		ours().buff_1025_chuanqiulv = yuanfen->getEffectValue();
		announce(percentText("+", yuanfen->getEffectValue()));
	}
	void end() override {
		ours().buff_1025_chuanqiulv = 0;
		BondEffect::end();
	}
};
const YuanfenEffect<PassesOften> passesOften(1025);

// Lowers all attributes of the other team for the rest of the match.
class WeakensOthers : public BondEffect {
public:
	void start(const MatchEvent&) override {
		theirs().buff_1136_shuxingjianshao = yuanfen->getEffectValue();
		announce(percentText("-", yuanfen->getEffectValue()));
	}
};
const YuanfenEffect<WeakensOthers> weakensOthers(1136);

// Forwards defend while the team is behind.
class ForwardsDefend : public BondEffect {
public:
	void reset() override {
		ours().buff_1154_fwjiqiaofangshou = 0;
		BondEffect::reset();
	}
	void start(const MatchEvent&) override {
		const Qiuchang& match = *qiudui->qiuchang;
		const int lead = match.myScore - match.opponentScore;
		if (qiudui->isMyTeam ? lead >= 0 : lead <= 0) return reset();
		ours().buff_1154_fwjiqiaofangshou = yuanfen->getEffectValue();
		announce(percentText("+", yuanfen->getEffectValue()));
	}
	void end() override { reset(); }
};
const YuanfenEffect<ForwardsDefend> forwardsDefend(1154);

// Exhausted players stay on their feet, this many times in all.
class StaysUpright : public BondEffect {
public:
	void start(const MatchEvent&) override {
		isRunning = true;
		ours().buff_1215_beidadikang = engine::roundNearest(yuanfen->getEffectValue());
		announce(engine::toText(ours().buff_1215_beidadikang));
	}
	bool excuteEveryFrame() override {
		if (!isRunning) return false;
		if (ours().buff_1215_beidadikang <= 0) return true;
		yuanfenState->setStateEffect(engine::toText(ours().buff_1215_beidadikang));
		return false;
	}
	void end() override {
		ours().buff_1215_beidadikang = 0;
		BondEffect::end();
	}
};
const YuanfenEffect<StaysUpright> staysUpright(1215);

// For a while, the team also gets the skills whose release sets the bond off.
class CopiesSkill : public BondEffect {
public:
	void reset() override {
		BondEffect::reset();
		skill = nullptr;
	}
	void start(const MatchEvent& event) override {
		if (!event.skill || (!isRunning && !isLucky())) return;
		skill = event.skill;
		delayTime = 0.3f;
		if (isRunning) return;
		runForItsTime();
		announce("");
	}
	bool excuteEveryFrame() override {
		const bool isOver = BondEffect::excuteEveryFrame();
		if (skill && ((delayTime -= MatchObject::deltaTime) <= 0 || isOver))
			qiudui->addSkill(std::exchange(skill, nullptr), nullptr);
		return isOver;
	}
	void end() override { reset(); }

private:
	const FootballerSkillView* skill = nullptr; // on its way
	float delayTime = 0;                        // until the team gets it
};
const YuanfenEffect<CopiesSkill> copiesSkill(1240);

// Challenges on the carrier turn back on the challenger.
class TurnsChallengesBack : public BondEffect {
public:
	void reset() override {
		ours().buff_1285_fantan = false;
		BondEffect::reset();
	}
	void start(const MatchEvent&) override {
		if (isRunning) return;
		runForItsTime();
		ours().buff_1285_fantan = true;
		announce("");
	}
	void end() override { reset(); }
};
const YuanfenEffect<TurnsChallengesBack> turnsChallengesBack(1285);

// Lowers the level of the skills that the other team gets, for the rest of the match.
class LowersSkills : public BondEffect {
public:
	void start(const MatchEvent&) override {
		theirs().buff_1296_jinengjianshao = engine::roundNearest(yuanfen->getEffectValue());
		announce("-" + engine::toText(theirs().buff_1296_jinengjianshao));
	}
};
const YuanfenEffect<LowersSkills> lowersSkills(1296);

// Takes away the skills that the other team holds. If it holds none, it gets none for a while.
class Silences : public BondEffect {
public:
	void start(const MatchEvent&) override {
		if (isRunning) return;
		Qiuchang& match = *qiudui->qiuchang;
		if (qiudui->isMyTeam ? match.removeAllRobotSkill() : match.removeAllSkill()) return flash("");
		runForItsTimeOrOn();
		theirs().buff_1501_jinmo = true;
		announce("");
	}
	void end() override {
		theirs().buff_1501_jinmo = false;
		BondEffect::end();
	}
};
const YuanfenEffect<Silences> silences(1501);

// The other team's next shot skill has no effect beyond the shot itself.
class SpoilsShotSkill : public BondEffect {
public:
	void start(const MatchEvent&) override {
		if (theirs().buff_1601_shemenjinengshixiao) return;
		theirs().buff_1601_shemenjinengshixiao = true;
		flash("");
	}
	void end() override {}
};
const YuanfenEffect<SpoilsShotSkill> spoilsShotSkill(1601);

// The goalkeeper intercepts the next skill shot.
class InterceptsShotSkill : public BondEffect {
public:
	void start(const MatchEvent&) override {
		isRunning = true;
		ours().buff_1801_lanjiejinengshemen = true;
		announce("");
	}
	bool excuteEveryFrame() override { return isRunning && !ours().buff_1801_lanjiejinengshemen; }
};
const YuanfenEffect<InterceptsShotSkill> interceptsShotSkill(1801);

// The goalkeeper blocks the shots of midfielders and defenders.
class BlocksShots : public BondEffect {
public:
	void start(const MatchEvent&) override {
		ours().buff_1901_dfmflanjieshemen = true;
		announce("");
	}
	void end() override {
		ours().buff_1901_dfmflanjieshemen = false;
		BondEffect::end();
	}
};
const YuanfenEffect<BlocksShots> blocksShots(1901);

// Turns into one of the other team's bonds that this team hasn't got.
class CopiesBond : public BondEffect {
public:
	void start(const MatchEvent&) override {
		std::vector<const YuanfenView*> candidates = theirBonds();
		std::erase_if(candidates, [this](const YuanfenView* bond) { return isOurs(*bond); });
		if (candidates.empty()) return yuanfenState->setYuanfenMsg(engine::interfaceText("yuanfen.can.not.copy"));
		const YuanfenView copy = candidates[engine::Random::current().index(candidates.size())]->copy(yuanfen->index);
		yuanfenState->setYuanfenMsg(engine::interfaceText("yuanfen.copy.stone") + "：[" + color(copy) + "]" +
			copy.stoneName + "[-]，" + engine::interfaceText("yuanfen.effect.current"));
		YuanfenState& bond = *yuanfenState;
		bond.resetYuanfen(copy);
		bond.excuteOnce(MainType::WhenKaichang, {}); // the kick-off won't be announced again
	}

private:
	std::vector<const YuanfenView*> theirBonds() const {
		return qiudui->qiuchang->qiudui(1 - qiudui->group).allDynamicYuanfen();
	}
	bool isOurs(const YuanfenView& bond) const {
		return std::ranges::any_of(
			qiudui->allDynamicYuanfen(), [&](const YuanfenView* own) { return own->id == bond.id; });
	}
	static std::string color(const YuanfenView& bond) {
		switch (bond.quality) {
		case YuanfenStone::QUALITY_ORANGE:
			return "FFA000";
		case YuanfenStone::QUALITY_PURPLE:
			return "FF00FF";
		case YuanfenStone::QUALITY_RED:
			return "FF0F00";
		default:
			return "000000";
		}
	}
};
const YuanfenEffect<CopiesBond> copiesBond(2001);

} // namespace

} // namespace zuqiu
