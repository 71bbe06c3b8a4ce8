#pragma once

#include "game/app/widgets/AttackRecordStatus.h"
#include "game/data/competition/UserArenaRecord.h"

// An attack on the player's team in the arena, from the player's side.
class ArenaRecordCell : public Component {
public:
	void init(const UserArenaRecord& record);

private:
	BIND(ArenaRecordCell, nameLabel, timeLabel, score, beforeIntegral, integralChange, afterIntegral, flag, arrow,
		recordStatus)

	Routine revenge();

	UserArenaRecord userArenaRecord;
	Ref<Label> nameLabel, timeLabel, score;
	Ref<Label> beforeIntegral, integralChange, afterIntegral; // the player's points
	Ref<Sprite> flag, arrow;
	Ref<AttackRecordStatus> recordStatus;
};
