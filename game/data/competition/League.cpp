#include "game/data/competition/League.h"

#include "game/data/time/GameTime.h"

FIELDS_OF(League, id, name, phase, phaseIndex, session, qualifierBeginTimeFormate, qualifierEndTimeFormate,
	group32BeginTimeFormate, group32EndTimeFormate, group16BeginTimeFormate, group16EndTimeFormate,
	group8BeginTimeFormate, group8EndTimeFormate, semifinalBeginTimeFormate, semifinalEndTimeFormate,
	finalBeginTimeFormate, finalEndTimeFormate)

bool League::isFightingTime() const {
	const DateTime now = GameTime::instance().currentTime();
	return isQualifierFightTime(now) || isGroup32FightTime(now) || isGroup16FightTime(now) || isGroup8FightTime(now) ||
		isSemifinalFightTime(now) || isFinalFightTime(now);
}

engine::DateTime League::getCurrentPhaseBeginTime() const {
	if (phase == PHASE_QUALIFIER) return qualifierBeginTimeFormate;
	if (phase == PHASE_GROUP32) return group32BeginTimeFormate;
	if (phase == PHASE_GROUP16) return group16BeginTimeFormate;
	if (phase == PHASE_GROUP8) return group8BeginTimeFormate;
	if (phase == PHASE_SEMIFINAL) return semifinalBeginTimeFormate;
	if (phase == PHASE_FINAL) return finalBeginTimeFormate;
	return finalEndTimeFormate;
}

engine::DateTime League::getCurrentPhaseEndTime() const {
	if (phase == PHASE_QUALIFIER) return qualifierEndTimeFormate;
	if (phase == PHASE_GROUP32) return group32EndTimeFormate;
	if (phase == PHASE_GROUP16) return group16EndTimeFormate;
	if (phase == PHASE_GROUP8) return group8EndTimeFormate;
	if (phase == PHASE_SEMIFINAL) return semifinalEndTimeFormate;
	return finalEndTimeFormate;
}
