#include "game/screens/club/TaskDestination.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/ActivityHub.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/LegendTollgateDao.h"

#include <algorithm>

namespace {

using Names = VHConstanString;
using Task = ConsortiumTask;

struct Destination {
	std::int32_t first, last; // task types
	const char* screen;
	const char* above; // what opens on top of it, or null
};
constexpr Destination destinations[] = {
	{Task::TASK_TYPE_2, Task::TASK_TYPE_2, Names::VIEW_ACTIVITY, nullptr},
	{Task::TASK_TYPE_3, Task::TASK_TYPE_5, Names::VIEW_BUSINESS, Names::VIEW_FANS},
	{Task::TASK_TYPE_8, Task::TASK_TYPE_8, Names::VIEW_LEGEND_MATCH_CHAPTER, Names::VIEW_TOLLGATE_DETAILS},
	{Task::TASK_TYPE_9, Task::TASK_TYPE_9, Names::VIEW_ELITE_TOLLGATE, Names::VIEW_TOLLGATE_DETAILS},
	{Task::TASK_TYPE_10, Task::TASK_TYPE_10, Names::VIEW_EXP_TOLLGATE, Names::VIEW_TOLLGATE_DETAILS},
	{Task::TASK_TYPE_11, Task::TASK_TYPE_11, Names::VIEW_COIN_TOLLGATE, Names::VIEW_TOLLGATE_DETAILS},
	{Task::TASK_TYPE_12, Task::TASK_TYPE_12, Names::VIEW_RANKING_MATCH, nullptr},
	{Task::TASK_TYPE_13, Task::TASK_TYPE_13, Names::VIEW_ARENA_MELEE, nullptr},
	{Task::TASK_TYPE_14, Task::TASK_TYPE_16, Names::VIEW_BUSINESS, Names::VIEW_AUCTION},
	{Task::TASK_TYPE_17, Task::TASK_TYPE_20, Names::VIEW_ACTIVITY, nullptr},
	{Task::TASK_TYPE_21, Task::TASK_TYPE_21, Names::VIEW_WELCOME, Names::VIEW_FRIEND},
	{Task::TASK_TYPE_22, Task::TASK_TYPE_27, Names::VIEW_TRAIN, nullptr},
};

bool open(const char* screen) {
	MainController& main = MainController::instance();
	return screen == std::string(Names::VIEW_WELCOME) ? main.gotoView(screen)
													  : main.gotoView(screen, Names::VIEW_WELCOME);
}

} // namespace

void goToTask(const ConsortiumTask& task, std::int64_t tollgateId) {
	const std::int32_t type = task.taskType;
	const auto* place = std::ranges::find_if(
		destinations, [&](const Destination& each) { return type >= each.first && type <= each.last; });
	if (place == std::end(destinations)) return;
	MainController& main = MainController::instance();
	if (!open(place->screen)) return;

	if (const auto tollgate = DaoManager::legendTollgateDao->getById(tollgateId)) {
		if (type == Task::TASK_TYPE_8) SceneParameters::PVE_CHAPTER_ID = tollgate->chapterId;
		if (type == Task::TASK_TYPE_9) SceneParameters::PVE_ELITE_TOLLGATE_ID = tollgate->id;
		SceneParameters::DETAIL_TOLLGATE_ID = tollgate->id;
	}
	if (place->above) main.popView(place->above);
	if (type >= Task::TASK_TYPE_17 && type <= Task::TASK_TYPE_20)
		if (auto* hub = main.currentViewAs<ActivityHub>()) hub->showQiutanTradeFromOutside();
	if (type >= Task::TASK_TYPE_22) main.gotoView(Names::VIEW_TRAIN_LIST, Names::VIEW_TRAIN);
}
