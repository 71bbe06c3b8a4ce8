#pragma once

#include "game/app/Toolkit.h"

#include <string>

// One ability, how good the footballer is at it, and what he gains.
class AbilityRow : public Component {
public:
	std::string type; // as the tables name it

	void show(const std::string& value, const std::string& gain = {});

protected:
	void onCreate() override;

private:
	BIND(AbilityRow, type, icon, nameLabel, valueLabel, gainLabel)

	Ref<Sprite> icon;
	Ref<Label> nameLabel;
	Ref<Label> valueLabel;
	Ref<Label> gainLabel; // may be missing
};
