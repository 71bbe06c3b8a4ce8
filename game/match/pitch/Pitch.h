#pragma once

#include "engine/graphics/Camera.h"
#include "engine/layout/Binding.h"
#include "engine/layout/Layout.h"
#include "game/match/MatchObject.h"

#include <string>

namespace zuqiu {

class Qiumen;

// A pitch with its goals, and the screen that shows it, if there is one. Players and ball are below its node.
class Pitch : public MatchObject {
public:
	static constexpr int GROUP_LEFT = 0; // attacks the goal at x = -512
	static constexpr int GROUP_RIGHT = 1;

	Ref<engine::Camera> worldCamera;
	Ref<engine::Node> screen; // holds the pictures of players, ball and goals; its origin is the middle of the view
	Ref<engine::Node> ball;   // what the camera follows, once it is there
	Ref<Qiumen> leftQiumen, rightQiumen;
	bool cheers = false; // the stands celebrate a goal

	void initQiumen();

	template <class Object>
	Object& addObject(const std::string& name) {
		return engine::Node::create(name, &node()).template add<Object>();
	}
	// Adds a picture with this layout to the screen. Without a screen it is unseen, but skills wait for its animations.
	template <class Model>
	Model& createPicture(const std::string& layout) {
		if (screen) return engine::Layout::create<Model>(layout, screen.get());
		return addObject<Model>(layout);
	}
	bool isSeen() const { return bool(worldCamera); }
	Vec2 toScreen(const Vec3& place) const; // of a place on the pitch; only if the pitch is seen

private:
	BOUND(Pitch)
};

} // namespace zuqiu
