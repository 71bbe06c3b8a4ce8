#pragma once

#include "game/app/Toolkit.h"

#include <string>

struct User;

// One currency in the wallet bar: its icon, how much the player has, and a button to get more, if that is possible.
class WalletEntry : public Component {
public:
	void init(const std::string& currency); // a name of the player's record: "gameCoin", "pvePower", …
	void refresh(const User& user);

private:
	BIND(WalletEntry, icon, amount, more)
	HANDLERS(WalletEntry, clickMore)

	void clickMore();

	std::string currency;
	Ref<Sprite> icon;
	Ref<Label> amount;
	Ref<Button> more;
};

// What the player has to spend, at the top of a screen. It keeps itself up to date.
//
//	<include file="Prefabs/common/walletBar" shows="pvePower cashCoin gameCoin"/>
class WalletBar : public Component {
public:
	void refresh();

protected:
	void onStart() override;

private:
	BIND(WalletBar, shows, entries)

	std::string shows = "cashCoin gameCoin";
	Ref<engine::Arrangement> entries;
};
