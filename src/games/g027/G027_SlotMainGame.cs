using static Kavora.Client.SoundSystemCommon_Slot;
using static Kavora.Games.G027.G027_GameData;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>The base game: spins, eggs that fill the meter, the way into the features and back.</summary>
public sealed partial class G027_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    public const int MainReels = 5;
    public const int VisibleRows = Rows;

    private const int Wild = 4;
    private const float ForecastTime = 3.3f;

    private readonly G027_SuperFreeGame _superFreeGame;
    private readonly OneShot _forecast;

    protected override G027_GameManager Hub { get; }

    protected override FreeGame FreeGames => Hub.lockupGame;

    protected override bool IsFree(Gs.EnumGameType game) => game == GameLockup;

    /// <summary>The map can have come in the middle of a lock-up game, which then stands behind its features.</summary>
    protected override WayBack[] WaysBack =>
    [
        new(GameBase, CollectG027Wheel, null, WithinFree(() => Hub.mapCoinCollect.Begin(Phase.Collect))),
        new(GameLockup, CollectG027Wheel, null, WithinFree(() => Hub.mapCoinCollect.Begin(Phase.Collect))),
        new(GameWheel, null, null, WithinFree(Hub.mapCoinCollect.Begin)),
        new(GameSuperfree, null, null, WithinFree(() => _superFreeGame.Begin(Phase.Play)), () => HasSpunSuper() || FreeCount.CurrRound > 0),
        new(GameSuperfree, null, null, _superFreeGame.Begin),
        new(GameBase, CollectG027LockupGame, null, () => FreeGames.Begin(Phase.Collect)),
        new(GameBase, null, null, WithinFree(() => _superFreeGame.Begin(Phase.Collect)), HasSpunSuper),
        new(GameLockup, null, GameSuperfree, WithinFree(() => _superFreeGame.Begin(Phase.Collect)), HasSpunSuper),
        FreeGamesUnderWay,
        FreeTotal,
    ];

    /// <summary>Back at a coin cell that leads to lock-up games, the bar has only what the frames have paid; the rest comes with the coin.</summary>
    protected override decimal WonSoFar => Data.collectGameType == CollectG027Wheel && IsFreeNext ? Data.FramesWin : base.WonSoFar;

    private G027_SoundSystem Sounds => Hub.soundSystem;

    private G027_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private new G027_GameData Data => Hub.gameData;

    public void ShowWinForecast()
    {
        Sounds.Play(Sound.G027_LSE_FGTrigger);
        _forecast.Play();
        LandAfter(ForecastTime);
    }

    /// <summary>Grades the total of super free games; what frames have paid is not part of it.</summary>
    public bool CheckSFG_BIGWin() => Grade(Data.decTotalWinNum - Data.FramesWin, Hub.AverageBet);

    public override void BtnCB_SpinStop()
    {
        base.BtnCB_SpinStop();
        if (IsByHand)
        {
            Sounds.Stop(Sound.G027_SE_ReadyHand);
        }
    }

    /// <summary>The total of super free games is graded when it is shown, which may be with that of the lock-up game in which they were won.</summary>
    public override void ShowWinCB()
    {
        if (Hub.bInSuperFreeGameCollect)
        {
            CheckSFG_BIGWin();
        }

        base.ShowWinCB();
        Hub.bInSuperFreeGameCollect = false;
    }

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        face.m_txtShowString!.Enabled = symbol.Id == Wild;
        face.m_txtShowString.Text = SymbolWords.Wild;
    }

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game != GameSuperfree;

    protected override int FocusBegins(int reel)
    {
        Wins.ShowFocusFrame(reel);
        return reel + 1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Wins.CloseFocusFrame(reel);
        if (Wins.Shows(HeardWith(reel), SYMBOLC1_ID))
        {
            Sounds.Play(Sound.G027_G020_SE_ScatterStop);
        }
        else
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override void ReelStopOverCB(int reel) => Wins.ShowStopSymbols(reel, SYMBOLC1_ID);

    protected override IEnumerator<Wait> CheckState()
    {
        if (Data.currentGameType == GameLockup && Hub.bInLockupGame)
        {
            yield return Wait.For(ShowFrames());
        }

        yield return Wait.For(base.CheckState());
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameSuperfree => LeadTo(_superFreeGame.Begin, ShowFullMeter()),
        GameWheel => LeadToCoins(),
        _ => base.LeadTo(feature),
    };

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        ClearWins();
        yield return MusicFades();
        SoundAlarm();
        Wins.Cheer(symbol => symbol == SYMBOLC1_ID);
        if (isMore)
        {
            yield return 2;
            yield break;
        }

        if (Data.decTotalWinNum > 0)
        {
            Bar.ShowWin(Data.decTotalWinNum, bBig: false, bAdd: false, 1, actFinishCb: null, bOpenRollImmediatelyBtn: false);
        }

        yield return 3.5f;
    }

    private bool HasSpunSuper() => Data.extraInfo.FgCommonInfo is { CurrRound: > 0 };

    /// <summary>What the eggs of a lock-up round do to the frames.</summary>
    private IEnumerator<Wait> ShowFrames()
    {
        if (Wins.CheckHaveC1Symbol())
        {
            yield return 1;
        }

        yield return Wait.For(Wins.ShowLockFrameLevelUpAni());
        if (Data.GoldPrizes.Count > 0)
        {
            if (IsBigWin)
            {
                // It comes to the bar only when its overlay has gone, and the prizes are added to what stands there.
                yield return WinIsShown();
            }

            yield return Wait.For(Wins.ShowGoldFrameCoinAni());
        }
    }

    private IEnumerator<Wait> ShowFullMeter()
    {
        ClearWins();
        yield return Wait.For(Hub.collectBar.FillUp());
        yield return .5f;
    }

    /// <summary>The music goes on softly below the map.</summary>
    private IEnumerator<Wait> LeadToCoins()
    {
        SetButton(SpinBtnState.Disable);
        yield return 1.6f;
        ClearWins();
        Sounds.FadeTo(Music!, Hub.bInLockupGame ? 0 : .2f);
        Hub.mapCoinCollect.Begin();
    }
}
