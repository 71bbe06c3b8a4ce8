#pragma once

#include "game/app/widgets/AttackRecordStatus.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/UserRankRecord.h"

// An attack on the player's team, from the player's side.
class RankingMatchRecordCell : public Component {
public:
	void init(const UserRankRecord& attackUserRankRecord);

private:
	BIND(RankingMatchRecordCell, score, nameLabel, flag, arrow, sectionBefore, sectionAfter, timeLabel, recordStatus)

	Routine revenge();

	UserRankRecord userRankRecord;
	Ref<Label> score, nameLabel, timeLabel;
	Ref<Sprite> flag, arrow;
	Ref<SectionWithStarView> sectionBefore, sectionAfter;
	Ref<AttackRecordStatus> recordStatus;
};
