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
// that very call); cleared. A looping entry alone never ends. Reset and destruction give no notice.
class Figure : public Widget {
public:
	// Reads "animation/<name>.json" once; a missing file gives a skeleton without bones, whose animations still last.
	static SkeletonRef load(const std::string& name);

	const SkeletonRef& skeleton() const;
	void setSkeleton(SkeletonRef skeleton);
	void setSkeleton(const std::string& name) { setSkeleton(load(name)); }
	// A skin made at run time: region names by slot; kept in the skeleton under its name.
	struct Dressing {
		std::string slot;
		std::string region;
	};
	void setSkin(const std::string& name);
	static bool hasSkin(const SkeletonData& skeleton, const std::string& name);
	static void addSkin(SkeletonData& skeleton, const std::string& name, const std::vector<Dressing>& regions);
	static void removeSkins(SkeletonData& skeleton, const std::string& prefix);
	void setRegion(const std::string& slot, const std::string& region); // of this figure alone

	void set(int track, const std::string& animation, bool loop);
	void queue(int track, const std::string& animation, bool loop, float delay = 0);
	void clear(int track);
	void clearAll();
	void reset(); // as a new figure, in the setup pose
	std::string playing(int track = 0) const;
	bool hasAnimation(const std::string& name) const;
	float duration(const std::string& animation) const; // half a second for an unknown one

	float speed = 1;
	bool flipped = false;
	Handlers<Figure&, int> end; // the figure and the track

	// Where a bone stands, in the node's units.
	Vec2 bone(const std::string& name) const;

	void draw(Canvas& canvas, Color faded) override;

	Figure();
	~Figure() override;

protected:
	void onAnimate() override;

private:
	struct Tracks;
	std::unique_ptr<Tracks> tracks;
};

} // namespace engine
