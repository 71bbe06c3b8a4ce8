#include "game/opening/match/Script.h"

#include "engine/core/InterfaceText.h"
#include "game/app/services/MusicManager.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/skill/SkillModel.h"
#include "game/opening/PiantouView.h"
#include "game/opening/match/TQiu.h"
#include "game/opening/match/TQiuchang.h"
#include "game/opening/match/TQiuyuan.h"
#include "game/platform/PlatformUtil.h"

namespace zuqiu {

using engine::Figure;
using engine::interfaceText;

static void playSound(const std::string& name, bool loop = false) {
	MusicManager::Instance().playQiuchangEffect(name, loop);
}

static Figure& addEffect(const Scene& scene, int who, float zIndex) {
	SkillModel* const effect = SkillModel::generateModel(zIndex);
	scene.picture(who).addSkillModel(effect);
	return *effect->skeletonAnimation;
}

static void load(Scene&, const std::string& material) {
	SkeletonFactory::loadQiuyuanMaterail(material);
	SkeletonFactory::loadQiuMaterail(material);
}

static void release(Scene&, const std::string& material) {
	SkeletonFactory::unloadQiuMaterail(material);
}

static void restart(Scene& scene, int whoBegins) {
	scene.match.colliderView->setActive(true);
	scene.match.placeAll();
	scene.player(whoBegins).showNengliang(true);
	for (const int forward : {9, 10}) scene.player(forward).velocity = {1, 0};
	for (const int forward : {20, 21}) scene.player(forward).velocity = {-1, 0};
	scene.match.stop = false;
}

static void say(Scene& scene, int tip, float seconds, int commentator) {
	scene.hasSpoken = false;
	scene.match.showJieshuo(interfaceText("tutorial.tip." + std::to_string(tip)), seconds, commentator - 1,
		{&scene.match, "said", [&scene] { scene.hasSpoken = true; }});
}

static void point(Scene& scene, const Part& control, float x, float y) {
	engine::Node& target = control.in(scene.match);
	const bool isSkill = &target == &scene.match.skillAnimation->node();
	scene.match.showFinger(!isSkill, target, {x, y});
}

static void announce(Scene& scene, int who, int skill, const std::string& nameKey) {
	scene.picture(who).popSkill(skill);
	Figure& panel = *scene.match.skillAnimation;
	panel.node().setActive(true);
	panel.setSkin(YundongyuanModel::generateSkillSkin(skill));
	panel.queue(0, "jinengtubiao_1_1_2", false);
	playSound("sound_chufajineng");
	scene.match.skillName->setText(interfaceText(nameKey));
	scene.match.skillLevel->setText("lv25");
}

static void shout(Scene& scene, int who, int skill, const std::string& nameKey) {
	scene.player(who).texiaoState = true;
	scene.picture(who).showShout(interfaceText(nameKey), skill);
	scene.match.zhedang->node().setActive(true);
}

static void use(Scene& scene, int who, int skill, const std::string& nameKey) {
	scene.match.hideFinger();
	scene.match.skillName->setText("");
	scene.match.skillLevel->setText("");
	scene.match.skillAnimation->node().setActive(false);
	scene.match.colliderView->setActive(true);
	shout(scene, who, skill, nameKey);
}

static void knock(Scene& scene, int who) {
	scene.picture(who).skeletonAnimation->set(0, "ren_beijifei_2_1_1", false);
	addEffect(scene, who, 1).set(0, "texiao_beijifei_2_1_1", false);
}

static void celebrate(Scene& scene, const std::string& side) {
	playSound("sound_jinqiu");
	scene.match.pitch->cheers = true;
	scene.match.goalSkeletonAnimation->node().setActive(true);
	scene.match.goalSkeletonAnimation->queue(1, "animation", false);
	load(scene, "jusang_1");
	load(scene, "qingzhu_1");
	for (int who = 0; who <= Scene::lastPlayer; ++who) {
		const bool hasScored = (who < Scene::firstOpponent) == (side == "mine");
		const std::string mood = hasScored ? "qingzhu_1_1_1" : "jusang_1_1_1";
		scene.picture(who).skeletonAnimation->set(0, "ren_" + mood, hasScored);
		addEffect(scene, who, 1).set(0, "texiao_" + mood, true);
	}
}

static void celebrated(Scene& scene) {
	scene.match.pitch->cheers = false;
	scene.match.goalSkeletonAnimation->node().setActive(false);
	release(scene, "jusang_1");
	release(scene, "qingzhu_1");
	for (int who = 0; who <= Scene::lastPlayer; ++who) {
		TQiuyuanModel& picture = scene.picture(who);
		picture.clearSkillModels();
		picture.skeletonAnimation->set(0, "run", true);
		picture.skeletonAnimation->queue(1, "Standing", false);
	}
}

const Words<void> Script::actions = {
	// The match
	{"goals", [](Scene& scene) { scene.match.initQiumen(); }},
	{"ball", [](Scene& scene) { scene.match.initQiu(); }},
	{"players", [](Scene& scene) { scene.match.initQiuyuan(); }},
	{"icon", [](Scene& scene, std::string skill) { scene.match.initSkill(skill); }},
	{"halt", [](Scene& scene) { scene.match.stop = true; }},
	{"play", [](Scene& scene) { scene.match.stop = false; }},
	{"next", [](Scene& scene) { scene.match.nextStepData(); }},
	{"place", [](Scene& scene) { scene.match.placeAll(); }},
	{"restart", restart},
	{"score",
		[](Scene& scene, int mine, int theirs) {
			scene.match.myScoreLabel->setText(std::to_string(mine));
			scene.match.opponentScoreLabel->setText(std::to_string(theirs));
		}},
	{"over",
		[](Scene& scene) {
			SkeletonFactory::clearQiuyuanSkin();
			scene.match.piantouView->endDianfengzhizhan();
		}},

	// On top of it
	{"show", [](Scene& scene, Part part) { part.in(scene.match).setActive(true); }},
	{"hide", [](Scene& scene, Part part) { part.in(scene.match).setActive(false); }},
	{"say", say},
	{"hush", [](Scene& scene) { scene.match.hideJieshuo(); }},
	{"point", point},
	{"unpoint", [](Scene& scene) { scene.match.hideFinger(); }},
	{"record",
		[](Scene&, std::string content, std::string step) {
			PlatformUtil::submitTutorialRecord("dianfengzhizhan", content, step, "1");
		}},

	// Players
	{"focus", [](Scene& scene, int who) { scene.player(who).showNengliang(true); }},
	{"unfocus", [](Scene& scene, int who) { scene.player(who).showNengliang(false); }},
	{"energy", [](Scene& scene, double value) { scene.player(TQiuchang::striker).dangqiannengliang = value; }},
	{"bring",
		[](Scene& scene, int who, int toWhom) { scene.player(who).setPosition(scene.player(toWhom).position()); }},
	{"pace", [](Scene& scene, int who, float speed) { scene.picture(who).skeletonAnimation->speed = speed; }},
	{"announce", announce},
	{"use", use},
	{"shout", shout},
	{"shouted",
		[](Scene& scene, int who) {
			scene.player(who).texiaoState = false;
			scene.picture(who).hideShout();
		}},
	{"knock", knock},
	{"celebrate", celebrate},
	{"celebrated", celebrated},

	// The ball
	{"shoot", [](Scene& scene) { scene.match.qiu->sheMenStatus = true; }},
	{"land", [](Scene& scene) { scene.match.qiu->sheMenStatus = false; }},
	{"push",
		[](Scene& scene, float x, float y) {
			scene.match.qiu->setPosition(scene.match.qiu->position() + Vec3{x, y});
		}},

	// Animations
	{"set",
		[](Scene& scene, Animated who, int track, std::string animation) {
			for (Figure* figure : scene.figures(who)) figure->set(track, animation, false);
		}},
	{"loop",
		[](Scene& scene, Animated who, int track, std::string animation) {
			for (Figure* figure : scene.figures(who)) figure->set(track, animation, true);
		}},
	{"queue",
		[](Scene& scene, Animated who, int track, std::string animation) {
			for (Figure* figure : scene.figures(who)) figure->queue(track, animation, false);
		}},
	{"effect",
		[](Scene& scene, Players who, float zIndex) {
			for (int number = who.first; number <= who.last; ++number) addEffect(scene, number, zIndex);
		}},
	{"ballEffect",
		[](Scene& scene, std::string way) {
			scene.match.qiu->qiuModel->addQiuSkillModel(QiuSkillModel::generateModel(way == "turning"), 0);
		}},
	{"shift",
		[](Scene& scene, Animated effect, float x) {
			engine::Node& node = scene.figures(effect).front()->node();
			node.setPosition(node.position() + Vec3{x, 0});
		}},
	{"vanish", [](Scene& scene, Animated effect) { scene.figures(effect).front()->node().setActive(false); }},
	{"clear",
		[](Scene& scene, Players who) {
			for (int number = who.first; number <= who.last; ++number) scene.picture(number).clearSkillModels();
		}},
	{"clearBall", [](Scene& scene) { scene.match.qiu->qiuModel->clearQiuSkillModels(); }},
	{"load", load},
	{"release", release},

	// Sounds
	{"sound", [](Scene&, std::string name) { playSound(name); }},
	{"hum", [](Scene&, std::string name) { playSound(name, true); }},
	{"mute", [](Scene&, std::string name) { MusicManager::Instance().stopQiuchangEffect(name); }},
};

} // namespace zuqiu
