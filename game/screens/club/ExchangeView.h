#pragma once

#include "game/app/DialogView.h"
#include "game/screens/club/ExchangeCell.h"

// Where credit buys what the sponsors make.
class ExchangeView : public DialogView {
public:
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override { initView(); }

private:
	BIND(ExchangeView, goods, creditLabel)

	void initView();
	void exchangeHandler(ExchangeCell& cell) { start("exchange", exchange(cell.consortium.id)); }
	Routine exchange(std::int64_t consortiumId);

	Ref<Grid> goods;
	Ref<Label> creditLabel;
};
