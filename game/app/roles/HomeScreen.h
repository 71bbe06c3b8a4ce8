#pragma once

// "welcome"
class HomeScreen {
public:
	virtual ~HomeScreen() = default;
	virtual void updateReminderStatus() = 0;
	virtual void clickNews() {}
};
