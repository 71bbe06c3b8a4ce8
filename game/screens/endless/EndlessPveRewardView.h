#pragma once

#include "game/app/DialogView.h"

// What the floors of the endless challenge bring.
class EndlessPveRewardView : public DialogView {
public:
	void closeCurrent() { _clickClose(); }

protected:
	void onStart() override;

private:
	BIND(EndlessPveRewardView, scrollView, table)
	HANDLERS(EndlessPveRewardView, closeCurrent)

	Ref<ScrollView> scrollView;
	Ref<Grid> table;
};
