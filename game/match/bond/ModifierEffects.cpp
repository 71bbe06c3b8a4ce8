#include "game/data/squad/Formation.h"
#include "game/match/bond/BondEffect.h"
#include "game/match/bond/YuanfenState.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/team/Qiudui.h"

#include <initializer_list>

// Effects that add to one of a team's numbers while they act, and take it back when they end.

namespace zuqiu {

namespace {

using Field = float YuanfenBuff::*;
using Record = std::shared_ptr<const YuanfenView> YuanfenBuff::*;

// What an effect adds to, and how its badge shows that.
struct Modifier {
	Field ours = nullptr;
	Field theirs = nullptr; // of the other team
	const char* sign = "+"; // printed before the bond's value, not worked out from it
	const char* unit = "%";
	const char* formation = ""; // the only one it works in; empty for any
	Record bond = nullptr;      // set if only the bond's own footballers gain
};

// A bond that stacks adds its value again whenever it starts.
class Adds : public BondEffect {
public:
	explicit Adds(const Modifier& modifier) : modifier(modifier) {}

	void reset() override {
		BondEffect::reset();
		changeValue = 0;
	}
	void start(const MatchEvent&) override {
		if (!isInFormation()) return;
		add(yuanfen->getEffectValue());
		announce(badge(changeValue));
	}
	void end() override {
		takeBack();
		BondEffect::end();
	}

protected:
	void add(float value) {
		changeValue += value;
		change(value);
		if (modifier.bond) ours().*modifier.bond = std::make_shared<const YuanfenView>(*yuanfen);
	}
	// Further starts do nothing until it has ended.
	void startOnce(const MatchEvent& event) {
		if (isRunning) return;
		runFor(withoutEnd);
		Adds::start(event);
	}
	void takeBack() {
		change(-changeValue);
		changeValue = 0;
	}
	std::string badge(float value) const { return percentText(modifier.sign, value, modifier.unit); }

	float changeValue = 0; // what this bond has added

private:
	void change(float value) {
		if (modifier.ours) ours().*modifier.ours += value;
		if (modifier.theirs) theirs().*modifier.theirs += value;
	}
	bool isInFormation() const { return !*modifier.formation || qiudui->formation->name == modifier.formation; }

	Modifier modifier;
};

// Up to the bond's highest value; the start that would go beyond it shows no message.
class AddsUpToMost : public Adds {
public:
	using Adds::Adds;
	void start(const MatchEvent& event) override {
		const float most = yuanfen->getEffectValueMax();
		if (changeValue + yuanfen->getEffectValue() <= most) return Adds::start(event);
		add(most - changeValue);
		light(badge(changeValue));
	}
};

class AddsOnce : public Adds {
public:
	using Adds::Adds;
	void start(const MatchEvent& event) override { startOnce(event); }
};

// Each start gives everything added so far its full time again.
class AddsForAWhile : public Adds {
public:
	using Adds::Adds;
	void start(const MatchEvent& event) override {
		runForItsTime();
		Adds::start(event);
	}
};

class AddsForAWhileOrOn : public Adds {
public:
	using Adds::Adds;
	void start(const MatchEvent& event) override {
		runForItsTimeOrOn();
		Adds::start(event);
	}
};

// Counts only for the event that set it off. Its badge goes out by itself.
class AddsForAMoment : public Adds {
public:
	using Adds::Adds;
	void start(const MatchEvent&) override {
		add(yuanfen->getEffectValue());
		flash(badge(changeValue));
	}
	bool excuteEveryFrame() override { return true; }
	void end() override { takeBack(); }
};

template <class Effect>
struct Effects {
	struct Row {
		std::int64_t id;
		Modifier modifier;
	};
	Effects(std::initializer_list<Row> rows) {
		for (const Row& row : rows) YuanfenEffect<Effect>(row.id, row.modifier);
	}
};

using Buff = YuanfenBuff;

const Effects<Adds> adding = {
	{201, {.ours = &Buff::buff_201_jiasujineng}},
	{202, {.ours = &Buff::buff_202_jiansujineng}},
	{203, {.ours = &Buff::buff_203_fwxiaohaojianshao, .sign = "-"}},
	{204, {.theirs = &Buff::buff_204_dfxiaohaozengjia}},
	{205, {.ours = &Buff::buff_205_mfxiaohaojianshao, .theirs = &Buff::buff_205_mfxiaohaozengjia}},
	{206, {.ours = &Buff::buff_206_liliang, .unit = ""}},
	{207, {.ours = &Buff::buff_207_minjie, .unit = ""}},
	{208, {.ours = &Buff::buff_208_jiqiao, .unit = ""}},
	{209, {.ours = &Buff::buff_209_tili, .unit = ""}},
	{210, {.ours = &Buff::buff_210_fangshou, .unit = ""}},
	{211, {.ours = &Buff::buff_211_pujiu, .unit = ""}},
	{212, {.ours = &Buff::buff_212_liliang}},
	{213, {.ours = &Buff::buff_213_minjie}},
	{214, {.ours = &Buff::buff_214_jiqiao}},
	{215, {.ours = &Buff::buff_215_tili}},
	{216, {.ours = &Buff::buff_216_fangshou}},
	{217, {.ours = &Buff::buff_217_pujiu}},
	{218, {.ours = &Buff::buff_218_shuxing, .formation = "4-4-2"}},
	{219, {.ours = &Buff::buff_219_shuxing, .formation = "4-3-3"}},
	{220, {.ours = &Buff::buff_220_shuxing, .formation = "4-5-1"}},
	{221, {.ours = &Buff::buff_221_shuxing, .formation = "5-3-2"}},
	{222, {.ours = &Buff::buff_222_shuxing, .formation = "5-4-1"}},
	{223, {.ours = &Buff::buff_223_shuxing, .formation = "3-4-3"}},
	{224, {.ours = &Buff::buff_224_shuxing, .formation = "2-3-5"}},
	{225, {.ours = &Buff::buff_225_shuxing, .formation = "3-6-1"}},
	{226, {.ours = &Buff::buff_226_shuxing, .formation = "3-5-2"}},
	{227, {.ours = &Buff::buff_227_shuxing, .formation = "4-2-4"}},
	{1070, {.ours = &Buff::buff_1070_equipment}},
	{1071, {.ours = &Buff::buff_1071_gkequipment}},
	{1072, {.ours = &Buff::buff_1072_dfequipment}},
	{1073, {.ours = &Buff::buff_1073_mfequipment}},
	{1074, {.ours = &Buff::buff_1074_fwequipment}},
	{1083, {.ours = &Buff::buff_1083_mfliliang}},
	{1084, {.ours = &Buff::buff_1084_fwliliang}},
	{1093, {.ours = &Buff::buff_1093_mfjiqiao}},
	{1094, {.ours = &Buff::buff_1094_fwjiqiao}},
	{1103, {.ours = &Buff::buff_1103_mfminjie}},
	{1104, {.ours = &Buff::buff_1104_fwminjie}},
	{1112, {.ours = &Buff::buff_1112_dffangshou}},
	{1113, {.ours = &Buff::buff_1113_mffangshou}},
	{1123, {.ours = &Buff::buff_1123_mftili}},
	{1170, {.ours = &Buff::buff_1170_jiasu}},
	{1187, {.ours = &Buff::buff_1187_mubiaoliliangjiqiao, .bond = &Buff::yuanfen_1187}},
	{1197, {.ours = &Buff::buff_1197_mubiaofangshouminjie, .bond = &Buff::yuanfen_1197}},
	{1207, {.ours = &Buff::buff_1207_mubiaotiliminjie, .bond = &Buff::yuanfen_1207}},
};

const Effects<AddsUpToMost> addingUpToMost = {
	{1040, {.ours = &Buff::buff_1040_jinqiulv}},
	{1044, {.ours = &Buff::buff_1044_fwjinqiulv}},
	{1051, {.ours = &Buff::buff_1051_pujiu}},
	{1060, {.ours = &Buff::buff_1060_jiasuxiaohaojianshao, .sign = "-"}},
	{1080, {.ours = &Buff::buff_1080_liliang}},
	{1090, {.ours = &Buff::buff_1090_jiqiao}},
	{1100, {.ours = &Buff::buff_1100_minjie}},
	{1110, {.ours = &Buff::buff_1110_fangshou}},
	{1120, {.ours = &Buff::buff_1120_tili}},
	{1701, {.theirs = &Buff::buff_1701_jinengjianshao, .sign = "-"}},
};

const Effects<AddsOnce> addingOnce = {{1140, {.ours = &Buff::buff_1140_xiaohaojianshao}}};

const Effects<AddsForAWhile> addingForAWhile = {
	{1230, {.ours = &Buff::buff_1230_daiqiujiasu}},
	{1236, {.theirs = &Buff::buff_1236_jiansu}},
	{1306, {.theirs = &Buff::buff_1306_zuirenjiansu}},
};

const Effects<AddsForAWhileOrOn> addingForAWhileOrOn = {
	{1035, {.ours = &Buff::buff_1035_sudu}},
	{1401, {.ours = &Buff::buff_1401_liliangfangshou}},
};

const Effects<AddsForAMoment> addingForAMoment = {{1226, {.theirs = &Buff::buff_1226_nengliangxiaohao}}};

// Raises the goal chance for each team-mate close to the shooter.
class ShotsInCompany : public AddsForAMoment {
public:
	ShotsInCompany() : AddsForAMoment({.ours = &Buff::buff_1015_jinqiulv}) {}
	void start(const MatchEvent& event) override {
		if (!event.qiuyuan) return;
		const int mates = matesWithin(yuanfen->getConditionValue(), *event.qiuyuan);
		const float value = yuanfen->getEffectValue() * float(mates);
		add(value);
		flash(badge(value));
	}
};
const YuanfenEffect<ShotsInCompany> shotsInCompany(1015);

// Raises the goal chance of the team's next shot, which may be the one that set it off.
class NextShot : public AddsOnce {
public:
	NextShot() : AddsOnce({.ours = &Buff::buff_1045_jinqiulv}) {}
	void start(const MatchEvent& event) override {
		if (!isRunning) ours().flag_1045 = false;
		AddsOnce::start(event);
	}
	bool excuteEveryFrame() override { return isRunning && ours().flag_1045; }
};
const YuanfenEffect<NextShot> nextShot(1045);

// Raises all attributes: up to the bond's highest value if it has one, else once.
class AllAttributes : public AddsUpToMost {
public:
	AllAttributes() : AddsUpToMost({.ours = &Buff::buff_1130_shuxing}) {}
	void start(const MatchEvent& event) override {
		if (yuanfen->getEffectValueMax() > 0)
			AddsUpToMost::start(event);
		else
			startOnce(event);
	}
};
const YuanfenEffect<AllAttributes> allAttributes(1130);

} // namespace

} // namespace zuqiu
