#pragma once

#include "game/app/Toolkit.h"

// The names of the rules that the help panel can show.
struct RuleTypeView {
	static constexpr const char* TRAIN = "TRAIN";
	static constexpr const char* RANK = "RANK";
	static constexpr const char* ARENA = "ARENA";
	static constexpr const char* ENDLESS = "ENDLESS";
	static constexpr const char* LAB = "LAB";
	static constexpr const char* YUANFEN_DECORATE = "YUANFEN_DECORATE";
	static constexpr const char* YUANFEN_SYNTHETIZE = "YUANFEN_SYNTHETIZE";
	static constexpr const char* CONSORTIUM = "CONSORTIUM";
	static constexpr const char* FANS = "FANS";
	static constexpr const char* AUCTION = "AUCTION";
	static constexpr const char* ROLL = "ROLL";
	static constexpr const char* LEAGUE = "LEAGUE";
};

// The help panel: the rules of one feature, to read and scroll.
class HelpView : public Component {
public:
	void show(const std::string& ruleName);
	void clickClose();

protected:
	void onCreate() override { ruleName = RuleTypeView::TRAIN; }

private:
	BOUND(HelpView)

	std::string ruleName;
	Ref<Label> helpDes;
	Ref<ScrollView> scrollView;
};
