#pragma once

#include "game/data/bond/UserYuanfenStone.h"
#include "game/screens/bonds/YuanfenStonesView.h"

// Places bond stones into the team's four slots. Every move is stored at once; the server learns of it on the way out.
class YuanfenDecorateView : public YuanfenStonesView {
public:
	void refreshAfterReload() override;
	void answerBackKey() override;

protected:
	void onStart() override;
	bool excludes(const YuanfenStoneSlot& slot, const UserYuanfenStone& stone) const override;
	void placed(YuanfenStoneCell& cell, const YuanfenStoneSlot& slot) override;
	void putBack(YuanfenStoneCell& cell) override;
	void dragCell(Node& dragged) override;

private:
	HANDLERS(YuanfenDecorateView, clickFormation, clickYuanfenSynthetize, clickBook, clickCloseView)

	void initView();
	void store(UserYuanfenStone& stone, const char* status, std::int32_t index);
	void clickFormation();
	void formationClosed();
	void clickYuanfenSynthetize();
	void clickBook();
	void clickCloseView();
};
