#pragma once

#include "engine/core/Vector.h"
#include "engine/graphics/Canvas.h"

#include <cstdint>
#include <map>
#include <memory>
#include <set>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

// The contents of a skeleton file, as figures play them. docs/skeletons.md describes the file.

namespace engine {

class JsonValue;

// A mistake in a skeleton file.
struct SkeletonError : std::runtime_error {
	using std::runtime_error::runtime_error;
};

// A place relative to a bone's parent or to a slot's bone.
struct Pose {
	Vec2 at;
	float turn = 0; // degrees
	Vec2 scale{1, 1};
};

struct Bone {
	std::string name;
	int parent = -1; // always comes before it
	Pose setup;
};

using Picture = int; // an index of SkeletonData::regions
constexpr Picture noPicture = -1;
constexpr Picture skinPicture = -2; // what the figure's skin has there

// A place in the drawing order that shows one picture at a time.
struct Slot {
	std::string name;
	int bone = 0;
	Pose place;
	Color color;
	Picture picture = skinPicture;
};

// Which picture each slot shows; skinPicture if the skin has none.
using Skin = std::vector<Picture>;

// How one value changes over an animation.
struct Channel {
	enum class Kind : std::uint8_t { Move, Turn, Scale, Color, Show };
	enum class Ease : std::uint8_t { Smooth, Line, In, Out, Jump }; // on the way to the next key
	struct Key {
		float time = 0;
		Ease ease = Ease::Smooth;
		engine::Color value; // x y, an angle, a colour
		Picture picture = noPicture;
	};
	Kind kind;
	int target; // a bone or a slot
	std::vector<Key> keys;

	Key at(float time) const;
};

struct Animation {
	float length = 0.5f;
	bool comesBack = false; // it ends as it began
	std::vector<Channel> channels;
};

// An animation as it is played under one of its names.
struct Clip {
	const Animation* animation = nullptr; // null for an unknown name, which only takes time
	float speed = 1;
	Color tint;      // of the slots whose pictures it changes
	float scale = 1; // likewise
	float length() const { return animation ? animation->length / speed : 0.5f; }
};

class SkeletonData {
public:
	explicit SkeletonData(std::string name) : name(std::move(name)) {}

	// Reads "animation/<name>.json", with what it includes. Throws a SkeletonError.
	static std::shared_ptr<SkeletonData> read(const std::string& name);
	void add(const JsonValue& json);

	const std::string name;
	Vec2 size;
	Vec2 pivot{0.5f, 0.5f}; // the point of its area that lies on the origin
	float blend = 0;        // seconds that one animation takes to blend into the next
	std::vector<Bone> bones;
	std::vector<Slot> slots;
	std::map<std::string, std::shared_ptr<const Skin>, std::less<>> skins;

	int findBone(std::string_view name) const; // -1 if there is none
	int findSlot(std::string_view name) const;
	const Clip& clip(const std::string& name); // an unknown one is logged once
	bool hasClip(const std::string& name);
	std::vector<std::string> animationNames() const; // those in the file itself

	Picture picture(const std::string& sprite); // "" is noPicture
	std::vector<std::string> sprites() const;   // all that it can show
	struct Region {
		std::string sprite;
		TextureRef texture; // loaded when it is first drawn
		Vec2 size;
	};
	const Region& region(Picture picture);

	std::set<std::string> pages; // whose pictures have been loaded ahead

private:
	void addAnimation(const std::string& name, const JsonValue& json);
	// `place` is where it is in the file, for messages.
	Channel readChannel(
		const std::string& target, const std::string& property, const JsonValue& keys, const std::string& place);
	Channel::Key readKey(Channel::Kind kind, const JsonValue& written, const std::string& place);
	const Clip* findClip(const std::string& name);

	std::map<std::string, Animation> animations;
	std::map<std::string, Clip> clips; // by every name that was asked for
	std::vector<Region> regions;
	std::map<std::string, Picture> pictures;
};

} // namespace engine
