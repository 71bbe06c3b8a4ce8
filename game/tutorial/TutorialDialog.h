#pragma once

#include "game/app/Toolkit.h"

#include <string>

// What a guide says, in a speech bubble as large as its text.
class TutorialDialog : public Component {
public:
	// `showNext` invites the player to tap anywhere. A narrow bubble has more lines.
	void show(const std::string& tip, bool showNext, bool narrow = false);

private:
	BIND(TutorialDialog, bubble, tipLabel, nextObject)

	Ref<Widget> bubble;
	Ref<Label> tipLabel;
	Ref<Node> nextObject;
};
