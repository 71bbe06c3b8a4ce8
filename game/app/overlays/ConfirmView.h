#pragma once

#include "game/app/overlays/ConfirmBaseView.h"

// The plain dialog: its message is a text without icons.
class ConfirmView : public ConfirmBaseView {
protected:
	void initMessage(const std::string& message) override;

private:
	BIND(ConfirmView, messageLabel)

	Ref<Label> messageLabel;
};
