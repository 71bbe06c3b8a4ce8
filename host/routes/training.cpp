// Training of single abilities.

#include "game/data/rules/Training.h"
#include "engine/core/Random.h"
#include "game/data/growth/TrainEvent.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/net/responses/Growth.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/Deed.h"

namespace {

const Midnight newDay([](Player& player) { player.user.todayTrainedCount = 0; });

// No record tells which ability the points went to; the host notes it.
std::string trainedFact(const UserFootballer& footballer, const Ability& ability) {
	return "trained " + std::to_string(footballer.id) + " " + ability.type;
}

// Sets the training points of one ability.
void train(Player& player, UserFootballer& footballer, const Ability& ability, std::int64_t points) {
	const std::string fact = trainedFact(footballer, ability);
	footballer.*ability.current += points - player.fact(fact);
	player.setFact(fact, points);
}

void settle(Player& player, UserFootballer& footballer) {
	rate(footballer);
	player.update(footballer);
	rateTeam(player);
}

// The rows of an ability share a hundred lots.
TrainEvent drawEvent(const std::string& abilityType) {
	const std::int32_t lot = engine::Random::current().integer(0, 99);
	const auto drawn = BaseDao::queryCachObjectWithoutValidate<TrainEvent>(
		"select * from TrainEvent where abilityType = ? and begin <= ? order by begin desc limit 1", abilityType, lot);
	demand(!drawn.empty(), "Nobody knows how to train that.");
	return drawn.front();
}

Deed trainingOf(const std::string& abilityType) {
	if (abilityType == "AGILITY") return Deed::AgilityTrained;
	if (abilityType == "STRENGTH") return Deed::StrengthTrained;
	if (abilityType == "TECHNIQUE") return Deed::TechniqueTrained;
	if (abilityType == "DEFENSE") return Deed::DefenseTrained;
	return abilityType == "FIGHTING" ? Deed::SavingTrained : Deed::StaminaTrained;
}

TrainResultResponse footballerTrain(Player& player, const Form& form) {
	UserFootballer footballer = ownedFootballer(player, form.number("userFootballerId"));
	const auto card = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
	const Ability* const ability = abilityOf(form.text("abilityType"));
	demand(ability && card && card->isQiuyuan() && !footballer.foreignAid, "That can't be trained.");
	const std::int32_t room = potentialLeft(footballer, *card);
	demand(room > 0, "All potential is used up.");
	User& user = player.user;
	demand(user.todayTrainedCount < player.gameData().freeTrainCountEveryday + user.todayBuyTrainCount,
		"No sessions left today.");
	++user.todayTrainedCount;

	const TrainEvent event = drawEvent(ability->type);
	const std::int32_t points = std::min(event.addPoint, room);
	train(player, footballer, *ability, player.fact(trainedFact(footballer, *ability)) + points);
	footballer.currentTrainPoint += points;
	settle(player, footballer);
	did(player, trainingOf(ability->type));

	TrainResultResponse response;
	response.data.trainEventId = event.id;
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/train/footballerTrain.html", footballerTrain)

// Redistributes the points.
VhDataChangeResponse trainReset(Player& player, const Form& form) {
	UserFootballer footballer = ownedFootballer(player, form.number("userFootballerId"));
	demand(footballer.currentTrainPoint > 0, "Nothing has been trained yet.");
	std::int64_t left = footballer.currentTrainPoint;
	for (const auto& [field, type] : {std::pair{"liliang", "STRENGTH"}, {"tili", "PHYSICALPOWER"},
			 {"minjie", "AGILITY"}, {"jiqiao", "TECHNIQUE"}, {"fangshou", "DEFENSE"}, {"pujiu", "FIGHTING"}}) {
		const std::int64_t points = form.number(field);
		demand(points >= 0 && points <= left, "Hand out all points, and no more.");
		left -= points;
		train(player, footballer, *abilityOf(type), points);
	}
	demand(left == 0, "Hand out all points, and no more.");
	player.payCash(player.gameData().trainResetCash);
	settle(player, footballer);
	return changed(player);
}
ROUTE("/train/trainReset.html", trainReset)

} // namespace
