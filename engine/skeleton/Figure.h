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
// Each entry of a track ends once, with a notice: played through; taken over by a queued one; replaced by `set` (inside
// that very call); cleared. A looping entry alone never ends. Reset and destruction give no notice. When nothing plays
// any more, the figure stays as it was last. Nodes below it that are named like a bone move with that bone.
class Figure : public Widget {
public:
	// Reads "animation/<name>.json" once; a missing file gives a skeleton without bones, whose animations still last.
	static SkeletonRef load(const std::string& name);
	// The pictures of a skill's animations lie on a page of its name. Asks for them before they are needed; again changes
	// nothing.
	static void attachPage(SkeletonData& skeleton, const std::string& page);
	static void detachPage(SkeletonData& skeleton, const std::string& page);

	const SkeletonRef& skeleton() const;
	void setSkeleton(SkeletonRef skeleton); // begins anew with it
	void setSkeleton(const std::string& name) { setSkeleton(load(name)); }
	// A skin made at run time: region names by slot; kept in the skeleton under its name.
	struct Dressing {
		std::string slot;
		std::string region;
	};
	void setSkin(const std::string& name); // an animation that plays goes on
	const std::string& skin() const;
	static bool hasSkin(const SkeletonData& skeleton, const std::string& name);
	static void addSkin(SkeletonData& skeleton, const std::string& name, const std::vector<Dressing>& regions);
	static void removeSkins(SkeletonData& skeleton, const std::string& prefix); // who wears one keeps it

	// An empty name plays nothing: the track is empty afterwards.
	void set(int track, const std::string& animation, bool loop);
	// Follows the track's last entry: at once on an empty track, behind a looping one at the end of its present pass.
	void queue(int track, const std::string& animation, bool loop, float delay = 0);
	void clear(int track);
	void clearAll();
	void reset(); // as a new figure, in the setup pose and without listeners
	std::string playing(int track = 0) const;
	float duration(const std::string& animation) const; // half a second for an unknown one

	float speed = 1;
	bool flipped = false;
	bool calm = false; // one of many that hardly move: without a graphics device they are painted anew in turn
	Handlers<Figure&, int> end; // the figure and the track

	// Where a bone stands, in the node's units.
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
