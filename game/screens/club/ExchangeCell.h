#pragma once

#include "game/app/Toolkit.h"
#include "game/data/club/Consortium.h"
#include "game/data/shop/Prop.h"

#include <optional>

// What a sponsor sells for credit.
class ExchangeCell : public Component {
public:
	Consortium consortium;
	Handlers<ExchangeCell&> exchangeHandler;

	void initCell(const Consortium& sponsor);

private:
	BIND(ExchangeCell, icon, nameLabel, progress, progressLabel, lockLabel, exchangeButton)
	HANDLERS(ExchangeCell, clickExchange, clickItemDetails)

	void clickExchange() { exchangeHandler(*this); }
	void clickItemDetails();

	std::optional<Prop> prop;
	Ref<Sprite> icon;
	Ref<Label> nameLabel, progressLabel, lockLabel;
	Ref<engine::ProgressBar> progress;
	Ref<Button> exchangeButton;
};
