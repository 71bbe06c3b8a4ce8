#include "game/screens/ranking/RankNormalResultView.h"

void RankNormalResultView::show(const RankFinishResponseData& result) {
	const UserRankRecord& record = result.userRankRecord;
	init(record.challengeBeforeGrade, record.challengeAfterGrade, result.isWin());
}

void RankNormalResultView::init(std::int32_t gradeBefore, std::int32_t gradeAfter, bool win) {
	blackCoverObj->setActive(true);
	beforeGrade = gradeBefore;
	afterGrade = gradeAfter;
	gradeUpOrDownSprite->setSprite(win ? "grade_up" : "grade_down");
	setActive(true);
	start("enter", enter());
}

Routine RankNormalResultView::enter() {
	const auto appear = [](SectionWithStarView& badge, std::int32_t grade) {
		badge.isScaled = true;
		badge.init(grade);
		badge.setActive(true);
	};
	appear(*before, beforeGrade);
	co_await seconds(0.2);
	gradeUpOrDownSprite->setActive(true);
	co_await seconds(0.2);
	appear(*after, afterGrade);
}

Routine RankNormalResultView::afterStarAnimationFinish() {
	(beforeGrade < afterGrade ? upGradeAnimationObj : downGradeAnimationObj)->setActive(true);
	const std::vector<Ref<Widget>> fading{
		before->get<Sprite>(), after->get<Sprite>(), gradeUpOrDownSprite, blackCoverObj};
	co_await disappear(fading, &blackCoverObj->node());
}
