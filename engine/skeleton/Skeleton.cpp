#include "engine/skeleton/Skeleton.h"

#include "engine/core/Log.h"
#include "engine/core/Resources.h"
#include "engine/graphics/Sprites.h"
#include "engine/json/Json.h"
#include "engine/layout/Binding.h"
#include "engine/storage/Sheet.h"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

// One line of assets/animation/aliases.csv: animations that reuse another one, played faster, tinted or scaled.
struct Alias {
	std::string skeleton;
	std::string animation; // may hold "*"
	std::string base;
	float speed = 1;
	Color tint;
	float scale = 1;

	bool fits(const std::string& ofSkeleton, const std::string& name) const {
		return matches(skeleton, ofSkeleton) && matches(animation, name);
	}
	// "*" stands for any letters.
	static bool matches(std::string_view pattern, std::string_view text) {
		if (pattern.empty()) return text.empty();
		if (pattern[0] == '*')
			return matches(pattern.substr(1), text) || (!text.empty() && matches(pattern, text.substr(1)));
		return !text.empty() && text[0] == pattern[0] && matches(pattern.substr(1), text.substr(1));
	}
};

const std::vector<Alias>& aliases() {
	static const std::vector<Alias> all = [] {
		std::vector<Alias> read;
		Sheet::each("animation/aliases.csv", [&](const Sheet::Line& line) {
			Alias alias{line["skeleton"], line["animation"], line["base"], float(line.number("speed", 1)), {},
				float(line.number("scale", 1))};
			if (const std::string& tint = line["tint"]; !tint.empty() && !parseValue(tint, alias.tint))
				line.fail("\"" + tint + "\" is no colour");
			read.push_back(std::move(alias));
		});
		return read;
	}();
	return all;
}

float numberOf(const JsonValue& json, const std::string& place) {
	if (json.isText() || json.isList() || json.isObject() || json.isNull())
		throw SkeletonError(place + ": a number is missing");
	return float(json.number());
}

Vec2 pointOf(const JsonValue& json, const std::string& place) {
	if (!json.isList()) { // one number for both
		const float both = numberOf(json, place);
		return {both, both};
	}
	if (json.items().size() != 2) throw SkeletonError(place + ": it takes two numbers");
	return {numberOf(json[std::size_t(0)], place), numberOf(json[1], place)};
}

Color colorOf(const JsonValue& json, const std::string& place) {
	Color color;
	if (!json.isText())
		color.a = numberOf(json, place); // white with that opacity
	else if (!parseValue(json.text(), color))
		throw SkeletonError(place + ": \"" + json.text() + "\" is no colour such as \"#FFC93C\"");
	return color;
}

Pose poseOf(const JsonValue& json, const std::string& place) {
	Pose pose;
	if (json.has("at")) pose.at = pointOf(json["at"], place + ".at");
	if (json.has("turn")) pose.turn = numberOf(json["turn"], place + ".turn");
	if (json.has("scale")) pose.scale = pointOf(json["scale"], place + ".scale");
	return pose;
}

Channel::Ease easeOf(const std::string& name, const std::string& place) {
	static const std::map<std::string, Channel::Ease> names{{"smooth", Channel::Ease::Smooth},
		{"line", Channel::Ease::Line}, {"in", Channel::Ease::In}, {"out", Channel::Ease::Out},
		{"jump", Channel::Ease::Jump}};
	const auto ease = names.find(name);
	if (ease == names.end()) throw SkeletonError(place + ": there is no easing \"" + name + "\"");
	return ease->second;
}

void checkKeys(const JsonValue& json, std::initializer_list<std::string_view> known, const std::string& place) {
	for (const auto& [key, value] : json.members())
		if (std::ranges::find(known, key) == known.end())
			throw SkeletonError(place + ": there is no \"" + key + "\" here");
}

} // namespace

Channel::Key Channel::at(float time) const {
	std::size_t next = 0;
	while (next < keys.size() && keys[next].time <= time) ++next;
	if (next == 0) return keys.front();
	const Key& from = keys[next - 1];
	if (next == keys.size() || kind == Kind::Show || from.ease == Ease::Jump) return from;
	const Key& to = keys[next];
	float part = (time - from.time) / (to.time - from.time);
	switch (from.ease) {
	case Ease::Smooth:
		part = part * part * (3 - 2 * part);
		break;
	case Ease::In:
		part = part * part;
		break;
	case Ease::Out:
		part = part * (2 - part);
		break;
	case Ease::Line:
	case Ease::Jump:
		break;
	}
	Key key = from;
	const auto between = [part](float a, float b) { return a + (b - a) * part; };
	key.value = {between(from.value.r, to.value.r), between(from.value.g, to.value.g),
		between(from.value.b, to.value.b), between(from.value.a, to.value.a)};
	return key;
}

std::shared_ptr<SkeletonData> SkeletonData::read(const std::string& name) {
	auto data = std::make_shared<SkeletonData>(name);
	try {
		data->add(JsonValue::parse(Resources::read("animation/" + name + ".json")));
	} catch (const std::exception& error) {
		throw SkeletonError("animation/" + name + ".json: " + error.what());
	}
	return data;
}

void SkeletonData::add(const JsonValue& json) {
	checkKeys(
		json, {"about", "include", "size", "pivot", "blend", "bones", "slots", "skins", "animations"}, "the file");
	for (const JsonValue& part : json["include"].items())
		add(JsonValue::parse(Resources::read("animation/" + part.text() + ".json")));
	if (json.has("size")) size = pointOf(json["size"], "size");
	if (json.has("pivot")) pivot = pointOf(json["pivot"], "pivot");
	if (json.has("blend")) blend = numberOf(json["blend"], "blend");

	for (const auto& [boneName, bone] : json["bones"].members()) {
		checkKeys(bone, {"on", "at", "turn", "scale"}, boneName);
		const int parent = bone.has("on") ? findBone(bone["on"].text()) : -1;
		if (bone.has("on") && parent < 0)
			throw SkeletonError(boneName + ": the bone \"" + bone["on"].text() + "\" must stand before it");
		const int known = findBone(boneName); // from an included file: this replaces it
		Bone& made = known < 0 ? bones.emplace_back() : bones[std::size_t(known)];
		made = {boneName, parent, poseOf(bone, boneName)};
	}
	for (const auto& [slotName, slot] : json["slots"].members()) {
		checkKeys(slot, {"on", "at", "turn", "scale", "show", "color"}, slotName);
		const int bone = findBone(slot["on"].text());
		if (bone < 0) throw SkeletonError(slotName + ": there is no bone \"" + slot["on"].text() + "\"");
		slots.push_back({slotName, bone, poseOf(slot, slotName),
			slot.has("color") ? colorOf(slot["color"], slotName + ".color") : Color(),
			slot.has("show") ? picture(slot["show"].text()) : skinPicture});
	}
	for (const auto& [skinName, parts] : json["skins"].members()) {
		auto skin = std::make_shared<Skin>(slots.size(), skinPicture);
		for (const auto& [slotName, sprite] : parts.members()) {
			const int slot = findSlot(slotName);
			if (slot < 0) throw SkeletonError(skinName + ": there is no slot \"" + slotName + "\"");
			(*skin)[std::size_t(slot)] = picture(sprite.text());
		}
		skins[skinName] = std::move(skin);
	}
	for (const auto& [animationName, animation] : json["animations"].members()) addAnimation(animationName, animation);
}

void SkeletonData::addAnimation(const std::string& animationName, const JsonValue& json) {
	Animation animation;
	if (json.has("like")) {
		const auto model = animations.find(json["like"].text());
		if (model == animations.end())
			throw SkeletonError(animationName + ": the animation \"" + json["like"].text() + "\" must stand before it");
		animation = model->second;
	}
	if (json.has("cycle") || json.has("length") || !json.has("like")) {
		animation.comesBack = json.has("cycle");
		animation.length = numberOf(json[animation.comesBack ? "cycle" : "length"], animationName + ", its length");
	}
	if (!(animation.length > 0)) throw SkeletonError(animationName + ": its length must be above 0");

	for (const auto& [target, values] : json.members()) {
		if (target == "length" || target == "cycle" || target == "like") continue;
		for (const auto& [property, keys] : values.members()) {
			Channel channel = readChannel(target, property, keys, animationName + "." + target + "." + property);
			if (animation.comesBack && channel.keys.back().time < animation.length) {
				Channel::Key last = channel.keys.front();
				last.time = animation.length;
				channel.keys.push_back(last);
			}
			std::erase_if(animation.channels,
				[&](const Channel& of) { return of.kind == channel.kind && of.target == channel.target; });
			animation.channels.push_back(std::move(channel));
		}
	}
	animations[animationName] = std::move(animation);
}

Channel SkeletonData::readChannel(
	const std::string& target, const std::string& property, const JsonValue& keys, const std::string& place) {
	static const std::map<std::string, Channel::Kind> kinds{{"move", Channel::Kind::Move},
		{"turn", Channel::Kind::Turn}, {"scale", Channel::Kind::Scale}, {"color", Channel::Kind::Color},
		{"show", Channel::Kind::Show}};
	const auto kind = kinds.find(property);
	if (kind == kinds.end()) throw SkeletonError(place + ": there is no such property");
	const bool ofSlot = kind->second >= Channel::Kind::Color;
	Channel channel{kind->second, ofSlot ? findSlot(target) : findBone(target), {}};
	if (channel.target < 0) throw SkeletonError(place + ": there is no such " + (ofSlot ? "slot" : "bone"));
	if (keys.items().empty()) throw SkeletonError(place + ": it has no keys");
	for (const JsonValue& written : keys.items()) {
		const Channel::Key key = readKey(channel.kind, written, place);
		if (!channel.keys.empty() && key.time <= channel.keys.back().time)
			throw SkeletonError(place + ": its keys must stand in the order of their times");
		channel.keys.push_back(key);
	}
	return channel;
}

// [time, value…, easing]
Channel::Key SkeletonData::readKey(Channel::Kind kind, const JsonValue& written, const std::string& place) {
	const std::vector<JsonValue>& parts = written.items();
	if (parts.size() < 2) throw SkeletonError(place + ": a key is [time, value]");
	const auto number = [&](std::size_t part) { return numberOf(parts[part], place); };
	Channel::Key key;
	key.time = number(0);
	std::size_t values = 1;
	switch (kind) {
	case Channel::Kind::Move:
		if (parts.size() < 3) throw SkeletonError(place + ": a key is [time, x, y]");
		values = 2;
		key.value = {number(1), number(2), 0, 0};
		break;
	case Channel::Kind::Turn:
		key.value = {number(1), 0, 0, 0};
		break;
	case Channel::Kind::Scale:
		if (parts.size() > 2 && !parts[2].isText()) values = 2;
		key.value = {number(1), number(values), 0, 0};
		break;
	case Channel::Kind::Color:
		key.value = colorOf(parts[1], place);
		break;
	case Channel::Kind::Show:
		key.picture = picture(parts[1].text());
		break;
	}
	if (parts.size() > values + 1) key.ease = easeOf(parts[values + 1].text(), place);
	return key;
}

int SkeletonData::findBone(std::string_view boneName) const {
	const auto bone = std::ranges::find(bones, boneName, &Bone::name);
	return bone == bones.end() ? -1 : int(bone - bones.begin());
}

int SkeletonData::findSlot(std::string_view slotName) const {
	const auto slot = std::ranges::find(slots, slotName, &Slot::name);
	return slot == slots.end() ? -1 : int(slot - slots.begin());
}

const Clip* SkeletonData::findClip(const std::string& clipName) {
	if (const auto known = clips.find(clipName); known != clips.end()) return &known->second;
	const auto remember = [&](const std::string& base, Clip clip) -> const Clip* {
		const auto animation = animations.find(base);
		if (animation == animations.end()) return nullptr;
		clip.animation = &animation->second;
		return &(clips[clipName] = clip);
	};
	if (const Clip* own = remember(clipName, {})) return own;
	for (const Alias& alias : aliases())
		if (alias.fits(name, clipName))
			if (const Clip* other = remember(alias.base, {nullptr, alias.speed, alias.tint, alias.scale})) return other;
	return nullptr;
}

const Clip& SkeletonData::clip(const std::string& clipName) {
	if (const Clip* found = findClip(clipName)) return *found;
	if (!name.empty())
		logOnce("The skeleton " + name + " has no animation \"" + clipName + "\"; half a second passes in its place.");
	static const Clip unknown;
	return unknown;
}

bool SkeletonData::hasClip(const std::string& clipName) {
	return findClip(clipName);
}

std::vector<std::string> SkeletonData::animationNames() const {
	std::vector<std::string> names;
	for (const auto& [each, animation] : animations) names.push_back(each);
	return names;
}

Picture SkeletonData::picture(const std::string& sprite) {
	if (sprite.empty()) return noPicture;
	const auto [known, added] = pictures.emplace(sprite, Picture(regions.size()));
	if (added) regions.push_back({sprite, nullptr, {}});
	return known->second;
}

std::vector<std::string> SkeletonData::sprites() const {
	std::vector<std::string> names;
	for (const Region& region : regions) names.push_back(region.sprite);
	return names;
}

const SkeletonData::Region& SkeletonData::region(Picture picture) {
	Region& region = regions[std::size_t(picture)];
	if (!region.texture) {
		region.texture = Sprites::get(region.sprite);
		region.size = Sprites::size(region.sprite);
	}
	return region;
}

} // namespace engine
