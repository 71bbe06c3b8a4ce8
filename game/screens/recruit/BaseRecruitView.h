#pragma once

#include "game/app/BaseView.h"
#include "game/app/VHConstanString.h"

#include <string>
#include <vector>

// A screen with buttons that recruit footballers.
class BaseRecruitView : public BaseView {
public:
	// The markets, where scouts of rising skill look for footballers.
	static constexpr const char* PRIMARY = VHConstanString::RECURITE_TYPE_PRIMARY;
	static constexpr const char* MIDDLE = VHConstanString::RECURITE_TYPE_MIDDLE;
	static constexpr const char* SENIOR = VHConstanString::RECURITE_TYPE_SENIOR;
	// Mark a draw of ten in SceneParameters::RECRUIT_TYPE.
	static constexpr const char* PRIMARY_TEN = VHConstanString::RECURITE_TYPE_PRIMARY_TEN;
	static constexpr const char* SENIOR_TEN = VHConstanString::RECURITE_TYPE_SENIOR_TEN;

	// Shows who was found. `ids` are those of their cards.
	virtual void gotoRecruitResult(const std::vector<std::string>& /*ids*/, const std::string& /*type*/) {}

protected:
	// Hands a draw to the result screen.
	static void keepResult(const std::vector<std::string>& ids, const std::string& type);
	static inline bool isShowDue = false; // the result of the last draw hasn't been seen yet

private:
	struct Draw;
	HANDLERS(BaseRecruitView, lowLevelFreeRecruit, lowLevelCoinRecruit, lowLevelTenRecruit, middleLevelFreeRecruit,
		middleLevelCoinRecruit, highLevelFreeRecruit, highLevelCashRecruit, highLevelTenRecruit)

	Routine lowLevelFreeRecruit();
	Routine lowLevelCoinRecruit();
	Routine lowLevelTenRecruit();
	Routine middleLevelFreeRecruit();
	Routine middleLevelCoinRecruit();
	Routine highLevelFreeRecruit();
	Routine highLevelCashRecruit();
	Routine highLevelTenRecruit();
	Routine recruit(Draw draw);
};
