#pragma once

#include "game/net/responses/Arena.h"
#include "game/net/responses/Auction.h"
#include "game/net/responses/ContentLoad.h"
#include "game/net/responses/DataChange.h"
#include "game/net/responses/Endless.h"
#include "game/net/responses/GameDataLoad.h"
#include "game/net/responses/Growth.h"
#include "game/net/responses/LeagueCup.h"
#include "game/net/responses/Login.h"
#include "game/net/responses/Payment.h"
#include "game/net/responses/PlayerLoad.h"
#include "game/net/responses/PvpUser.h"
#include "game/net/responses/Ranking.h"
#include "game/net/responses/Rewards.h"
#include "game/net/responses/Social.h"
#include "game/net/responses/Tollgate.h"

#include <tuple>

// Every answer that the server gives.
using AllResponses = std::tuple<VhDataChangeResponse, ArenaHomeResponse, ArenaLastRankResponse, ArenaBuyChanceResponse,
	ChangeArenaGroupResponse, ArenaStartResponse, ArenaRevengeResponse, ArenaMatchFinishResponse,
	LoadAuctionDataResponse, AuctionResponse, LoadRewardInfoResponse, LoadActivityInfoResponse, ListNewsResponse,
	EndlessHomeResponse, EndlessRankingRewardResponse, UserEndlessRecordResponse, EndlessFinishResponse,
	ContinueEndlessResponse, UserEndlessResponse, EndlessSweepResponse, CompleteEndlessSweepResponse,
	UserEndlessAndTollgateRewardResponse, ExportGameDataResponse, LoadGameInfoResponse, TrainResultResponse,
	FilterDevilTrainResponse, RollResponse, SynthetizeYuanfenStoneResponse, UsePropResponse, RecruitResponse,
	ZhiliaoResponse, LoadZhiliaoRecordResponse, SelectForeignResponse, LeagueHomeResponse, LeagueMatchStartResponse,
	LeagueMatchFinishResponse, UserLeagueResponse, UserLeagueWithOddsResponse, BetResponse, FormationForCompareResponse,
	RefreshAwaryRecordResponse, PreLoginResponse, LoginResponse, ListGameServersResponse, CheckVersionResponse,
	RecordPlayTimeResponse, ScrollMessageResponse, ZNLoginResponse, ZNMobileLoginResponse, LoadRechargeInfoResponse,
	ZnSdkPayResponse, PayRequestResponse, Rebate4TestResponse, PayZnRechargeResponse, ZnCheckPasswordResponse,
	LoadUserInfoResponse, RefreshUserInfoResponse, RankingHomeResponse, PvpMatchResponse, RankFinishResponse,
	PvpUserFootballersResponse, PvpUserFootballerWithRankResponse, DataRankingResponse, DailyTaskHomeResponse,
	DailyTaskRewardResponse, ReceiveAchievementRewardResponse, ReceiveTiwuRewardResponse, LoadUserSignInfoResponse,
	GrowthFundHomeResponse, LoadQiutanShopResponse, ExchangeResponse, ListCoseResponse, ListFriendResponse,
	ListFriendMessageResponse, TollgateStartResponse, TollgateFinishedResponse, TollgateSweepResponse>;
