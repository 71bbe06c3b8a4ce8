#pragma once

// "powerConfirmView": offers to refill the energy of campaign or of rival matches.
class PowerDialog {
public:
	virtual ~PowerDialog() = default;
	virtual void initView(bool isPvePower) = 0;
};
