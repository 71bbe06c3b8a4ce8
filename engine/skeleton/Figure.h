#pragma once

#include "engine/core/Handler.h"
#include "engine/widgets/Widget.h"

#include <memory>
#include <string>
#include <vector>

namespace engine {

class SkeletonData; // bones, slots, skins and animations, shared by all figures of a kind
using SkeletonRef = std::shared_ptr<SkeletonData>;

// A skeleton that plays animations on numbered tracks; a higher track covers a lower one. A new figure plays nothing.
// Each entry of a track ends once, and `end` is raised: when it has played through, when a queued one takes over, when
// `set` replaces it (during that very call), or when it is cleared. A looping entry never ends by itself. Reset and
// destruction raise nothing. When nothing plays any more, the figure keeps its last pose. Nodes below it that are named
// like a bone move with that bone.
class Figure : public Widget {
public:
	// Reads "animation/<name>.json" once; a missing file gives a skeleton without bones, whose animations still take
	// their time.
	static SkeletonRef load(const std::string& name);
	// A skill's animations have their pictures on a page named after it. Loads them before they are needed; calling it
	// again changes nothing.
	static void attachPage(SkeletonData& skeleton, const std::string& page);
	static void detachPage(SkeletonData& skeleton, const std::string& page);

	const SkeletonRef& skeleton() const;
	void setSkeleton(SkeletonRef skeleton); // starts over with it
	void setSkeleton(const std::string& name) { setSkeleton(load(name)); }
	// For a skin made at run time, which the skeleton keeps under its name: the region that a slot shows.
	struct Dressing {
		std::string slot;
		std::string region;
	};
	void setSkin(const std::string& name); // running animations go on
	const std::string& skin() const;
	static bool hasSkin(const SkeletonData& skeleton, const std::string& name);
	static void addSkin(SkeletonData& skeleton, const std::string& name, const std::vector<Dressing>& regions);
	static void removeSkins(SkeletonData& skeleton, const std::string& prefix); // figures that wear one keep it

	// An empty name clears the track.
	void set(int track, const std::string& animation, bool loop);
	// Plays after the track's last entry: at once on an empty track, and after a looping one at the end of its current
	// pass.
	void queue(int track, const std::string& animation, bool loop, float delay = 0);
	void clear(int track);
	void clearAll();
	// Looping animations are seen this far on, so that figures next to one another don't keep step. They end as ever.
	void setLead(float seconds);
	void reset(); // like a new figure, in the setup pose and without handlers
	std::string playing(int track = 0) const;
	float duration(const std::string& animation) const; // half a second for an unknown one

	float speed = 1;
	float pace = 1; // of looping animations, only for the eye: legs that fit the way; below 0, backwards
	bool flipped = false;
	bool calm = false;          // one of many that hardly move: without a graphics device they are repainted in turns
	Handlers<Figure&, int> end; // the figure and the track

	// A bone's position, in the node's units.
	Vec2 bone(const std::string& name) const;

	void draw(Canvas& canvas, Color faded) override;
	bool staysInside() const override { return false; }

	Figure();
	~Figure() override;

protected:
	void onAnimate() override;

private:
	void carry();
	bool isDue();

	struct Tracks;
	std::unique_ptr<Tracks> tracks;
};

} // namespace engine
