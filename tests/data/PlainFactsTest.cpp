#include "game/data/App.h"
#include "game/data/cipher/AESEncryption.h"
#include "game/data/cipher/EncodeUtil.h"
#include "game/data/config/LocaleMessageDao.h"
#include "game/data/device/AccountDao.h"
#include "game/data/device/ChannelUtil.h"
#include "game/data/device/DevicePerformanceUtil.h"
#include "game/data/player/UserDao.h"
#include "game/data/reports/MyTDGAItem.h"
#include "game/data/texts/LocalizationUtil.h"

#include "engine/core/Log.h"
#include "engine/storage/Files.h"
#include "engine/storage/Preferences.h"

#include "TemporaryFolder.h"
#include "TestDatabase.h"

#include <gtest/gtest.h>

namespace {

TEST(PlainFacts, ChannelAndPlayerNameThePlayer) {
	const TestDatabase database;
	Account account;
	account.userId = "7";
	DaoManager::accountDao->insert(account);
	EXPECT_EQ(App::getChannelPlusUserId(), "000001_7");
	EXPECT_EQ(ChannelUtil::getCurrentChannelName(), "KTAPK");
	EXPECT_EQ(ChannelUtil::channelName("123456"), "其他");
}

TEST(PlainFacts, AMissingMessageShowsItsKeyAndAnEmptyOneIsEmpty) {
	const TestDatabase database;
	const engine::LogCapture log;
	LocaleMessage message;
	message.key = "prop.1";
	DaoManager::localeMessageDao->insert(message);
	EXPECT_EQ(LocalizationUtil::getStringFromDB("prop.1"), "");
	EXPECT_EQ(LocalizationUtil::getStringFromDB("prop.2"), "prop.2");
	EXPECT_TRUE(log.contains("key not found for prop.2"));
}

TEST(PlainFacts, ChoicesAreKeptForEachPlayerAndServer) {
	const TestDatabase database;
	const TemporaryFolder folder;
	const std::string before = engine::dataFolder();
	engine::setDataFolder(folder.path());
	User user;
	user.id = 42;
	DaoManager::userDao->insert(user);
	engine::Preferences::setInt("vhCurrentServer", 3);
	EXPECT_EQ(MyTDGAItem::getTuoguanSettingKey(), "vhTuoguan_3_42");
	EXPECT_EQ(MyTDGAItem::getLeagueReportName(), "vhLeagueReport_42");
	engine::setDataFolder(before);
}

TEST(PlainFacts, ReportedNamesAreThePlayersWords) {
	EXPECT_EQ(MyTDGAItem::getVIPPackageName4Discount(3), "VIP3 pack (discount)");
	EXPECT_EQ(MyTDGAItem::getAuctionLevelName(7), MyTDGAItem::AUCTION_LEVEL_1.text());
	EXPECT_EQ(MyTDGAItem::getTrainTypeName("AGILITY"), "Agility");
	EXPECT_EQ(MyTDGAItem::getTrainTypeName("agility"), "");
	EXPECT_EQ(MyTDGAItem::getEventUpgradeSkillValueName("BLUE"), "Blue skill");
}

TEST(PlainFacts, CredentialsAreReadOnlyWithTheSharedKey) {
	for (const std::string text : {"", "device id", "sixteen letters!", "Zoë"})
		EXPECT_EQ(AESEncryption::AESDecrypt(AESEncryption::AESEncrypt(text)), text);
	EXPECT_EQ(AESEncryption::AESEncrypt("").size(), 24U);
	EXPECT_THROW(AESEncryption::AESDecrypt("no Base64!"), std::runtime_error);
	EXPECT_NE(EncodeUtil::encode("1_2_0_WIN"), AESEncryption::md5("1_2_0_WIN"));
}

TEST(PlainFacts, DrawingQualityFollowsTheWeakerPart) {
	using Level = DevicePerformanceLevel;
	const struct {
		DevicePerformanceUtil::Hardware hardware;
		Level level;
	} cases[] = {
		{{0, 3000, 6000}, Level::Mid},
		{{0, 3000, 3999}, Level::Low},
		{{0, 4000, 8000}, Level::High},
		{{0, 3999, 16000}, Level::Mid},
		{{0, 1999, 16000}, Level::Low},
		{{0x8086, 9000, 16000}, Level::Low},
	};
	for (const auto& [hardware, level] : cases)
		EXPECT_EQ(DevicePerformanceUtil::GetDevicePerformanceLevel(hardware), level) << hardware.graphicsMegabytes;
}

} // namespace
