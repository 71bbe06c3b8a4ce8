#pragma once

#include "game/app/Toolkit.h"

// Three buttons that try out the messages to the phone's native side. `layout Prefabs/example` shows them.
class Example : public Component {
protected:
	void onStart() override;

private:
	BIND(Example, Login, Pay, PlayAD)

	Ref<Button> Login;
	Ref<Button> Pay;
	Ref<Button> PlayAD;
};
