using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G032.G032_GameManager;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G032.G032_SoundSystem.Sound;

namespace Kavora.Games.G032;

/// <summary>The spins of base game and free games, the ways into the features, and the way back in.</summary>
public sealed partial class G032_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    internal const int RowsAbove = 2;
    private const float TriggerTime = 3.5f;

    private readonly ReelSuspense _scatterSuspense;
    private readonly ReelSuspense _featureSuspense;

    protected override G032_GameManager Hub { get; }

    /// <summary>This spin's suspense is for scatters, not for coins.</summary>
    public bool bScatterFocus { get; set; }

    /// <summary>By reel: it will show a boot or a coin.</summary>
    public bool[] bFeatureFocusResult { get; set; } = [];

    protected override FreeGame FreeGames => Hub.slotFreeGame;

    protected override WayBack[] WaysBack =>
    [
        new(GameTitanex, null, GameBase, Respin.Begin),
        new(GameTitanex, null, null, () => Respin.Begin(Phase.Play)),
        new(GameBase, null, GameTitanex, () => Respin.Begin(Phase.Collect)),
        FreeGamesUnderWay,
        FreeTotal with { Current = GameFree },
    ];

    private G032_SoundSystem Sounds => Hub.soundSystem;

    private G032_WinSymbolSystem Wins => Hub.winSymbolSystem;

    private G032_SlotCoinsRespinGame Respin => Hub.slotCoinsRespinGame;

    protected override ReelSuspense Suspense => bScatterFocus ? _scatterSuspense : _featureSuspense;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        var told = symbol.Id == FEATURE_C3_ID ? PrizeBehind(face, iFaceNum) ?? symbol : symbol;
        int shown = symbol.Id == FEATURE_C3_ID && JackpotOf(told) is >= 0 and var jackpot ? FirstJackpotPicture + jackpot : symbol.Id;
        string text = Hub.Coins.TextOf(shown, told.ExtraInfo);
        face.m_spSymbol.Picture = Hub.reelData.m_vecReelSprite[shown];
        face.m_txtShowString!.Text = text;
        face.m_txtShowString.Enabled = text.Length > 0;
    }

    /// <summary>
    /// What the reply's own table of prizes says of a visible place of the base game. One with which the player has entered, or with another
    /// count of reels, may be that of a feature.
    /// </summary>
    private Gs.ReelSymbol? PrizeBehind(Text_ReelFace face, int place)
    {
        var prizes = Data.currentScreenScoreTable;
        bool isOfReels = Data.currentGameType == GameBase && prizes?.Screens.Count == Reels.Count
            && !ReferenceEquals(prizes, Data.reConnectInfo?.CurrReelScreenScoreTable);
        int reel = Hub.reelMgr.m_vecReel.FindIndex(reel => reel.m_vecReelFace.Contains(face));
        return isOfReels ? prizes!.Screens.ElementAtOrDefault(reel)?.Symbols.ElementAtOrDefault(place - RowsAbove) : null;
    }

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game != GameTitanex;

    /// <summary>In the respin the bars stand on what each reply says that they pay.</summary>
    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        base.ReplyCame(reply);
        if (reply.CurrGame == GameTitanex)
        {
            Hub.jpBarManager.PauseJpUpdate(Hub.gameData);
        }
    }

    /// <summary>Coins hold the next reel only as long as their run is unbroken.</summary>
    protected override int FocusBegins(int reel)
    {
        Suspense.Begin(reel);
        return bScatterFocus || bFeatureFocusResult[reel] || reel == Reels.Count - 1 ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        // Low before each reel that is held. After the last one, or when the player has stopped them, it stays as it is until the round is over.
        if (!bStopClicked)
        {
            Sounds.FadeTo(G032_SoundSystem.Music.G032_BGM_Main, reel + 1 == Reels.m_iFocusReel ? G032_SoundSystem.Dimmed : 1, 0);
        }

        if (Wins.Shows(HeardWith(reel), SCATTER_ID))
        {
            Sounds.Play(Sound.G032_G014_SE_ScatterStop);
        }
        else if (Wins.Shows(HeardWith(reel), FEATURE_C2_ID, FEATURE_C3_ID, FEATURE_S1_ID))
        {
            Sounds.Play(Sound.G032_G011_SE_FeatureC2);
        }
        else
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    /// <summary>What is heard of held reels plays out when they land by themselves.</summary>
    protected override void ReelsStopped()
    {
        Sounds.Stop(Sound.G032_G008_SE_ReadyHand);
        Sounds.Stop(Sound.G032_G011_LSE_ReadyHand);
    }

    protected override void ReelStopOverCB(int reel) => Wins.ShowStopSymbols(reel, SCATTER_ID, FEATURE_C2_ID, FEATURE_C3_ID, FEATURE_S1_ID);

    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        if (Hub.bInFreeGame && Wins.CheckHaveWildSymbol())
        {
            yield return 1;
            Wins.WinSymbolInit();
            Wins.ShowWildLevelUp();
        }

        yield return Wait.For(base.CheckState());
    }

    /// <summary>
    /// The wins of a free spin stand for a second more before the next one is offered. Games that were won on the way are told by its count alone.
    /// </summary>
    protected override IEnumerator<Wait> GoOn()
    {
        if (!IsFreeNext || Data.currentGameType != GameFree)
        {
            yield return Wait.For(base.GoOn());
            yield break;
        }

        if (Data.vecWinFacePos.Count > 0)
        {
            yield return 1;
            Wins.WinSymbolInit();
        }

        GoOnToFreeSpin();
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature == GameTitanex ? CheckStateCoinsRespinGameStart() : base.LeadTo(feature);

    protected override IEnumerator<Wait> ShowTrigger(bool isMore) => Celebrate(GameFree, SCATTER_ID);

    private IEnumerator<Wait> Celebrate(Gs.EnumGameType feature, params int[] symbols)
    {
        yield return Wait.For(PauseAndClearWins());
        yield return MusicFades();
        SoundAlarm();
        Wins.Cheer(Hub.gameData.TriggerOf(GameBase, feature)?.HitWinTable, symbols.Contains);
        yield return TriggerTime;
    }

    private IEnumerator<Wait> CheckStateCoinsRespinGameStart()
    {
        yield return Wait.For(Celebrate(GameTitanex, FEATURE_C2_ID, FEATURE_C3_ID));
        Respin.Begin();
    }
}
