namespace Kavora.Client;

internal static partial class ScriptClasses
{
    /// <summary>What a game that runs in the scripts builds on. The text reels are not for them.</summary>
    private static readonly Type[] Slot =
    [
        typeof(BarBottomGame),
        typeof(EnumShowWinType),
        typeof(FeatureJpManager),
        typeof(GameRuleManager_MedalRank),
        typeof(GameRuleManager_Slot),
        typeof(GameUICtrl_SlotPortrait),
        typeof(ISlotGameData),
        typeof(ISlotGameManager),
        typeof(ISlotMainGameBase),
        typeof(IWinSymbolSystemBase),
        typeof(PickVaultBonusObject),
        typeof(Reel),
        typeof(ReelData),
        typeof(ReelFace),
        typeof(ReelMgr),
        typeof(ReelMgr_Voltaris),
        typeof(ShowWinTaskCs),
        typeof(Slot_SoundSystemBase),
        typeof(SlotBetInfo),
        typeof(SlotCommonObjectCreator),
        typeof(SlotGameEventObjBase),
        typeof(SlotGameJpManager),
        typeof(SlotGameRuleManager),
        typeof(SlotJackpotRollerManager),
        typeof(SlotNetworkBase),
        typeof(SlotStateBase),
        typeof(SlotSymbol),
        typeof(SlotSymbolPool),
        typeof(SpinBtnState),
        typeof(SymbolInfo),
        typeof(WinEffectManager),
    ];
}
