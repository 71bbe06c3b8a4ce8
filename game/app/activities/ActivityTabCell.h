#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>
#include <string>

// A tab of the activity hub.
class ActivityTabCell : public Component {
public:
	std::int64_t activityId = 0;
	std::string viewName; // the page that it opens
	Handlers<std::int64_t, const std::string&> clickHandler;

	void show(const std::string& image, const std::string& name);
	const std::string& caption() const { return nameLabel->text(); }
	void setSelected(bool selected) { selectedObject->setActive(selected); }
	void initView(); // updates its red dot from the player's data
	void clickTab() { clickHandler(activityId, viewName); }

protected:
	void onStart() override { initView(); }

private:
	BOUND(ActivityTabCell)

	Ref<Sprite> imageSprite;
	Ref<Label> nameLabel;
	Ref<Node> selectedObject; // marks the tab whose page is open
	Ref<Node> redPoint;
};
