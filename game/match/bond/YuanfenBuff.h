#pragma once

#include <cstdint>
#include <memory>
#include <string_view>

struct YuanfenView;

namespace zuqiu {

// What bonds have changed for one team: mostly its own, but also some of the other team's. Each field is named after
// the effect that writes it. Fractions add to a factor of 1. The match reads only the functions below.
class YuanfenBuff {
public:
	float buff_201_jiasujineng = 0;
	float buff_202_jiansujineng = 0;
	float buff_203_fwxiaohaojianshao = 0;
	float buff_204_dfxiaohaozengjia = 0; // by the other team
	float buff_205_mfxiaohaozengjia = 0; // by the other team
	float buff_205_mfxiaohaojianshao = 0;
	float buff_206_liliang = 0; // 206 to 211: points
	float buff_207_minjie = 0;
	float buff_208_jiqiao = 0;
	float buff_209_tili = 0;
	float buff_210_fangshou = 0;
	float buff_211_pujiu = 0;
	float buff_212_liliang = 0;
	float buff_213_minjie = 0;
	float buff_214_jiqiao = 0;
	float buff_215_tili = 0;
	float buff_216_fangshou = 0;
	float buff_217_pujiu = 0;
	float buff_218_shuxing = 0; // 218 to 227: all attributes
	float buff_219_shuxing = 0;
	float buff_220_shuxing = 0;
	float buff_221_shuxing = 0;
	float buff_222_shuxing = 0;
	float buff_223_shuxing = 0;
	float buff_224_shuxing = 0;
	float buff_225_shuxing = 0;
	float buff_226_shuxing = 0;
	float buff_227_shuxing = 0;
	float buff_1015_jinqiulv = 0;
	float buff_1025_chuanqiulv = 0;
	float buff_1035_sudu = 0;
	float buff_1040_jinqiulv = 0;
	float buff_1044_fwjinqiulv = 0;
	float buff_1045_jinqiulv = 0;
	float buff_1051_pujiu = 0;
	float buff_1060_jiasuxiaohaojianshao = 0;
	float buff_1070_equipment = 0;
	float buff_1071_gkequipment = 0;
	float buff_1072_dfequipment = 0;
	float buff_1073_mfequipment = 0;
	float buff_1074_fwequipment = 0;
	float buff_1080_liliang = 0;
	float buff_1083_mfliliang = 0;
	float buff_1084_fwliliang = 0;
	float buff_1090_jiqiao = 0;
	float buff_1093_mfjiqiao = 0;
	float buff_1094_fwjiqiao = 0;
	float buff_1100_minjie = 0;
	float buff_1103_mfminjie = 0;
	float buff_1104_fwminjie = 0;
	float buff_1110_fangshou = 0;
	float buff_1112_dffangshou = 0;
	float buff_1113_mffangshou = 0;
	float buff_1120_tili = 0;
	float buff_1123_mftili = 0;
	float buff_1130_shuxing = 0;
	float buff_1136_shuxingjianshao = 0; // by the other team
	float buff_1140_xiaohaojianshao = 0;
	float buff_1154_fwjiqiaofangshou = 0;
	float buff_1170_jiasu = 0;
	float buff_1187_mubiaoliliangjiqiao = 0;
	float buff_1197_mubiaofangshouminjie = 0;
	float buff_1207_mubiaotiliminjie = 0;
	int buff_1215_beidadikang = 0;        // falls that players still resist
	float buff_1226_nengliangxiaohao = 0; // by the other team, in energy
	float buff_1230_daiqiujiasu = 0;
	float buff_1236_jiansu = 0; // by the other team
	bool buff_1285_fantan = false;
	int buff_1296_jinengjianshao = 0; // by the other team, in skill levels
	float buff_1306_zuirenjiansu = 0; // by the other team
	float buff_1401_liliangfangshou = 0;
	bool buff_1501_jinmo = false;               // by the other team
	bool buff_1601_shemenjinengshixiao = false; // by the other team
	float buff_1701_jinengjianshao = 0;         // by the other team, a chance
	bool buff_1801_lanjiejinengshemen = false;
	bool buff_1901_dfmflanjieshemen = false;
	bool flag_1045 = false;                                                      // the team has shot
	std::shared_ptr<const YuanfenView> yuanfen_1187, yuanfen_1197, yuanfen_1207; // only their footballers gain
	bool flag_134_duikang = false;                                               // its carrier was challenged

	void reset() { *this = {}; }

	float currentjinengSudu() const;
	float currentSudu() const;
	float currentJiasu() const;
	float currentDaiqiuSudu() const;
	float currentZuirenSudu() const;
	float currentJinqiulv(std::string_view position) const;
	float currentChuanqiulv() const;
	// Takes the positions of the challenger (empty if there is none) and of the player who spends the energy.
	float currentXiaohao(std::string_view darenPosition, std::string_view beidaPosition) const;
	float currentJiasuXiaohao() const;
	float valueXiaohao() const;
	float currentEquipment(std::string_view position) const;
	float currentLiliang(std::int64_t footballerId, std::string_view position) const;
	float currentJiqiao(std::int64_t footballerId, std::string_view position) const;
	float currentMinjie(std::int64_t footballerId, std::string_view position) const;
	float currentFangshou(std::int64_t footballerId, std::string_view position) const;
	float currentTili(std::int64_t footballerId, std::string_view position) const;
	float currentPujiu() const;
	float zhuahuaJiqiaoFangshou(std::string_view position) const;
	float valueLiliang() const { return buff_206_liliang; }
	float valueMinjie() const { return buff_207_minjie; }
	float valueJiqiao() const { return buff_208_jiqiao; }
	float valueTili() const { return buff_209_tili; }
	float valueFangshou() const { return buff_210_fangshou; }
	float valuePujiu() const { return buff_211_pujiu; }
	int currentJinengJianshao() const { return buff_1296_jinengjianshao; }
	float currentJinengchufa(float gailv) const { return gailv - buff_1701_jinengjianshao; }
	bool currentDikang(); // uses one up
	bool isFantangShanghai() const { return buff_1285_fantan; }
	bool isJinmo() const { return buff_1501_jinmo; }
	bool isShemenJinengShixiao() const { return buff_1601_shemenjinengshixiao; }
	void resetShemenJinengShixiao() { buff_1601_shemenjinengshixiao = false; }
	bool isLanjieJinengShemen() const { return buff_1801_lanjiejinengshemen; }
	void resetLanjieJinengShemen() { buff_1801_lanjiejinengshemen = false; }
	bool isLanjieShemen(std::string_view position) const;

private:
	float allAttributes() const;
};

} // namespace zuqiu
