#pragma once

#include "game/app/DialogView.h"
#include "game/data/squad/UserSpall.h"

#include <cstdint>
#include <vector>

// What a meditation has brought.
class TiwuRewardView : public DialogView {
public:
	Handlers<> myCloseHandler; // run when it has closed
	std::vector<UserSpall> userSpalls;
	std::int64_t popuCount = 0;

	// Collects the reward of a run and shows it.
	static Routine receive(std::int64_t userDevilTrainId, Handler<> closed);

	void answerBackKey() override { closeRewardView(); }

protected:
	void onStart() override;

private:
	BIND(TiwuRewardView, table)
	HANDLERS(TiwuRewardView, closeRewardView)

	void closeRewardView();

	Ref<Grid> table;
};
