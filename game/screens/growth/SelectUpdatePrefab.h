#pragma once

#include "game/app/widgets/CardPortrait.h"
#include "game/data/squad/UserFootballerWithCard.h"

#include <cstdint>

// A footballer's large card in a list from which one is chosen.
class SelectUpdatePrefab : public Component {
public:
	virtual void show(const UserFootballerWithCard& footballer);
	void unSelect() { selectdFrame->setActive(false); }

	bool hideActiveSpirte = false;               // doesn't mark who is in the team
	Handlers<std::int64_t> clickUpdateCardEvent; // with the footballer's id

private:
	BIND(SelectUpdatePrefab, portrait, activeObject, selectdFrame)
	HANDLERS(SelectUpdatePrefab, clickUpdateCard)

	void clickUpdateCard();

	std::int64_t id = 0;
	Ref<CardPortrait> portrait;
	Ref<Node> activeObject; // he is in the team
	Ref<Node> selectdFrame;
};
