#include "game/opening/match/Directions.h"

#include "engine/core/InterfaceText.h"
#include "engine/core/Text.h"
#include "engine/layout/Binding.h"
#include "game/app/services/MusicManager.h"
#include "game/match/ball/QiuModel.h"
#include "game/match/scenery/SkeletonFactory.h"
#include "game/match/skill/SkillModel.h"
#include "game/opening/PiantouView.h"
#include "game/opening/match/TQiu.h"
#include "game/opening/match/TQiuchang.h"
#include "game/opening/match/TQiuyuan.h"
#include "game/opening/match/TShemendian.h"
#include "game/platform/PlatformUtil.h"

#include <map>
#include <ranges>
#include <stdexcept>
#include <tuple>
#include <utility>

namespace zuqiu {

using engine::Figure;
using engine::Node;
using engine::parseValue;

constexpr int firstOpponent = 11, lastPlayer = 21;
constexpr int striker = 9;

// Reading

static bool parseValue(const std::string& text, Players& players) {
	const std::vector<std::string> ends = engine::split(text, "-");
	return ends.size() <= 2 && parseValue(ends.front(), players.first) && parseValue(ends.back(), players.last) &&
		players.first >= 0 && players.first <= players.last && players.last <= lastPlayer;
}

static bool parseValue(const std::string& text, Part& part) {
	static const std::map<std::string, decltype(part.node)> parts = {
		{"ready", [](TQiuchang& match) -> Node& { return *match.readyView; }},
		{"controls", [](TQiuchang& match) -> Node& { return *match.saichangView; }},
		{"sprint", [](TQiuchang& match) -> Node& { return *match.jiasuButton; }},
		{"shot", [](TQiuchang& match) -> Node& { return match.shemenButton->node(); }},
		{"skill", [](TQiuchang& match) -> Node& { return match.skillAnimation->node(); }},
		{"dimmer", [](TQiuchang& match) -> Node& { return match.zhedang->node(); }},
		{"blocker", [](TQiuchang& match) -> Node& { return *match.colliderView; }},
		{"marker", [](TQiuchang& match) -> Node& { return match.shemendian->shemendianModel->node(); }},
		{"ball", [](TQiuchang& match) -> Node& { return match.qiu->qiuModel->modelSprite->node(); }},
		{"wholeBall", [](TQiuchang& match) -> Node& { return match.qiu->qiuModel->node(); }},
		{"shadow", [](TQiuchang& match) -> Node& { return match.qiu->qiuyingModel->node(); }},
	};
	const auto found = parts.find(text);
	if (found != parts.end()) part.node = found->second;
	return part.node;
}

static bool parseValue(const std::string& text, Animated& animated) {
	const std::vector<std::string> parts = engine::split(text, "/");
	if (parts.size() > 2 || (parts.size() == 2 && !parseValue(parts[1], animated.effect))) return false;
	if (parts.front() != "ball" && parts.front() != "panel" && parts.front() != "banner")
		return parseValue(parts.front(), animated.players);
	animated.name = parts.front();
	return (animated.name == "ball") == (animated.effect >= 0);
}

// A word of the script: takes its arguments, and answers what is to be done then.
template <class Result>
using Word = std::function<std::function<Result()>(Directions&, TQiuchang&, const std::vector<std::string>&)>;

template <class Owner, class Result, class... Arguments>
static Word<Result> word(Result (Owner::*operation)(Arguments...)) {
	return [operation](Directions& directions, TQiuchang& match, const std::vector<std::string>& texts) {
		std::tuple<std::decay_t<Arguments>...> values;
		const bool fits = texts.size() == sizeof...(Arguments) &&
			std::apply(
				[&](auto&... value) {
					auto text = texts.begin();
					return (parseValue(*text++, value) && ...);
				},
				values);
		if (!fits) throw std::runtime_error("takes other arguments");
		Owner* owner;
		if constexpr (std::is_same_v<Owner, TQiuchang>)
			owner = &match;
		else
			owner = &directions;
		return std::function<Result()>([owner, operation, values] {
			return std::apply([&](const auto&... value) { return (owner->*operation)(value...); }, values);
		});
	};
}

template <class Result>
static std::function<Result()> read(const std::map<std::string, Word<Result>>& words, const std::string& line,
	Directions& directions, TQiuchang& match) {
	std::vector<std::string> texts = engine::split(line, " ");
	const auto word = words.find(texts.front());
	if (word == words.end()) throw std::runtime_error("there is no \"" + texts.front() + "\"");
	texts.erase(texts.begin());
	return word->second(directions, match, texts);
}

Wait Directions::wait(const std::string& line) {
	static const std::map<std::string, Word<bool>> words = {
		{"play", word(&Directions::play)},
		{"after", word(&Directions::after)},
		{"move", word(&Directions::move)},
		{"sprint", word(&Directions::sprint)},
		{"said", word(&Directions::said)},
		{"tap", word(&Directions::tap)},
		{"end", word(&Directions::end)},
		{"dark", word(&Directions::dark)},
	};
	if (line.empty()) return [] { return true; };
	return read(words, line, *this, match);
}

Action Directions::action(const std::string& line) {
	static const std::map<std::string, Word<void>> words = {
		{"goals", word(&TQiuchang::initQiumen)},
		{"ball", word(&TQiuchang::initQiu)},
		{"players", word(&TQiuchang::initQiuyuan)},
		{"icon", word(&TQiuchang::initSkill)},
		{"halt", word(&Directions::halt)},
		{"play", word(&Directions::goOn)},
		{"next", word(&TQiuchang::nextStepData)},
		{"place", word(&TQiuchang::placeAll)},
		{"score", word(&Directions::score)},
		{"restart", word(&Directions::restart)},
		{"over", word(&Directions::over)},

		{"show", word(&Directions::show)},
		{"hide", word(&Directions::hide)},
		{"say", word(&Directions::say)},
		{"hush", word(&TQiuchang::hideJieshuo)},
		{"point", word(&Directions::point)},
		{"unpoint", word(&TQiuchang::hideFinger)},
		{"record", word(&Directions::record)},

		{"focus", word(&Directions::focus)},
		{"unfocus", word(&Directions::unfocus)},
		{"energy", word(&Directions::energy)},
		{"bring", word(&Directions::bring)},
		{"pace", word(&Directions::pace)},
		{"announce", word(&Directions::announce)},
		{"use", word(&Directions::use)},
		{"raise", word(&Directions::raise)},
		{"shout", word(&Directions::shout)},
		{"shouted", word(&Directions::shouted)},
		{"knock", word(&Directions::knock)},
		{"celebrate", word(&Directions::celebrate)},
		{"celebrated", word(&Directions::celebrated)},

		{"shoot", word(&Directions::shoot)},
		{"land", word(&Directions::land)},
		{"lift", word(&Directions::lift)},

		{"set", word(&Directions::set)},
		{"loop", word(&Directions::loop)},
		{"queue", word(&Directions::queue)},
		{"effect", word(&Directions::effect)},
		{"ballEffect", word(&Directions::ballEffect)},
		{"shift", word(&Directions::shift)},
		{"vanish", word(&Directions::vanish)},
		{"clear", word(&Directions::clear)},
		{"clearBall", word(&Directions::clearBall)},
		{"load", word(&Directions::load)},
		{"release", word(&Directions::release)},
		{"sound", word(&Directions::sound)},
		{"hum", word(&Directions::hum)},
		{"mute", word(&Directions::mute)},
	};
	return read(words, line, *this, match);
}

// Waits

bool Directions::play() {
	return !match.stop;
}

bool Directions::after(float seconds) {
	waited += MatchObject::deltaTime;
	constexpr float tolerance = MatchObject::deltaTime / 2;
	if (waited < seconds - tolerance) return false;
	waited = 0;
	return true;
}

bool Directions::move() {
	return match.doMove();
}

bool Directions::sprint() {
	const bool isThere = match.doMove();
	if (!match.stop) player(striker).dangqiannengliang -= 0.005;
	return isThere;
}

bool Directions::said() {
	return std::exchange(hasSpoken, false);
}

bool Directions::tap(const std::string& control) {
	return tapped == control;
}

bool Directions::end(const Animated& who, int track) {
	return figures(who).front()->playing(track).empty();
}

bool Directions::dark() {
	if (match.blackPanel->alpha() > 0.95f) return true;
	match.blackPanel->setAlpha(match.blackPanel->alpha() + 0.01f);
	return false;
}

// The match

void Directions::halt() {
	match.stop = true;
}

void Directions::goOn() {
	match.stop = false;
}

void Directions::score(int mine, int theirs) {
	match.myScoreLabel->setText(std::to_string(mine));
	match.opponentScoreLabel->setText(std::to_string(theirs));
}

void Directions::restart(int whoBegins) {
	match.colliderView->setActive(true);
	match.placeAll();
	focus(whoBegins);
	for (const int forward : {striker, 10}) player(forward).velocity = {1, 0};
	for (const int forward : {20, 21}) player(forward).velocity = {-1, 0};
	goOn();
}

void Directions::over() {
	SkeletonFactory::clearQiuyuanSkin();
	match.piantouView->endDianfengzhizhan();
}

// What stands over it

void Directions::show(const Part& part) {
	part.node(match).setActive(true);
}

void Directions::hide(const Part& part) {
	part.node(match).setActive(false);
}

void Directions::say(int tip, float seconds, int commentator) {
	const std::string text = engine::interfaceText("tutorial.tip." + std::to_string(tip));
	match.showJieshuo(text, seconds, commentator - 1, {&match, "said", [this] { hasSpoken = true; }});
}

void Directions::point(const Part& control, float x, float y) {
	const Node& target = control.node(match);
	const bool isSmall = &target == &match.skillAnimation->node();
	match.showFinger(!isSmall, match.tipContainer->toLocal(target.worldPosition()) + Vec3{x, y});
}

void Directions::record(const std::string& content, const std::string& step) {
	PlatformUtil::submitTutorialRecord("dianfengzhizhan", content, step, "1");
}

// Players

TQiuyuan& Directions::player(int number) const {
	return *match.qiuyuan.at(std::size_t(number));
}

TQiuyuanModel& Directions::picture(int number) const {
	return *player(number).qiuyuanModel;
}

void Directions::focus(int who) {
	player(who).showNengliang(true);
}

void Directions::unfocus(int who) {
	player(who).showNengliang(false);
}

void Directions::energy(double value) {
	player(striker).dangqiannengliang = value;
}

void Directions::bring(int who, int toWhom) {
	player(who).setPosition(player(toWhom).position());
}

void Directions::pace(int who, float speed) {
	picture(who).skeletonAnimation->speed = speed;
}

void Directions::announce(int who, int skill, const std::string& nameKey) {
	picture(who).popSkill(skill);
	match.skillAnimation->node().setActive(true);
	match.skillAnimation->setSkin(YundongyuanModel::generateSkillSkin(skill));
	match.skillAnimation->queue(0, "jinengtubiao_1_1_2", false);
	sound("sound_chufajineng");
	match.skillName->setText(engine::interfaceText(nameKey));
	match.skillLevel->setText("lv25");
}

void Directions::use(int who, const std::string& nameKey) {
	match.hideFinger();
	match.skillName->setText("");
	match.skillLevel->setText("");
	match.skillAnimation->node().setActive(false);
	match.colliderView->setActive(true);
	shout(who, nameKey);
}

void Directions::raise(int who) {
	player(who).texiaoState = true;
}

void Directions::shout(int who, const std::string& nameKey) {
	raise(who);
	picture(who).showShout(engine::interfaceText(nameKey));
	match.zhedang->node().setActive(true);
}

void Directions::shouted(int who) {
	player(who).texiaoState = false;
	picture(who).hideShout();
}

void Directions::knock(int who) {
	TQiuyuanModel& picture = this->picture(who);
	picture.skeletonAnimation->set(0, "ren_beijifei_2_1_1", false);
	addEffect(who, 1).set(0, "texiao_beijifei_2_1_1", false);
}

void Directions::celebrate(const std::string& side) {
	sound("sound_jinqiu");
	match.goalSkeletonAnimation->node().setActive(true);
	match.goalSkeletonAnimation->queue(1, "animation", false);
	load("jusang_1");
	load("qingzhu_1");
	for (int who = 0; who <= lastPlayer; ++who) {
		const bool hasScored = (who < firstOpponent) == (side == "mine");
		const char* const mood = hasScored ? "qingzhu_1_1_1" : "jusang_1_1_1";
		picture(who).skeletonAnimation->set(0, std::string("ren_") + mood, hasScored);
		addEffect(who, 1).set(0, std::string("texiao_") + mood, true);
	}
}

void Directions::celebrated() {
	match.goalSkeletonAnimation->node().setActive(false);
	release("jusang_1");
	release("qingzhu_1");
	for (int who = 0; who <= lastPlayer; ++who) {
		picture(who).clearSkillModels();
		picture(who).skeletonAnimation->set(0, "run", true);
		picture(who).skeletonAnimation->queue(1, "Standing", false);
	}
}

// The ball

void Directions::shoot() {
	match.qiu->sheMenStatus = true;
}

void Directions::land() {
	match.qiu->sheMenStatus = false;
}

void Directions::lift(float x, float y) {
	match.qiu->setPosition(match.qiu->position() + Vec3{x, y});
}

// Animations and sounds

std::vector<Figure*> Directions::figures(const Animated& who) const {
	if (who.name == "panel") return {match.skillAnimation.get()};
	if (who.name == "banner") return {match.goalSkeletonAnimation.get()};
	if (who.name == "ball")
		return {match.qiu->qiuModel->qiuSkillModels.at(std::size_t(who.effect))->skeletonAnimation.get()};
	std::vector<Figure*> figures;
	for (int number = who.players.first; number <= who.players.last; ++number) {
		const TQiuyuanModel& player = picture(number);
		figures.push_back(who.effect < 0 ? player.skeletonAnimation.get()
										 : player.skillModels.at(std::size_t(who.effect))->skeletonAnimation.get());
	}
	return figures;
}

void Directions::set(const Animated& who, int track, const std::string& animation) {
	for (Figure* figure : figures(who)) figure->set(track, animation, false);
}

void Directions::loop(const Animated& who, int track, const std::string& animation) {
	for (Figure* figure : figures(who)) figure->set(track, animation, true);
}

void Directions::queue(const Animated& who, int track, const std::string& animation) {
	for (Figure* figure : figures(who)) figure->queue(track, animation, false);
}

Figure& Directions::addEffect(int who, float zIndex) {
	SkillModel* const effect = SkillModel::generateModel(zIndex);
	picture(who).addSkillModel(effect);
	return *effect->skeletonAnimation;
}

void Directions::effect(const Players& who, float zIndex) {
	for (int number = who.first; number <= who.last; ++number) addEffect(number, zIndex);
}

void Directions::ballEffect(const std::string& way) {
	match.qiu->qiuModel->addQiuSkillModel(QiuSkillModel::generateModel(way == "turning"), 0);
}

void Directions::shift(const Animated& effect, float x) {
	for (Figure* figure : figures(effect)) figure->node().setPosition(figure->node().position() + Vec3{x, 0});
}

void Directions::vanish(const Animated& effect) {
	for (Figure* figure : figures(effect)) figure->node().setActive(false);
}

void Directions::clear(const Players& who) {
	for (int number = who.first; number <= who.last; ++number) picture(number).clearSkillModels();
}

void Directions::clearBall() {
	match.qiu->qiuModel->clearQiuSkillModels();
}

void Directions::load(const std::string& material) {
	SkeletonFactory::loadQiuyuanMaterail(material);
	SkeletonFactory::loadQiuMaterail(material);
}

void Directions::release(const std::string& material) {
	SkeletonFactory::unloadQiuMaterail(material);
}

void Directions::sound(const std::string& name) {
	MusicManager::Instance().playQiuchangEffect(name, false);
}

void Directions::hum(const std::string& name) {
	MusicManager::Instance().playQiuchangEffect(name, true);
}

void Directions::mute(const std::string& name) {
	MusicManager::Instance().stopQiuchangEffect(name);
}

} // namespace zuqiu
