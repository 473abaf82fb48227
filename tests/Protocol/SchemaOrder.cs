/*
 * Lists, for each protobuf schema file, its path, its package, the files it imports and the names
 * of its enums and messages in order. It is plain data without logic, and the sequence of the
 * names is as much part of it as the names themselves. Each file stands after the files it
 * imports: ts_protocol.proto follows the two iap files, ss_protocol and comm_protocol, and
 * ts_tcpsocket.proto follows ts_protocol.proto. Code that walks the array from the front therefore
 * meets an imported file before the one that needs it.
 */
namespace Kavora.Tests;

/// <summary>The declared order of each schema file, as the servers hold it.</summary>
internal static class SchemaOrder
{
    /// <summary>
    /// Names are parted by spaces and, in the raw strings, also by line breaks, so a reader must
    /// split at both. A name counts only together with its package: ArrayBool stands in both
    /// gs_protocol and ts_protocol, and four files share pb.ts_protocol. Case and spelling matter,
    /// as enumJPPrizeType beside EnumHitType shows. Put a new name where the schema declares it,
    /// not at the end or by alphabet, because moving one shifts the place of those after it. The
    /// field is readonly, but its elements could still be replaced, and the one array is shared by
    /// whoever reads it.
    /// </summary>
    public static readonly SchemaOutline[] Files =
    [
        new("comm_protocol/comm_protocol.proto", "pb.comm_protocol",
            imports: "",
            enums: "EnumErrorCode",
            messages: """
            ErrorResponse PlayerUpdCoins
            """),
        new("gs_protocol/gs_protocol.proto", "pb.gs_protocol",
            imports: "",
            enums: """
            EnumServerType EnumSlotType EnumGameType EnumCollectGameType enumJPPrizeType EnumHitType EnumBuffStateType
            EnumBuffType EnumBigWinType EnumLevelUpType EnumProgressScreenType EnumMiniGameType G036BattleEventType
            """,
            messages: """
            ArrayBool ArrayInt32 ArrayInt64 ArrayUInt32 ArrayUInt64 ArrayString PlayerLevelReward PlayerUpdInfo PlayerItemStatus
            PlayerItemPack PlayerItemCashBack PlayerItemCashBackInfo ReelSymbol ReelScreen ReelTape ReelScreenTable ReelTapeTable
            Point Size Rect IndexRect SymbolPoint SymbolPointList SymbolCollectPoint MovePoint WinScreenTable WinScreenTableList
            Progress EarnPoint MulPay Pay Range OnePay WinSPGame WinSPGameList CommonHitBase CommonHitSlot CommonHitCard
            CommonHitTopUp CommonHitPinata CommonHitMoon CommonHit CommonHitList GlobalHitList Rapid CommonReelActionBase
            CommonReelActionSymbol CommonReelActionTurn CommonReelActionChange CommonReelActionChangeMul
            CommonReelActionChangeOption CommonReelActionReelChange CommonReelActionBomb CommonReelActionHalvexWheel
            CommonReelActionLvUp CommonReelActionAddPoint CommonReelActionMegaSymbol CommonReelActionAddPinata
            CommonReelActionGameOverPinata CommonReelActionRemoveFillScreen CommonReelActionRemoveScreen
            CommonReelActionRemoveDrop CommonReelActionRemoveEnd CommonReelActionSymbolMove CommonReelAction CommonReelActionList
            CommonBuffBase CommonBuffScreen CommonBuffReel CommonBuffCell CommonBuffRndScreen CommonBuffRect CommonBuff
            CommonBuffList CommonPinata SymbolCollect SymbolCollectList CollectSymbolTable Section SectionTable
            CommonProgressScreenMap CommonProgressScreenLight CommonProgressScreenMapWord CommonProgressScreenBattle
            CommonProgressScreenBingo CommonProgressScreenG041 CommonProgressScreenG044 CommonProgressScreenBuyFeature
            CommonProgressScreen CommonProgressScreenList Pot CommonFastJP CommonFastSymbol CommonFastMultiple CommonFastSymbolMul
            CommonFastGame CommonFastGameList CommonFreeGameInfo CommonReSpinGameInfo CommonClassicGameInfo CommonStepInfo
            CommonRepeatBase CommonRepeatG042 CommonRepeatPickGame CommonRepeatPickCard CommonRepeatGame CommonRepeatList
            PrizeCoins PrizeScreenExt PrizeFGExt PrizeJP PrizeXOdds PrizeNewGame PrizeCount PrizeMaxRound PrizeWheelID
            PrizeMainGroup PrizeRandomCoins PrizeWildReel PrizeMoveToGrid PrizeTag PrizeScreenAdd PrizeEndRound PrizeRequest
            PrizeAllWin PrizeNull PrizeSymbol PrizeExtraPay PrizeSymbolMulPay PrizeCollectSymbol PrizePrevPayMulRound PrizeRankUp
            PrizeSlotScreenBuff PrizeAddRound PrizePelloran Prize WheelGrid Wheel CommonCardBase CommonCardTable CommonCardHit
            CommonCardScreen CommonScreenChild CommonScreenChildList ProbSaveInfo ProbMapCell ProbMap ProbLight ProbBetLevel
            BlazeBuff ReelBuff CellBuff PelloranExtraInfo PelloranFreeGameInfo PelloranMap PelloranMapWheelInfo QuivanneExtraInfo
            QuivanneJPGameInputInfo DrummalExtraInfo DrummalSFG Retrogem TessivarExtraInfo TessivarBankMap TessivarBankGameHistory
            TessivarWheelMap TessivarBankGame TessivarPickGameMap TessivarInput G005ExtraInfo G005Map G006ExtraInfo
            G006RespinSPSymbolInfo G006RespinSPSymbolList G006RespinJPPrizeWheelInfo G006RespinXOddsWheelInfo G007ExtraInfo
            G007Map G007MapWheelInfo G008ExtraInfo LanterroExtraInfo LanterroFreeGameInfo SelectGame G010ExtraInfo G010Map
            G010MapWheelInfo G011ExtraInfo G011ChessMapReward G011ChessMapInfo G011HousePageInfo G011HouseGameInputInfo
            G012ExtraInfo G012WheelGames G012WheelGame G012ChooseGame CapsavelInput G013ExtraInfo Bubble BubbleScreen G013WrapGame
            G013WrapGameInputInfo G014ExtraInfo G014Map G015ExtraInfo SandrelJPInput SandrelJPGames G016ExtraInfo G016PickInput
            G016FreeGameInfo G016Map G016Pick G017ExtraInfo G017FreeGameInfo G017Map G017MapWheelGameInfo G017MapSuperGameInfo
            G017MapSuperGameWheel G017StepGameInfo G017StepGamePrizeInfo G017StepGameRangeInfo PyrelleSGInput G018ExtraInfo
            G018Map G018MapWheelInfo G019ExtraInfo G019MatchInfo G019MatchInput G020ExtraInfo G020NextDeSymbolInfo
            G020NextDeSymbolInput G021ExtraInfo G021Map G021MapWheelInfo G022ExtraInfo G022MatchInfo G022TopUpInfo G022Input
            G023ExtraInfo G024ExtraInfo G024MatchInfo G024WheelGameInfo G024WheelGameCellInfo G024Input G025ExtraInfo
            G026ExtraInfo G026FgExtraInfo G026SymbolExtraInfo G027ExtraInfo G027LockUpGameInfo G027LockUpBonusScreen
            G027SymbolExtraInfo G028ExtraInfo G028SmashGame G028SmashGameScreenReel G028SmashGamePinataInfo G029ExtraInfo
            G029ExtraGameInfo G029MatchInfo G030ExtraInfo G030ClassicGameInfo G030ClassicGameCurrentInfo
            G030ClassicGmaeRecordInfoMap G030ClassicGmaeRecordInfoList G030ClassicGmaeRecordInfo G031ExtraInfo G032ExtraInfo
            G032Titanex G032Symbol G032SymbolExtra G033ExtraInfo G033WheelStepInfo G033StepInfo G033Input G034ExtraInfo
            G034RerivevStep G034StepInfo G034LastBGSnapShot G035ExtraInfo G035Titanex G035Symbol G035SymbolExtra G036ExtraInfo
            G036Battle G036BattleEvent GiftSpin G036Input G037ExtraInfo G038ExtraInfo G038MatchInfo G038WheelGameInfo
            G038WheelGameCellInfo G038Input G039ExtraInfo G040ExtraInfo G041ExtraInfo G041FreeGameInfo G042ExtraInfo G043ExtraInfo
            G044ExtraInfo G045ExtraInfo G050ExtraInfo ReConnectInfo APIEntryRequest APIEntryResponse DebugRngInputInfo
            APISpinRequest APISpinResponse APICollectRequest APICollectResponse APISkipReconnectRequest APISkipReconnectResponse
            """),
        new("ss_protocol/ss_protocol.proto", "pb.ss_protocol",
            imports: "",
            enums: "EnumSlotType EnumSlotMarkType EnumSlotBetType EnumFreeCoinID EnumShopItemID",
            messages: """
            SlotSet SlotSetList Fixed FixedList FixedMap BetLevel BetLevelList Buffer BufferList Buffer2 Buffer2List Buffer3
            Buffer3List CoinRank CoinRankList LevelRtp LevelRtpList SlotRtp SlotRtpList EventRtp EventRtpList PlayerLevel
            PlayerLevelList VipLevel VipLevelList AvatarSetting AvatarSettingList ShopProduct ShopProductList ShopBuyCoin
            ShopBuyCoinList ShopCashBank ShopCashBankList ShopLevelRange ShopLevelRangeList ShopSpecialOffer ShopSpecialOfferList
            ShopExtraPackage ShopExtraPackageList ShopKavQuest ShopKavQuestList ShopLuckyBingo ShopLuckyBingoList ShopSnakes
            ShopSnakesList ShopStarChallenge ShopStarChallengeList ShopIceFishing ShopIceFishingList ShopFoodStall
            ShopFoodStallList ShopGrandSale ShopGrandSaleList ShopOneTimeOffer ShopOneTimeOfferList ShopMissionMedal
            ShopMissionMedalList ShopWordMaster ShopWordMasterList Item ItemList Package PackageList MailSet MailSetList FreeCoin
            FreeCoinList BetMul BetMulList MulLevel MulLevelList StampWeight StampWeightList ShopEvent ShopEventList Advertisement
            AdvertisementList TutorialMission TutorialMissionList DailyTutorial DailyTutorialList OneTimeOfferReward
            OneTimeOfferRewardList Event EventList MiniEvent MiniEventList RankSetting RankSettingList KavQuestNewPlayerReward
            KavQuestNewPlayerRewardList KavQuestNewPlayerPass KavQuestNewPlayerPassList KavQuestQuest KavQuestQuestList
            KavQuestReward KavQuestRewardList KavQuestSeasonSlot KavQuestSeasonSlotList BingoStageInfo BingoStageInfoList
            BingoStageLink BingoStageLinkList BingoChestInfo BingoChestInfoList BingoChestPosition BingoChestPositionList
            SnakeStageInfo SnakeStageInfoList SnakeChestInfo SnakeChestInfoList StarChallengeSet StarChallengeSetList
            StarChallengeQuest StarChallengeQuestList IceFishingDifficulty IceFishingDifficultyList IceFishingSymbol
            IceFishingSymbolList IceFishingStampRate IceFishingStampRateList IceFishingTreasure IceFishingTreasureList
            FoodStallStageInfo FoodStallStageInfoList FoodStallMealInfo FoodStallMealInfoList FoodStallIngredientInfo
            FoodStallIngredientInfoList FoodStallChestInfo FoodStallChestInfoList MissionMedalInfo MissionMedalInfoList
            WordMasterStageInfo WordMasterStageInfoList WordMasterChestInfo WordMasterChestInfoList WhiteList WhiteListList
            """),
        new("ts_protocol/iap_android2.proto", "pb.ts_protocol",
            imports: "",
            enums: "",
            messages: """
            IAPPayloadAndroidDeveloperPayload IAPPayloadAndroidPurchaseDetailData IAPPayloadAndroidSkuDetailsData
            IAPPayloadAndroid
            """),
        new("ts_protocol/iap_ios.proto", "pb.ts_protocol",
            imports: "",
            enums: "",
            messages: """
            IAPIOSCancellationDate IAPIOSOriginalPurchaseData IAPIOSExpiresDate IAPIOSPurchaseDate IAPIOSPreorderDate
            IAPIOSReceiptCreationDate IAPIOSRequestDate IAPIOSInApp IAPIOSReceipt IAPIOSLatestReceiptInfo IAPIOSPendingRenewalInfo
            IAPPayloadIOS
            """),
        new("ts_protocol/ts_protocol.proto", "pb.ts_protocol",
            imports: "ts_protocol/iap_android2.proto ts_protocol/iap_ios.proto ss_protocol/ss_protocol.proto comm_protocol/comm_protocol.proto",
            enums: """
            EnumRequestCmd EnumServerType EnumErrorAction enumPlayerLogType enumThirdPartyType EnumIAPPlatformType EnumIAPResult
            EnumIAPShopType EnumPayResult EnumFreeCoinID EnumSpecOfferMode EnumMiniGameType EnumMiniGameDifficultyType
            EnumKavQuestShopType EnumLuckyBingoShopType EnumSnakeLadderShopType EnumSnakeLadderPointType EnumSnakeLadderChestType
            EnumStarChallengeShopType EnumIceFishingShopType EnumMissionMedalShopType EnumFoodStallShopType EnumWordMasterShopType
            EnumClientActionRecordClassType EnumClientActionRecordActionLogin EnumClientActionRecordActionMachine
            EnumClientActionRecordActionDaily EnumClientActionRecordActionJPBall EnumClientActionRecordActionTrinomen
            EnumClientActionRecordActionMail EnumClientActionRecordActionSystem EnumMissionStatus FBGiftType BonusType
            StampQuality SendFriendGiftType BroadCastType
            """,
            messages: """
            ArrayBool ArrayInt32 ArrayInt64 ArrayUInt32 ArrayUInt64 ArrayString ServerInfo ServerInfoList ServerInfoMapByName
            ServerInfoMapByType ServerInfoListMapByType MachineCodeSignInRequest MachineCodeSignInResponse IsWhiteListRequest
            IsWhiteListResponse LoginRequest LoginResponse HTTPLoginResponse EnterLobbyResponse EnterMaterialRequest
            EnterMaterialResponse EnterShopListRequest EnterShopListResponse ReturnLobbyResponse Request Error URLRequest
            URLRequestList AccessToken PlayerBetLevel PlayerLevel Player PlayerSelfDelete FbPlayer PlayerMapInfo VipYearKickOff
            VipInfo AvatarInfo PlayerAvatarInfo PlayerCashBank PlayerLoyaltyCard ShopBuyCoin ShopBuyCoinList GetShopBuyCoinRequest
            ShopCashBank ShopCashBankList SettleCashBackResponse ShopLevelRange ShopLevelRangeList ShopSpecialOffer
            ShopSpecialOfferList SpecialOfferRequest PlayerSpecialOffer ShopKavQuest ShopKavQuestList ShopLuckyBingo
            ShopLuckyBingoList ShopSnakeLadder ShopSnakeLadderList ShopStarChallenge ShopStarChallengeList ShopGrandSale
            ShopOneTimeOffer ShopOneTimeOfferList ShopIceFishing ShopIceFishingList ShopMissionMedal ShopMissionMedalList
            ShopFoodStall ShopFoodStallList ShopWordMaster ShopWordMasterList PlayerIAPReceipt PlayerOrderShopItem
            OrderShopItemResponse PlayerIAP PlayerIAPList PlayerIAPResultDetail PlayerIAPResult Round Prizer WheelCell Wheel
            RoundWheel PlayerFreeCoin PlayerFreeCoinMap GetFreeCoinRequest GetFreeCoinResult SubFreeCoinResult VivedadAzuvPremium
            TrinomenWheel Player7DayReward Player30DayLoginBonus MissionData MissionDataList MissionCollectRequest
            MissionCollectResponse WeeklyMission WeeklyMissionCollectRequest Reward WeeklyMissionCollectResponse ShopEvent
            ShopEventList EventList MailCollectCoupon MailCollectPrize MailCollectFreeSpin MailCollectFBGift
            MailCollectFBGiftVoucher MailCollectItem ChangeAvatarRequest MailCollect MailStampsFB MailStampsPrize MailStamps
            MailPackage MailBody Mail MailBox MailClaimed Multiplier Broadcast OneMessage BatchMessage StampLevel StampLevelList
            Stamp StampList StampSet StampSetList StampSeason StampSeasonList StampYear StampRecord StampHistory
            StampHistoryRequest StampPack StampPackList StampMailCollectList LuckySpinStatus LuckySpinCell LuckySpinEntryAck
            LuckySpinAck LuckySpinCollectAck StampCollectRequest StampCollectResponse PlayerGotLucky77 Advertisement
            AdvertisementList AdvertisementEventType PlayerAdCDTime PlayerAdvertisementList GetOneTimeOfferRequest
            CollectOneTimeOfferRequest OneTimeOfferResponse OneTimeOffer MiniGameDifficultyGetRequest MiniGameDifficultySetRequest
            MiniGameShopInfoRequest MiniGameInfoRequest MiniGamePlayRequest MiniGameCollectRequest MiniGameInfo MiniGameShopInfo
            MiniGameDifficultyBoard MiniGamePlayResponse MiniGameGetItemResponse MiniGameUpdateProgress
            PlayerKavQuestNewPlayerInfo PlayerKavQuestInfo PlayerKavQuestShopInfo KavQuestInfo PlayerKavQuestProgress
            PlayerKavQuestSlotSet PlayerKavQuestMissions PlayerKavQuestDifficultyBoard PlayerKavQuestDifficultyInfo
            PlayerLuckyBingoInfo PlayerLuckyBingoShopInfo LuckyBingoGetItemResponse PlayerSnakeLadderInfo
            PlayerSnakeLadderShopInfo SnakeLadderInfo PlayerSnakeLadderStageInfo SnakeLadderFinalPrize SnakeLadderPoint
            PlaySnakeLadderResponse SnakeLadderPointEffect SnakeLadderChestReward SnakeLadderGetItemResponse
            PlayerStarChallengeInfo StarChallengeInfo PlayerStarChallengeStageInfo PlayerStarChallengeQuestInfo
            PlayerStarChallengeMission PlayerStarChallengeShopInfo PlayerStarChallengeDailyBonusGame PlayerStarChallengeBonusGame
            StarChallengePokerTempestBonus PokerTempestBonusRound PokerTempestBonusScreen PokerTempestBonusTable
            PokerTempestBonusCard StarChallengePickVaultBonus PickVaultBonusRound PickVaultHit StarChallengeProgressResponse
            PlayerIceFishingInfo IceFishingInfo IceFishingChallengePoint IceFishingStage IceFishingPayTable IceFishingSymbolPay
            IceFishginRealRewards PlayerIceFishingShopInfo IceFishingGetItemResponse PlayerIceFishingDifficultyBoard
            PlayerIceFishingDifficultyInfo PlayerMissionMedalInfo PlayerMissionMedalShopInfo PlayerFoodStallInfo
            PlayerFoodStallDish PlayerFoodStallIngredient PlayerFoodStallShopInfo FoodStallGetItemResponse PlayerWordMasterInfo
            PlayerWordMasterShopInfo WordMasterGetItemResponse RankCommonInfoRequest RankCommonInfo RankRoomPlayerListRequest
            RankRoomPlayerInfo RankRoomPlayerList RankRoomHistoryRequest RankRoomHistory RankRoomHistoryList CurrEventItemMap
            TutorialQuest PlayerTutorialMission PlayerTutorialMissionUpd DailyTutorialInfo DailyTutorialInfoList DailyTutorialMap
            AdvertisementInfo CustomControlRequest CustomControlResult ThirdPartyUser Friend FriendList SyncFriendList
            SendFriendGift SendFriendGiftList PlayerItemStatus PlayerItemPack PlayerItemCashBack PlayerItemCashBackInfo
            ClientActionRecord ClientErrorLog LogTime LogPlayerLoginInfo LogPlayerPayInfo LogPlayerMailBoxInfo LogOnlinePlayerInfo
            LogPlayerActionRecord LogPlayerGetCoinsRecord LogPlayerBankruptRecord LogPlayerMiniGameRecord HelpshiftValue
            HelpshiftMeta PlayerOnBettingEvent PlayerOnLevelUpEvent PlayerMissionEvent PlayerMiniKavQuestEvent PlayerLucky77Event
            PlayerCashBack BatchPopListResponse BroadCast BroadCastMap
            """),
        new("ts_protocol/ts_tcpsocket.proto", "pb.ts_protocol",
            imports: "ts_protocol/ts_protocol.proto",
            enums: "",
            messages: "TCPSocketPack"),
    ];
}
