#include "game/match/player/states/KongQiuState.h"

#include "game/match/Config.h"
#include "game/match/ball/Qiu.h"
#include "game/match/pitch/MatchLessons.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/player/states/ManPaoState.h"
#include "game/match/team/Qiudui.h"

namespace zuqiu {

void KongQiuState::kaiQiu() {
	const Qiuyuan* receiver = nullptr;
	for (const Qiuyuan* mate : qiuyuan->qiudui->qiuyuan)
		if (mate != qiuyuan && (!receiver || mate->qiuDist <= receiver->qiuDist)) receiver = mate;
	qiuyuan->qiuchang->kaichang = true;
	MatchLessons::current().updateKaichangState(true);
	if (!receiver) return daiQiu(true);
	qiuyuan->qiuyuanModel->tiQiu();
	chuanDiQiu(*receiver, false);
}

void KongQiuState::chuanQiu(bool beipoChuanqiu) {
	Qiuyuan* receiver = searchChuanqiuQiuyuan();
	if (!receiver) return daiQiu(true);
	qiuyuan->qiuyuanModel->tiQiu();
	const bool isFar = receiver->qiuDist >= Config::DIST_CHUANGAOQIU_MIN;
	if (isFar && randomBetween(0, 1) < receiver->qiuDist / Config::DIST_CHUANQIU_MAX)
		chuanGaoQiu(*receiver, beipoChuanqiu);
	else
		chuanDiQiu(*receiver, beipoChuanqiu);
	receiver->changeState(generateState<ManPaoState>(*receiver));
}

// A forced pass falls short.
void KongQiuState::chuanDiQiu(const Qiuyuan& receiver, bool beipoChuanqiu) {
	Qiu& qiu = *qiuyuan->qiu;
	const Vec3 ball = qiu.position();
	Vec3 way = receiver.position() - ball;
	if (beipoChuanqiu) {
		way = way * randomBetween(0.7f, 1);
		if (way.length() < qiuyuan->fangshouBanjing) way = way.normalized() * qiuyuan->fangshouBanjing;
	}
	const Vec3 target = ball + way;
	qiu.chuanDiQiu(way / calculateDistance(ball, target) * Config::SPEED_CHUANDIQIU, target);
}

void KongQiuState::chuanGaoQiu(const Qiuyuan& receiver, bool beipoChuanqiu) {
	Qiu& qiu = *qiuyuan->qiu;
	const Vec3 ball = qiu.position();
	const float part = beipoChuanqiu ? randomBetween(0.7f, 1) : 1;
	const Vec3 target = ball + (receiver.position() - ball) * part;
	qiu.chuanGaoQiu(Qiu::lobSudu(ball, target), target);
}

// Who receives it

// Far from the goal, a pass back is as good as one forward.
bool KongQiuState::isAhead(const Qiuyuan& mate) const {
	return qiuyuan->doorDist > Config::DIST_JINGONG_CHUANQIU || mate.doorDist < qiuyuan->doorDist;
}

static bool isInReach(const Qiuyuan& mate, bool filterDist) {
	return !filterDist || mate.qiuDist < Config::DIST_CHUANQIU_MAX;
}

Qiuyuan* KongQiuState::searchPaoweiQiuyuan(bool filterDist) const {
	if (randomBetween(0, 1) >= Config::SEARCH_PAOWEI_GAILV) return nullptr;
	for (Qiuyuan* mate : qiuyuan->qiudui->paoweiQiuyuan)
		if (mate != qiuyuan && isAhead(*mate) && isInReach(*mate, filterDist)) return mate;
	return nullptr;
}

Qiuyuan* KongQiuState::searchKongdangQiuyuan(bool filterDist) const {
	if (Qiuyuan* runner = searchPaoweiQiuyuan(filterDist)) return runner;
	Qiuyuan* foremost = nullptr;
	for (Qiuyuan* mate : qiuyuan->qiudui->kongxianQiuyuan) {
		const bool isOpen = mate != qiuyuan && mate->fangshouQiuyuan.empty();
		if (!isOpen || !isAhead(*mate) || !isInReach(*mate, filterDist)) continue;
		if (!foremost || mate->doorDist < foremost->doorDist) foremost = mate;
	}
	return foremost;
}

Qiuyuan* KongQiuState::searchChuanqiuQiuyuan() const {
	if (Qiuyuan* open = searchKongdangQiuyuan(true)) return open;
	Qiuyuan* nearest = nullptr;
	for (Qiuyuan* mate : qiuyuan->qiudui->kongxianQiuyuan) {
		const bool isFar =
			mate != qiuyuan && engine::distance(mate->position(), qiuyuan->position()) > Config::DIST_CHUANQIU_MIN;
		if (!isFar || !isAhead(*mate)) continue;
		if (!nearest || mate->qiuDist <= nearest->qiuDist) nearest = mate;
	}
	return nearest;
}

} // namespace zuqiu
