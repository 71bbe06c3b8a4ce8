#pragma once

#include "game/app/Toolkit.h"
#include "game/opening/PiantouView.h"
#include "game/opening/match/TQiuchang.h"

// Holds the great match of the opening story.
class DianfengzhizhanView : public Component {
public:
	Ref<zuqiu::TQiuchang> qiuchang;
	Ref<PiantouView> piantouView;

protected:
	void onStart() override { qiuchang->piantouView = piantouView; }

private:
	BIND(DianfengzhizhanView, qiuchang)
};
