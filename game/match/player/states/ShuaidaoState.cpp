#include "game/match/player/states/ShuaidaoState.h"

#include "game/match/Config.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/player/states/ManPaoState.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void ShuaidaoState::enter() {
	qiuyuan->qiuyuanModel->shuaidao();
	qiuyuan->qiudui->removeKongxianQiuyuan(qiuyuan);
	cdTime = 0;
	qiuyuan->buff.jingzhi = true;
	qiuyuan->qiudui->yuanfenExcute(MainType::WhenShuaidao);
}

void ShuaidaoState::excute() {
	QiuyuanState::excute();
	qiuyuan->buff.jingzhi = true; // a status that ended meanwhile may have let go of him
	constexpr double getsUp = Config::TIME_SHUAIDAO - 0.4;
	const bool lies = cdTime <= getsUp;
	cdTime += deltaTime;
	if (lies && cdTime > getsUp) qiuyuan->qiuyuanModel->getUp();
	if (cdTime > Config::TIME_SHUAIDAO) qiuyuan->changeState(generateState<ManPaoState>(*qiuyuan));
}

void ShuaidaoState::exit() {
	qiuyuan->qiudui->addKongxianQiuyuan(qiuyuan);
	qiuyuan->buff.jingzhi = false;
}

void TingzhiState::enter() {
	BusyQiuyuanState::enter();
	qiuyuan->qiuyuanModel->tingzhi();
	time = 0;
}

void TingzhiState::excute() {
	BusyQiuyuanState::excute();
	time += deltaTime;
	if (time > Config::TIME_TINGZHI) qiuyuan->changeState(generateState<ManPaoState>(*qiuyuan));
}

} // namespace zuqiu
