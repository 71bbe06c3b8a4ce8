#include "engine/skeleton/Figure.h"

#include "engine/core/Log.h"
#include "engine/core/Stage.h"
#include "engine/graphics/Screen.h"
#include "engine/skeleton/Skeleton.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace engine {

namespace {

constexpr float tolerance = 1e-4f; // sums of frame times miss round numbers by a little

// A transform in the plane: what a bone does to the points on it.
struct Flat {
	Vec2 x{1, 0};
	Vec2 y{0, 1};
	Vec2 origin;

	static Flat of(const Pose& place) {
		const float angle = place.turn * std::numbers::pi_v<float> / 180;
		const float sine = std::sin(angle);
		const float cosine = std::cos(angle);
		return {
			{cosine * place.scale.x, sine * place.scale.x}, {-sine * place.scale.y, cosine * place.scale.y}, place.at};
	}
	Vec2 operator*(Vec2 p) const { return x * p.x + y * p.y + origin; }
	Flat operator*(const Flat& inner) const {
		return {x * inner.x.x + y * inner.x.y, x * inner.y.x + y * inner.y.y, *this * inner.origin};
	}
};

// The moment of a loop that lasts `length`, for any time before or after its start.
float within(float length, float time) {
	return time - std::floor(time / length) * length;
}

struct SlotState {
	Color color;
	Picture picture = skinPicture;
	float scale = 1; // around the figure's own place
};

} // namespace

struct Figure::Tracks {
	struct Entry {
		std::string name;
		Clip clip;
		bool loop = false;
		float time = 0;   // since it began, over all passes; below 0 it still waits
		float follow = 0; // takes over when the one before has played this long
		float seen = 0;   // a loop's time for the eye
	};
	using Track = std::vector<Entry>; // the first one plays, the others are queued

	SkeletonRef data = std::make_shared<SkeletonData>("");
	float lead = 0;
	std::vector<Track> all;
	unsigned turn = nextTurn++;
	static inline unsigned nextTurn = 0;
	unsigned generation = 0; // counts resets, so that a running frame notices

	std::string skinName;
	std::shared_ptr<const Skin> skin;

	// The pose: kept from frame to frame, so that nothing is allocated.
	bool stale = true;
	std::vector<Pose> bones;
	std::vector<Pose> before; // when the current animation began
	float blended = 1;        // how much of the way from there is done, 0 to 1
	std::vector<SlotState> slots;
	std::vector<Flat> places; // of the bones, relative to the figure

	void setUp() {
		bones.clear();
		for (const Bone& bone : data->bones) bones.push_back(bone.setup);
		places.resize(bones.size());
		slots.resize(data->slots.size());
		before = bones;
		blended = 1;
		stale = true;
	}

	bool plays() const {
		return std::ranges::any_of(all, [](const Track& track) { return !track.empty(); });
	}

	Track& track(int number) {
		if (number < 0) throw std::invalid_argument("A figure has no track " + std::to_string(number) + ".");
		if (all.size() <= std::size_t(number)) all.resize(std::size_t(number) + 1);
		return all[std::size_t(number)];
	}

	// Blends from the present pose into the animation that begins now.
	void beginBlend() {
		if (data->blend > 0) {
			pose();
			before = bones;
			blended = 0;
		}
		stale = true;
	}

	// The pose that it leaves behind stays, or blends into what the other tracks play.
	void leave(Track& track) {
		pose();
		track.clear();
		if (plays()) beginBlend();
	}

	void apply(const Entry& entry) {
		if (!entry.clip.animation || entry.time < 0) return;
		const Animation& animation = *entry.clip.animation;
		const float time = entry.loop ? within(animation.length, (lead + entry.seen) * entry.clip.speed)
									  : std::min(entry.time * entry.clip.speed, animation.length);
		for (const Channel& channel : animation.channels) {
			const Channel::Key now = channel.at(time);
			const auto target = std::size_t(channel.target);
			switch (channel.kind) {
			case Channel::Kind::Move:
				bones[target].at = data->bones[target].setup.at + Vec2{now.value.r, now.value.g};
				break;
			case Channel::Kind::Turn:
				bones[target].turn = data->bones[target].setup.turn + now.value.r;
				break;
			case Channel::Kind::Scale: {
				const Vec2 setup = data->bones[target].setup.scale;
				bones[target].scale = {setup.x * now.value.r, setup.y * now.value.g};
				break;
			}
			case Channel::Kind::Color:
				slots[target].color = now.value;
				break;
			case Channel::Kind::Show:
				slots[target].picture = now.picture;
				slots[target].scale = entry.clip.scale;
				break;
			}
		}
		if (entry.clip.tint == Color()) return;
		for (const Channel& channel : animation.channels)
			if (channel.kind == Channel::Kind::Show) {
				Color& color = slots[std::size_t(channel.target)].color;
				color = color * entry.clip.tint;
			}
	}

	void pose() {
		if (!stale) return;
		stale = false;
		for (std::size_t i = 0; i < bones.size(); ++i) bones[i] = data->bones[i].setup;
		for (std::size_t i = 0; i < slots.size(); ++i) slots[i] = {data->slots[i].color, data->slots[i].picture, 1};
		for (const Track& track : all)
			if (!track.empty()) apply(track.front());
		if (blended < 1)
			for (std::size_t i = 0; i < bones.size(); ++i) {
				const Pose& from = before[i];
				Pose& to = bones[i];
				to.at = from.at + (to.at - from.at) * blended;
				to.scale = from.scale + (to.scale - from.scale) * blended;
				to.turn = from.turn + std::remainder(to.turn - from.turn, 360.f) * blended;
			}
		for (std::size_t i = 0; i < bones.size(); ++i) {
			const int parent = data->bones[i].parent;
			places[i] = Flat::of(bones[i]);
			if (parent >= 0) places[i] = places[std::size_t(parent)] * places[i];
		}
	}

	Picture shown(std::size_t slot) const {
		if (slots[slot].picture != skinPicture) return slots[slot].picture;
		if (skin && slot < skin->size() && (*skin)[slot] != skinPicture) return (*skin)[slot];
		return noPicture;
	}
};

Figure::Figure() : tracks(std::make_unique<Tracks>()) {}
Figure::~Figure() = default;

SkeletonRef Figure::load(const std::string& name) {
	static auto& loaded = *new std::map<std::string, SkeletonRef>; // never destroyed, for it holds pictures
	SkeletonRef& skeleton = loaded[name];
	if (skeleton) return skeleton;
	try {
		skeleton = SkeletonData::read(name);
	} catch (const std::exception& error) {
		logError(error.what());
		skeleton = std::make_shared<SkeletonData>(name);
	}
	return skeleton;
}

void Figure::attachPage(SkeletonData& skeleton, const std::string& page) {
	if (!skeleton.pages.insert(page).second) return;
	for (const char* kind : {"ren_", "texiao_"})
		for (const char* part : {"_1_1", "_1_2", "_2_1", "_2_2", "_3_1"})
			if (const std::string name = kind + page + part; skeleton.hasClip(name))
				for (const Channel& channel : skeleton.clip(name).animation->channels)
					for (const Channel::Key& key : channel.keys)
						if (channel.kind == Channel::Kind::Show && key.picture >= 0) skeleton.region(key.picture);
}

void Figure::detachPage(SkeletonData& skeleton, const std::string& page) {
	skeleton.pages.erase(page);
}

const SkeletonRef& Figure::skeleton() const {
	return tracks->data;
}

void Figure::setSkeleton(SkeletonRef skeleton) {
	const bool isFirst = tracks->data->name.empty();
	tracks->data = std::move(skeleton);
	++tracks->generation;
	tracks->setUp();
	if (size() == Vec2()) {
		setSize(tracks->data->size);
		pivot = tracks->data->pivot;
	}
	if (!isFirst) {
		tracks->all.clear();
		tracks->skinName.clear();
	}
	// A layout may set the skin and the animation before it names the skeleton.
	setSkin(std::string(tracks->skinName));
	for (Tracks::Track& track : tracks->all)
		for (Tracks::Entry& entry : track) entry.clip = tracks->data->clip(entry.name);
}

void Figure::setSkin(const std::string& name) {
	const auto skin = tracks->data->skins.find(name);
	const bool known = skin != tracks->data->skins.end();
	if (!known && !name.empty() && name != "default" && !tracks->data->name.empty())
		logOnce("The skeleton " + tracks->data->name + " has no skin \"" + name + "\".");
	tracks->skin = known ? skin->second : nullptr;
	tracks->skinName = name;
}

const std::string& Figure::skin() const {
	return tracks->skinName;
}

bool Figure::hasSkin(const SkeletonData& skeleton, const std::string& name) {
	return skeleton.skins.contains(name);
}

void Figure::addSkin(SkeletonData& skeleton, const std::string& name, const std::vector<Dressing>& regions) {
	auto skin = std::make_shared<Skin>(skeleton.slots.size(), skinPicture);
	for (const auto& [slot, region] : regions)
		if (const int index = skeleton.findSlot(slot); index >= 0)
			(*skin)[std::size_t(index)] = skeleton.picture(region);
	skeleton.skins[name] = std::move(skin);
}

void Figure::removeSkins(SkeletonData& skeleton, const std::string& prefix) {
	std::erase_if(skeleton.skins, [&](const auto& skin) { return skin.first.starts_with(prefix); });
}

void Figure::set(int number, const std::string& animation, bool loop) {
	if (animation.empty()) return clear(number);
	const Clip& clip = tracks->data->clip(animation);
	auto& track = tracks->track(number);
	const bool replaces = !track.empty();
	const bool goesOn = replaces && loop && track.front().loop && track.front().name == animation;
	const float seen = goesOn ? track.front().seen : 0;
	if (!goesOn) tracks->beginBlend();
	track.clear();
	track.push_back({.name = animation, .clip = clip, .loop = loop, .seen = seen});
	carry();
	if (replaces) end(*this, number);
}

void Figure::queue(int number, const std::string& animation, bool loop, float delay) {
	if (animation.empty()) return;
	const Clip& clip = tracks->data->clip(animation);
	if (tracks->track(number).empty()) {
		tracks->beginBlend();
		tracks->track(number).push_back(
			{.name = animation, .clip = clip, .loop = loop, .time = -delay, .seen = -delay});
		return;
	}
	auto& track = tracks->track(number);
	const auto& last = track.back();
	const float length = last.clip.length();
	const float passes = last.loop ? std::floor((std::max(last.time, 0.f) + tolerance) / length) : 0;
	track.push_back({animation, clip, loop, 0, (passes + 1) * length + delay});
}

void Figure::clear(int number) {
	if (number < 0 || std::size_t(number) >= tracks->all.size() || tracks->track(number).empty()) return;
	tracks->leave(tracks->track(number));
	end(*this, number);
}

void Figure::setLead(float seconds) {
	tracks->lead = seconds;
	tracks->stale |= tracks->plays();
}

void Figure::clearAll() {
	for (std::size_t i = 0; i < tracks->all.size(); ++i) clear(int(i));
}

void Figure::reset() {
	tracks->all.clear();
	++tracks->generation;
	tracks->setUp();
	end.clear();
}

std::string Figure::playing(int number) const {
	if (number < 0 || std::size_t(number) >= tracks->all.size() || tracks->track(number).empty()) return {};
	return tracks->track(number).front().name;
}

float Figure::duration(const std::string& animation) const {
	return tracks->data->clip(animation).length();
}

bool Figure::isDue() {
	constexpr unsigned groups = 3;
	return ++tracks->turn % groups == 0 || !calm || !Screen::exists() || !Screen::current().isPainted();
}

void Figure::onAnimate() {
	if (!tracks->plays()) return;
	const float step = Stage::frameTime * speed;
	const unsigned generation = tracks->generation;
	tracks->stale |= isDue();
	if (tracks->blended < 1) tracks->blended = std::min(1.f, tracks->blended + Stage::frameTime / tracks->data->blend);
	// A handler of `end` may do anything to the figure, so each turn looks afresh.
	for (std::size_t i = 0; i < tracks->all.size() && tracks->generation == generation && !isDestroyed(); ++i) {
		auto& track = tracks->all[i];
		if (track.empty()) continue;
		track.front().time += step;
		track.front().seen += step * pace;
		const auto& playing = track.front();
		if (track.size() > 1) {
			const float over = playing.time - track[1].follow;
			if (over < -tolerance) continue;
			tracks->beginBlend();
			track.erase(track.begin());
			track.front().time = std::max(over, 0.f);
			track.front().seen = track.front().time;
		} else if (playing.loop) {
			// After some days the sum would be too coarse to add another frame.
			const float length = playing.clip.length();
			if (playing.time >= length) track.front().time = std::fmod(playing.time, length);
			track.front().seen = within(length, playing.seen);
			continue;
		} else {
			if (playing.time + tolerance < playing.clip.length()) continue;
			tracks->leave(track);
		}
		end(*this, int(i));
	}
	carry();
}

void Figure::carry() {
	for (std::size_t i = 0; i < node().childCount(); ++i) {
		Node& child = *node().child(i);
		const int bone = tracks->data->findBone(child.name());
		if (bone < 0) continue;
		tracks->pose();
		const Flat& place = tracks->places[std::size_t(bone)];
		child.setPosition(place.origin);
		child.setRotation({0, 0, std::atan2(place.x.y, place.x.x) * 180 / std::numbers::pi_v<float>});
		child.setScale({place.x.length(), place.y.length(), 1});
	}
}

Vec2 Figure::bone(const std::string& name) const {
	const int index = tracks->data->findBone(name);
	if (index < 0) return {};
	tracks->pose();
	const Vec2 place = tracks->places[std::size_t(index)].origin;
	return flipped ? Vec2{-place.x, place.y} : place;
}

void Figure::draw(Canvas& canvas, Color faded) {
	tracks->pose();
	const Transform& world = node().world();
	for (std::size_t i = 0; i < tracks->slots.size(); ++i) {
		const Picture picture = tracks->shown(i);
		const SlotState& state = tracks->slots[i];
		if (picture < 0 || state.color.a <= 0) continue;
		const auto& region = tracks->data->region(picture);
		const Slot& slot = tracks->data->slots[i];
		const Flat place = tracks->places[std::size_t(slot.bone)] * Flat::of(slot.place);
		const Vec2 half = region.size / 2;
		Vec2 corners[4] = {{-half.x, -half.y}, {half.x, -half.y}, {half.x, half.y}, {-half.x, half.y}};
		for (Vec2& corner : corners) {
			corner = place * corner * state.scale;
			if (flipped) corner.x = -corner.x;
			corner = world * corner;
		}
		canvas.quad(region.texture.get(), corners, state.color * faded);
	}
}

} // namespace engine
