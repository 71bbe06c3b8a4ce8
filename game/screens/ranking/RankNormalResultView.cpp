#include "game/screens/ranking/RankNormalResultView.h"

void RankNormalResultView::show(const RankFinishResponseData& result) {
	const UserRankRecord& record = result.userRankRecord;
	init(record.challengeBeforeGrade, record.challengeAfterGrade, result.isWin());
}

void RankNormalResultView::init(std::int32_t gradeBefore, std::int32_t gradeAfter, bool win) {
	if (blackCoverObj) blackCoverObj->setActive(true);
	beforeGrade = gradeBefore;
	afterGrade = gradeAfter;
	gradeUpOrDownSprite->setSprite(win ? "grade_up" : "grade_down");
	if (changeLabel)
		changeLabel->setText(beforeGrade == afterGrade
				? interfaceText("result.grade.same", SectionWithStarView::nameOf(afterGrade))
				: interfaceText("result.grade.change", SectionWithStarView::nameOf(beforeGrade),
					  SectionWithStarView::nameOf(afterGrade)));
	setActive(true);
	start("enter", enter());
}

Routine RankNormalResultView::enter() {
	const auto appear = [](SectionWithStarView& badge, std::int32_t grade) {
		badge.isScaled = true;
		badge.init(grade);
		badge.setActive(true);
	};
	if (beforeGrade == afterGrade) { // one badge, and no arrow that would lead nowhere
		after->node().setPosition({0, after->node().position().y, 0});
		co_return appear(*after, afterGrade);
	}
	appear(*before, beforeGrade);
	co_await seconds(0.2);
	gradeUpOrDownSprite->setActive(true);
	co_await seconds(0.2);
	appear(*after, afterGrade);
}

Routine RankNormalResultView::afterStarAnimationFinish() {
	if (beforeGrade != afterGrade)
		(beforeGrade < afterGrade ? upGradeAnimationObj : downGradeAnimationObj)->setActive(true);
	if (!blackCoverObj) co_return;
	const std::vector<Ref<Widget>> fading{
		before->get<Sprite>(), after->get<Sprite>(), gradeUpOrDownSprite, blackCoverObj};
	co_await disappear(fading, &blackCoverObj->node());
}
