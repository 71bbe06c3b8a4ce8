#include "game/data/squad/FootballerSkillView.h"
#include "game/match/ball/Qiu.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/skill/SkillStateClasses.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/skill/SkillTables.h"

#include <map>

// Skills that confuse: the player vanishes, copies of him dance around somebody, and he comes back.

namespace zuqiu {

namespace {

struct Confusion {
	Whom whom;
	std::vector<Vec3> places; // of the copies, around the target or around himself
	std::size_t dances = 1;   // how many different ones
};

const std::vector<Vec3> aroundHim{{100, 0}, {50, -100}, {50, 100}};
const std::map<std::string, Confusion, std::less<>> confusions{
	{"DanrenhunluanSkillEffectState", {Whom::Challenger, aroundHim}},
	{"HunluanfangshouSkillEffectState", {Whom::Carrier, aroundHim}},
	{"Hunluan1SkillEffectState", {Whom::InRange, {{}, {}, {}}, 3}}, // their dances lead them apart
	{"Hunluan2SkillEffectState", {Whom::InRange, {{-200, 0}, {200, 0}, {0, -200}, {0, 200}}}},
};

class ConfusionEffect : public PooledState<ConfusionEffect, EffectSkillState> {
	void prepare() override {
		how = &confusions.find(SkillEffect::find(skill->skillId)->state)->second;
		const std::vector<Qiuyuan*> meant = how->whom == Whom::InRange ? std::vector{qiuyuan} : aim(how->whom);
		target = meant.empty() ? nullptr : meant.front();
		scene = 0;
		copies.clear();
	}

	void strike() override {
		if (!target) return finish();
		body().set(0, texiaoAnimations[0], false);
		listenTo(show(*qiuyuan, 2, light(), false));
	}

	// Each scene ends with its light.
	void animationStep(engine::Figure&, int) override {
		stopListening();
		++scene;
		if (scene == 1)
			dance();
		else if (scene == 2)
			comeBack();
		else
			confuse();
	}

	void dance() {
		for (std::size_t i = 0; i < how->places.size(); ++i) {
			engine::Figure& copy = show(*target, 1, texiaoAnimations[1 + i % how->dances], false);
			copy.setSkin(body().skin());
			copy.node().setPosition(how->places[i]);
			copies.emplace_back(&copy);
			if (i > 0 && how->places[i] == how->places[0]) continue;
			engine::Figure& effect = show(*target, 2, light(), false);
			effect.node().setPosition(how->places[i]);
			if (i == 0) listenTo(effect);
		}
	}

	void comeBack() {
		for (const auto& copy : copies) copy->setActive(false);
		body().set(0, texiaoAnimations[1 + how->dances], false);
		body().queue(0, "run", true);
		listenTo(show(*qiuyuan, 2, light(), false));
	}

	void confuse() {
		if (how->whom == Whom::Carrier) qiuyuan->qiu->free();
		for (Qiuyuan* player : how->whom == Whom::InRange ? aim(Whom::InRange) : std::vector{target})
			giveStatuses(*skill, *player);
		finish();
	}

	engine::Figure& body() const { return *qiuyuan->qiuyuanModel->skeletonAnimation; }
	// The lights come after the animations of his body.
	const std::string& light() const { return texiaoAnimations[how->dances + 2 + scene]; }

	const Confusion* how = nullptr;
	Qiuyuan* target = nullptr;
	std::size_t scene = 0;
	std::vector<Ref<engine::Figure>> copies;
};

const SkillStateNames<QiuyuanSkillState, ConfusionEffect> entered(confusions);

} // namespace

} // namespace zuqiu
