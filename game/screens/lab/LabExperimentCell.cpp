#include "game/screens/lab/LabExperimentCell.h"

#include "game/data/growth/ExperimentPriceDao.h"
#include "game/data/rules/Experiment.h"

void LabExperimentCell::onStart() {
	nameLabel->setText(interfaceText("td.lab.experiment." + std::to_string(experimentId)));
}

void LabExperimentCell::open(bool isOpen, const std::optional<VipConfig>& limit) {
	button->setUsable(isOpen);
	buttonLabel->setText(isOpen ? interfaceText("lab.start") : interfaceText("lab.vipLevel", limit ? limit->level : 0));
}

void LabExperimentCell::showOdds(int qualityLevel, std::int32_t footballers) {
	const auto experiment = DaoManager::experimentPriceDao->getRecordById(experimentId).value_or(ExperimentPrice());
	const ExperimentOdds odds(experiment, qualityLevel, footballers);
	tipLabel->setText(interfaceText("lab.expTip", odds.success, odds.better));
	showPrice(experiment.getPriceByQualityLevel(qualityLevel));
}

void LabExperimentCell::hideOdds() {
	tipLabel->setText("");
}
