#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/Price.h"

#include <cstdint>

// At the end of the record of an attack: the button for revenge, or what came of it. Ranking and arena share it.
//
//	<include id="recordStatus" file="Prefabs/common/attackStatus" at="360 0"/>
//	recordStatus->revengeHandler = {this, &ArenaRecordCell::revenge};
//	recordStatus->render(record, gameData->arenaPvpPower);
class AttackRecordStatus : public Component {
public:
	Handler<> revengeHandler;

	template <class Record>
	void render(const Record& record, std::int64_t revengePower) {
		const bool isRevenged = record.isTypeRevenge() && record.isWin();
		const std::string outcome = record.status == Record::STATUS_REVENGE_SUCCESS ? "success"
			: record.status == Record::STATUS_REVENGE_FAILD                         ? "faild"
																					: "";
		price->show("pvpPower", revengePower);
		show(record.canRevenge(), isRevenged ? "revenged" : outcome, isRevenged ? 0 : slant);
	}

private:
	BIND(AttackRecordStatus, revengeBtn, price, statusDesc)
	HANDLERS(AttackRecordStatus, revenge)

	static constexpr float slant = 10; // of a stamp, in degrees

	void show(bool canRevenge, const std::string& stamp, float angle) {
		revengeBtn->setActive(canRevenge);
		statusDesc->setActive(!canRevenge && !stamp.empty());
		statusDesc->setSprite(stamp);
		statusDesc->node().setRotation({0, 0, angle});
	}
	void revenge() { revengeHandler(); }

	Ref<Button> revengeBtn;
	Ref<Price> price;
	Ref<Sprite> statusDesc;
};
