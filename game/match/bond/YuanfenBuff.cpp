#include "game/match/bond/YuanfenBuff.h"

#include "game/data/bond/YuanfenView.h"

namespace zuqiu {

namespace {

// What a bond gives to its own footballers only.
float forMembers(float share, const std::shared_ptr<const YuanfenView>& yuanfen, std::int64_t footballerId) {
	return yuanfen && yuanfen->isYuanfenQiuyuan(footballerId) ? share : 0;
}

} // namespace

float YuanfenBuff::allAttributes() const {
	return buff_1130_shuxing - buff_1136_shuxingjianshao + buff_218_shuxing + buff_219_shuxing + buff_220_shuxing +
		buff_221_shuxing + buff_222_shuxing + buff_223_shuxing + buff_224_shuxing + buff_225_shuxing +
		buff_226_shuxing + buff_227_shuxing;
}

float YuanfenBuff::currentjinengSudu() const {
	return buff_201_jiasujineng - buff_202_jiansujineng;
}

float YuanfenBuff::currentSudu() const {
	return -buff_1236_jiansu;
}

float YuanfenBuff::currentJiasu() const {
	return buff_1170_jiasu;
}

float YuanfenBuff::currentDaiqiuSudu() const {
	return buff_1035_sudu + buff_1230_daiqiujiasu;
}

float YuanfenBuff::currentZuirenSudu() const {
	return -buff_1306_zuirenjiansu;
}

float YuanfenBuff::currentJinqiulv(std::string_view position) const {
	return (position == "FW" ? buff_1044_fwjinqiulv : 0) + buff_1015_jinqiulv + buff_1040_jinqiulv + buff_1045_jinqiulv;
}

float YuanfenBuff::currentChuanqiulv() const {
	return buff_1025_chuanqiulv;
}

float YuanfenBuff::currentXiaohao(std::string_view darenPosition, std::string_view beidaPosition) const {
	const float spared = beidaPosition == "FW" ? buff_203_fwxiaohaojianshao
		: beidaPosition == "MF"                ? buff_205_mfxiaohaojianshao
											   : 0;
	const float added = darenPosition == "DF" ? buff_204_dfxiaohaozengjia
		: darenPosition == "MF"               ? buff_205_mfxiaohaozengjia
											  : 0;
	return added - spared - buff_1140_xiaohaojianshao;
}

float YuanfenBuff::currentJiasuXiaohao() const {
	return -buff_1060_jiasuxiaohaojianshao;
}

float YuanfenBuff::valueXiaohao() const {
	return buff_1226_nengliangxiaohao;
}

float YuanfenBuff::currentEquipment(std::string_view position) const {
	const float ofPosition = position == "FW" ? buff_1074_fwequipment
		: position == "MF"                    ? buff_1073_mfequipment
		: position == "DF"                    ? buff_1072_dfequipment
		: position == "GK"                    ? buff_1071_gkequipment
											  : 0;
	return ofPosition + buff_1070_equipment;
}

float YuanfenBuff::currentLiliang(std::int64_t footballerId, std::string_view position) const {
	return (position == "FW"          ? buff_1084_fwliliang
				   : position == "MF" ? buff_1083_mfliliang
									  : 0) +
		forMembers(buff_1187_mubiaoliliangjiqiao, yuanfen_1187, footballerId) + buff_1080_liliang + allAttributes() +
		buff_212_liliang + buff_1401_liliangfangshou;
}

float YuanfenBuff::currentJiqiao(std::int64_t footballerId, std::string_view position) const {
	return (position == "FW"          ? buff_1094_fwjiqiao
				   : position == "MF" ? buff_1093_mfjiqiao
									  : 0) +
		forMembers(buff_1187_mubiaoliliangjiqiao, yuanfen_1187, footballerId) + buff_1090_jiqiao + allAttributes() +
		buff_214_jiqiao;
}

float YuanfenBuff::currentMinjie(std::int64_t footballerId, std::string_view position) const {
	return (position == "FW"          ? buff_1104_fwminjie
				   : position == "MF" ? buff_1103_mfminjie
									  : 0) +
		forMembers(buff_1197_mubiaofangshouminjie, yuanfen_1197, footballerId) +
		forMembers(buff_1207_mubiaotiliminjie, yuanfen_1207, footballerId) + buff_1100_minjie + allAttributes() +
		buff_213_minjie;
}

float YuanfenBuff::currentFangshou(std::int64_t footballerId, std::string_view position) const {
	return (position == "MF"          ? buff_1113_mffangshou
				   : position == "DF" ? buff_1112_dffangshou
									  : 0) +
		forMembers(buff_1197_mubiaofangshouminjie, yuanfen_1197, footballerId) + buff_1110_fangshou + allAttributes() +
		buff_216_fangshou + buff_1401_liliangfangshou;
}

float YuanfenBuff::currentTili(std::int64_t footballerId, std::string_view position) const {
	return (position == "MF" ? buff_1123_mftili : 0) +
		forMembers(buff_1207_mubiaotiliminjie, yuanfen_1207, footballerId) + buff_1120_tili + allAttributes() +
		buff_215_tili;
}

float YuanfenBuff::currentPujiu() const {
	return buff_1051_pujiu + allAttributes() + buff_217_pujiu;
}

float YuanfenBuff::zhuahuaJiqiaoFangshou(std::string_view position) const {
	return position == "FW" ? buff_1154_fwjiqiaofangshou : 0;
}

bool YuanfenBuff::currentDikang() {
	if (buff_1215_beidadikang <= 0) return false;
	--buff_1215_beidadikang;
	return true;
}

bool YuanfenBuff::isLanjieShemen(std::string_view position) const {
	return (position == "MF" || position == "DF") && buff_1901_dfmflanjieshemen;
}

} // namespace zuqiu
