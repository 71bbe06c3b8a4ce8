#include "game/data/growth/DevilTrainDao.h"

TABLE(DevilTrain, .group = TableGroup::GameData, .key = "id")

const std::string& DevilTrain::getDescByPosition(const std::string& position) const {
	if (position == "MF") return descMF;
	if (position == "DF") return descDF;
	return position == "GK" ? descGK : descFW;
}

std::optional<DevilTrain> DevilTrainDao::findById(std::int64_t id) const {
	return getCachObject<DevilTrain>("select * from DevilTrain where id = ?", id);
}

std::vector<DevilTrain> DevilTrainDao::listAll() const {
	return queryCachObject<DevilTrain>("select * from DevilTrain order by id");
}
