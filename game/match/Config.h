#pragma once

#include <string_view>

namespace zuqiu {

// The constants of the match. Lengths are pitch units: the centre spot is (0, 0), x runs along the pitch, y across it,
// z is the height, negative above the ground. Speeds are units per second. Nothing reads what is marked as unused.
struct Config {
	// The pitch.
	static constexpr float HALF_QIUCHANG_WIDTH = 512;  // goal lines at x = ±512
	static constexpr float HALF_QIUCHANG_HEIGHT = 326; // touchlines at y = ±326
	static constexpr float HALF_QIUMEN_HEIGHT = 50;    // posts at y = ±50
	static constexpr float HALF_QIUMEN_WIDTH = 40;
	static constexpr float HALF_QIUMEN_TOP = 28;
	static constexpr float HALF_XIAOJINQU_WIDTH = 60; // the goal area
	static constexpr float HALF_XIAOJINQU_HEIGHT = 84;
	static constexpr float HALF_SHOUMENYUAN_QIU_WIDTH = 84; // unused
	static constexpr float JINQU_WIDTH = 168;               // the penalty area
	static constexpr float HALF_JIAOQIU_PAOWEI_WIDTH = 233; // the area that players run into for a corner
	static constexpr float HALF_JIAOQIU_PAOWEI_HEIGHT = 210;
	static constexpr float QUYU_WIDTH_SCALE = 1.1f; // times a slot's half size: the area its player moves in
	static constexpr float QUYU_HEIGHT_SCALE = 1.3f;
	static constexpr float QUYU_WIDTH_REDUCE = 100; // how far every such area stays from the edge of the pitch
	static constexpr float QUYU_HEIGHT_REDUCE = 30;

	// The ball.
	static constexpr float G = 250;
	static constexpr float ZULI = 0.85f;        // what is left of a rolling ball's speed after a frame
	static constexpr float TOP_HIGHT = 70;      // at this height the ball is drawn twice as large
	static constexpr float HEIGHT_QIUYING = 30; // how far below a shot along the ground its shadow is drawn
	static constexpr float SPEED_CHUANDIQIU = 350;
	static constexpr float SPEED_SHEMEN = 350;
	static constexpr float BIANSU_SHEMEN_SKILL_SPEED_1 = 1; // unused
	static constexpr float BIANSU_SHEMEN_SKILL_SPEED_2 = 2; // unused
	static constexpr float DIST_SKILL_JIFEI = 30;           // unused

	// Running.
	static constexpr float SPEED_JICHU = 80;
	static constexpr float K_SPEED = 0.0053f;
	static constexpr float K_SPEED_JIASU = 1.4f;
	static constexpr float K_SPEED_KONGQIU = 0.9f;
	static constexpr float K_SPEED_MANPAO = 0.5f;
	static constexpr float K_SPEED_GOBACK = 0.7f;
	static constexpr float SPEED_DAIQIU = 215;
	static constexpr float DIST_DAIQIU = 20;
	static constexpr float DIST_MANPAO_STEP = 100;
	static constexpr float SEARCH_PAOWEI_GAILV = 0.7f;

	// Winning the ball.
	static constexpr float BANJIN_KONGQIU = 5;
	static constexpr float BANJIN_QIANGQIU = 33;
	static constexpr float BANJIN_FANGSHOU_DF = 140;
	static constexpr float BANJIN_FANGSHOU_MF = 110;
	static constexpr float BANJIN_FANGSHOU_FW = 40;
	static constexpr float DIST_ZUIREN_MIN = 22;
	static constexpr float TIME_ZHENGGQIU = 0.15f;
	static constexpr float TIME_QIANGQIU = 0.5f;
	static constexpr float K_QIANGDUAN_1 = 200;  // unused
	static constexpr float K_QIANGDUAN_2 = 0.5f; // unused
	static constexpr float DUIKANG_K_1 = 2.05f;  // what a contest costs
	static constexpr float DUIKANG_K_2 = 2;
	static constexpr float DUIKANG_K_3 = 0.15f;
	static constexpr float DUIKANG_K_4 = 0.05f;
	static constexpr float DUIKANG_MIN = 0.05f;
	static constexpr float DUIKANG_MAX = 0.8f;
	static constexpr int RENSHU_JINGONG = 1;  // unused
	static constexpr int RENSHU_FANGSHOU = 2; // unused
	static constexpr int RENSHU_PAOWEI = 2;   // how many run into space

	// Energy, fatigue, rage.
	static constexpr float XIAOHAO_K_1 = 7;
	static constexpr float XIAOHAO_K_2 = 0.8f;
	static constexpr float XIAOHAO_K_3 = 90;
	static constexpr float PILAO_XIAOHAO_MAX = 1;
	static constexpr float PILAO_MIN = 0.2f;
	static constexpr float PILAO_MAX = 1;
	static constexpr float HUIFU_K_1 = 0.05f;
	static constexpr float HUIFU_K_2 = 100000;
	static constexpr float NENGLIANG_JIASU_XIAOHAO_1 = -0.072f;
	static constexpr float NENGLIANG_JIASU_XIAOHAO_2 = 500;
	static constexpr float NENGLIANG_JIASU_XIAOHAO_3 = 0.38f;
	static constexpr float NENGLIANG_JIASU_MIN = 0.3f; // holding the sprint button doesn't start a player with less
	static constexpr float TIME_JIASU = 0.5f;          // unused
	static constexpr float NENGLIANG_BEIPO_CHUANQIU = 0.3f;
	static constexpr float GAILV_BEIPO_CHUANQIU = 0.5f;
	static constexpr float MAX_NUQI = 50;
	static constexpr float NUQI_NENGLIANG = 0.33f;
	static constexpr float NUQI_JIASU = 3;         // rage for a second of sprinting,
	static constexpr float NUQI_JIASU_DAIQIU = 14; // the same with the ball,
	static constexpr float NUQI_SHIQIU = 10;       // and for a goal conceded
	static constexpr float TIME_NUQI = 6;          // how long a second wind lasts

	// Shooting and passing.
	static constexpr float K_SHEMEN_1 = 0.1f;
	static constexpr float K_SHEMEN_2 = 200;
	static constexpr float K_SHEMEN_3 = 11;
	static constexpr float K_SHEMEN_4 = 350;
	static constexpr float K_SHEMEN_5 = 26;
	static constexpr float K_SHEMEN_SUCCESS_1 = 0.4f;
	static constexpr float K_SHEMEN_SUCCESS_2 = 1.15f;
	static constexpr float K_SHEMEN_SUCCESS_3 = 1.5f;
	static constexpr float K_SHEMEN_SUCCESS_4 = 0.45f;
	static constexpr float K_SHEMEN_SUCCESS_5 = 400;
	static constexpr float K_SHEMEN_SUCCESS_6 = 250;
	static constexpr float K_SHEMEN_SUCCESS_7 = 0;
	static constexpr float DIST_SHEMEN = 250; // a shot from closer than this is promising
	static constexpr float DIST_CHUANQIU_MIN = 150;
	static constexpr float DIST_CHUANQIU_MAX = 400;
	static constexpr float DIST_CHUANGAOQIU_MIN = 300;
	static constexpr float K_CHUANGAOQIU_GAILV = 0.5f; // unused
	static constexpr float DIST_JINGONG_CHUANQIU = 450;
	static constexpr float GAILV_DAIQIU_QIANFENG = 0.8f;
	static constexpr float GAILV_DAIQIU_ZHONGCHANG = 0.7f;
	static constexpr float GAILV_DAIQIU_HOUWEI = 0.4f;

	// The goalkeeper.
	static constexpr float DIST_PUQIU = 30;
	static constexpr float DIST_PUQIU_FANTAN = 100;
	static constexpr float K_PUQIU_1 = 0.1f;
	static constexpr float K_PUQIU_2 = 4;

	// Times, in seconds.
	static constexpr float TIME_GAME_MINUTE = 1.3f; // unused
	static constexpr float TIME_SHUAIDAO = 3;
	static constexpr float TIME_TINGZHI = 1.5f;
	static constexpr float TIME_SKILL_CD = 0.5f;
	static constexpr float TIME_SHOUT = 0.5f;
	static constexpr float TIME_HALT = 10; // no skill halts play for longer

	// How the weaker side is held back.
	static constexpr int ZHANLI_N = 3000;
	static constexpr int ZHANLI_PVP_D = 10000;
	static constexpr float ZHANLI_PVP_R_MIN = 0.3f;
	static constexpr int ZHANLI_M_MAX = 25;
	static constexpr int ZHANLI_K = 50;
	static constexpr int ZHANLI_ATTRIBUTE_MIN = 100;
	static constexpr int ZHANLI_SKILL_MIN = 1;

	// How far a player in this position watches the opponents around him.
	static constexpr float loadFangshouBanjing(std::string_view type) {
		return type == "FW" ? BANJIN_FANGSHOU_FW : type == "MF" ? BANJIN_FANGSHOU_MF : BANJIN_FANGSHOU_DF;
	}
};

} // namespace zuqiu
