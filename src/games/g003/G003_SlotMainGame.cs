/*
 * Runs the base game and leads from a spin into the collects and features it has won. CheckState
 * shows the win, lets _rapid collect the drums and then hands over to the base class, with LeadTo
 * giving the steps into a feature. For a player who comes back, WaysBack pairs saved states with
 * the action that takes each up again. FollowBet keeps both rows of jackpots in step with the bet.
 * The round's state lives in Hub and its game data, which the features read and write as well.
 */
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G003.G003_SoundSystem.Sound;

namespace Kavora.Games.G003;

/// <summary>The base game: spins with suspense, jackpots that follow the bet, the way into the features and back.</summary>
public sealed partial class G003_SlotMainGame : FeatureMainGame
{
    public const int MainReels = 5;

    private const int Rows = 3;
    private const float ClassicCountTime = 3;

    public G003_GameManager g003_GameManager;

    private readonly G003_SlotRapidGame _rapid;

    public static G003_SlotMainGame Instance => SceneSingleton<G003_SlotMainGame>.Instance;

    public bool bHaveRapidJackpotCollect => Data.HasToCollect(CollectDrummalRapidJp);

    public bool bHaveRetrogemCollect => Data.collectGameType == CollectDrummalDiamond;

    protected override G003_GameManager Hub => g003_GameManager;

    /// <summary>Classic machines that are taken up again begin with an empty bar.</summary>
    protected override decimal WonSoFar => Data.nextGameType == GameClassic ? 0 : base.WonSoFar;

    protected override bool IsStopPressHeard => false;

    /// <summary>Games that are all played wait for their collect, even where the server still names them as the next.</summary>
    protected override bool IsFreeNext => base.IsFreeNext && !(Hub.bInFreeGame && AreAllPlayed);

    /// <summary>
    /// The list is built anew on each read, and its conditions read the counts only when they are
    /// called. The row with GameBase and GameClassic needs a free game begun and machines with
    /// rounds left, such as round 2 of 5. AreAllPlayed counts extra rounds too: with a MaxRound of
    /// 8 and an ExtraRound of 5 it turns true at round 13.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(null, CollectDrummalRapidJp, null, WithinFree(RapidCollectRecover)),
        new(null, CollectDrummalDiamond, null, WithinFree(() => Hub.retrogemGame.Begin(Phase.Collect))),
        new(GameClassic, null, null, WithinFree(ResumeRetrogem)),
        new(GameBase, null, GameClassic, WithinFree(ResumeRetrogem), () => FreeCount.CurrRound > 0 && Data.retrogem.CurrRound < Data.retrogem.MaxRound),
        new(null, null, null, () => FreeGames!.Begin(Phase.Collect), () => IsFreeNext && AreAllPlayed),
        FreeGamesUnderWay,
        new(GameBase, null, null, ResumeFree, () => FreeCount.CurrRound > 0 || Data.decCollectGameWin > 0),
    ];

    /// <summary>Whether all free games are played. Without a count they are not; before they begin, it may be that of earlier ones.</summary>
    private bool AreAllPlayed => FreeCount.MaxRound > 0 && FreeCount.CurrRound >= FreeCount.MaxRound + FreeCount.ExtraRound;

    /// <summary>
    /// Hides the inherited Data, so that this class gets the machine's own type with retrogem and
    /// LitDrums.
    /// </summary>
    private new G003_GameData Data => Hub.gameData;

    /// <summary>Counts the win of a classic machine on the bar, after the overlay of a big win.</summary>
    public void ShowCollectWin(decimal win)
    {
        // The bar gets only what it lacks: with a total of 50 and 30 on the bar, 20 are added. The
        // parameter win decides only whether the count is a large one.
        decimal addWin = Data.decTotalWinNum - Bar.GetBotBarCurrentMoney();
        if (Data.bigWinType != Gs.EnumBigWinType.BigwinNone)
        {
            // The overlay takes over the count, so the sounds of the classic machines below are
            // left out.
            ShowBigWin(addWin, adds: true, ClassicCountTime);
            return;
        }

        bool isLarge = win >= Hub.LargeWin;
        Hub.soundSys.Play(Sound.ClassicSlot_LSE_WinningsLow);
        // A win that reaches Hub.LargeWin passes -1 instead of a fixed time. End goes along as the
        // callback that swaps the counting sound for the stop sound.
        Bar.ShowWin(addWin, isLarge, bAdd: true, isLarge ? -1 : ClassicCountTime, End, bOpenRollImmediatelyBtn: true);

        void End()
        {
            Hub.soundSys.Stop(Sound.ClassicSlot_LSE_WinningsLow);
            Hub.soundSys.Play(Sound.ClassicSlot_SE_WinningsStop);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SceneSingleton<G003_SlotMainGame>.Enter(this);
    }

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game != GameClassic;

    /// <summary>Both rows of jackpots and the meter are shown with the reels.</summary>
    protected override void ShowSavedRound()
    {
        base.ShowSavedRound();
        Hub.featureJpManager!.SetJpBase(Bar.GetCurrentBet());
        SetUltraBonus(Data.LitDrums);
        // With isInit the open boards over the reels start to glitter and do not play their unlock
        // sweep.
        ShowJackpotsFor(Hub.RoundBet, isInit: true);
    }

    protected override void FollowBet()
    {
        base.FollowBet();
        decimal bet = Hub.RoundBet;
        // The first number stands for the whole row, so the list must not be empty. When its bet
        // is unchanged, SetJpBase is not called again.
        if (bet != Hub.featureJpManager!.list_JpNumAni[0].decCurrentBet)
        {
            Hub.featureJpManager.SetJpBase(bet);
        }

        ShowJackpotsFor(bet, isInit: false);
    }

    protected override int FocusBegins(int reel)
    {
        Hub.winSymbolAniSystem.prewinCtrl.Begin(reel);
        // Names the reel after this one and ends with -1: reel 3 gives 4, reel 4 gives -1.
        return reel + 1 < MainReels ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Hub.winSymbolAniSystem.prewinCtrl.End(reel);
        Hub.winSymbolAniSystem.CheckHintSymbols(reel);
        Hub.winSymbolAniSystem.CheckDiamondSymbols(reel);
    }

    /// <summary>Drums are collected before whatever else the spin has won.</summary>
    protected override IEnumerator<Wait> CheckState()
    {
        yield return WinIsShown();
        if (bHaveRapidJackpotCollect)
        {
            ClearWins();
            yield return Wait.For(_rapid.Play());
            // The collected win is shown here only in the base game with no feature ahead.
            // Otherwise the bar has just the count that _rapid ran.
            if (!Hub.bInFreeGame && Data.nextGameType == GameBase)
            {
                ShowWin(Data.decCollectGameWin, adds: true);
            }
        }

        // The base class goes on only when the drums are done, so a feature cannot start over a
        // running collect.
        yield return Wait.For(base.CheckState());
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameClassic => EnterRetrogem(),
        GameFree or GameSuperfree => GoOnBase(),
        _ => base.LeadTo(feature),
    };

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        // Only a first trigger stops the music and sounds the alarm; games won on top leave the
        // music running.
        if (!isMore)
        {
            SetButton(SpinBtnState.Disable);
            yield return MusicFades();
            SoundAlarm();
            Music!.Stop();
        }

        ClearWins();

        var wonIn = !isMore ? GameBase : Hub.bHaveSuperFreeGame ? GameSuperfree : GameFree;
        // A super trigger is looked up first, then a plain one of the same game. If neither is
        // found, null goes on and ShowScatterAni cheers with an empty table.
        Hub.winSymbolAniSystem.ShowScatterAni((Data.TriggerOf(wonIn, GameSuperfree) ?? Data.TriggerOf(wonIn))?.HitWinTable);
        // With super free games at hand the meter is shown full, whatever LitDrums says.
        SetUltraBonus(Hub.bHaveSuperFreeGame ? G003_UltraBonusCtrl.Full : Data.LitDrums);
        yield return 2;
    }

    private void SetUltraBonus(int lit)
    {
        Hub.superBonusCtrl.ShowIcon(lit);
        Hub.soundSys.Play(Sound.G003_SE_MeterLight);
    }

    private void RapidCollectRecover()
    {
        // Has to be set before TakeBack, because CheckState runs _rapid.Play, which reads the flag
        // to skip drums already seen and then clears it.
        _rapid.isRecover = true;
        TakeBack(Exit.CheckState);
    }

    private void ResumeRetrogem() => Hub.retrogemGame.Begin(Phase.Play);

    private IEnumerator<Wait> EnterRetrogem()
    {
        ClearWins();
        // The flight reads the diamonds on the reels and fills the spin panels, so it runs to its
        // end before the machines begin.
        yield return Wait.For(Hub.winSymbolAniSystem.ShowDiamondSymbolFlyAnime());
        Hub.retrogemGame.Begin();
    }

    private void ShowJackpotsFor(decimal bet, bool isInit)
    {
        Hub.SetJpBet(bet);
        Hub.topJpMgr.UnlockBet(Bar.m_vecBetRange, bet, isInit);
        // Only the answer of this row decides the sound; the boards over the reels change without
        // one.
        if (Hub.rapidJpMgr.UnlockBet(Bar.m_vecBetRange, bet, isInit))
        {
            Hub.soundSys.Play(Sound.G003_SE_BetUnlock);
        }
    }
}
