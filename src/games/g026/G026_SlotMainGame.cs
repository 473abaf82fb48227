using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>The spins of all games: reels that wait for their growth, windmills and pots that land, and the way to the wheels.</summary>
public sealed partial class G026_SlotMainGame : FeatureMainGame
{
    public const int Scatter = 1;

    private const float NextReelSoundsAfter = .3f;

    public G026_GameManager g026_GameManager;

    protected override G026_GameManager Hub => g026_GameManager;

    protected override bool MayStop => !Growth.CanReelFaceOpen;

    protected override AudioSourceCtrl? Music => Hub is { bInWheelGame: true, bInFreeGame: false }
        ? Sounds.Entry(G026_SoundSystem.Music.G026_BGM_WheelBonus)
        : base.Music;

    protected override FreeGame FreeGames =>
        IsFreeSuper ? Hub.superFreeGame : Hub.freeGame;

    protected override decimal WonSoFar =>
        Data.decTotalWinNum + (Data is { collectGameType: CollectG026WheelJp, nextGameType: GameBase or GameSuperfree } ? Data.decCollectGameWin : 0);

    protected override WayBack[] WaysBack =>
    [
        new(GameBase, CollectG026WheelJp, null, () => Hub.wheelGame.Begin(Phase.Collect)),
        new(GameSuperfree, CollectG026WheelJp, null, () => Hub.wheelGame.Begin(Phase.Collect)),
        new(GameWheel, null, null, Hub.wheelGame.Begin),
        new(GameSuper, null, null, Hub.wheelGame.Begin),
        NewFreeGames with { Go = BeginFreeAtWheel },
        FreeGamesUnderWay,
        FreeTotal with { When = () => FreeCount.CurrRound > 0 && !IsOldSuperCount },
    ];

    /// <summary>Super free games have taller reels than the last spin: they were collected before it, and only their count stands.</summary>
    private bool IsOldSuperCount =>
        IsFreeSuper && Data.currentScreenTable is { Screens: [var first, ..] } && first.Symbols.Count < G026_ReelFaceTransfrom.ClosedFaces(GameSuperfree);

    private G026_SoundSystem Sounds => Hub.soundSystem;

    private G026_ReelFaceTransfrom Growth => Hub.reelFaceTransfrom;

    private G026_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    public override void SetBaseReelCB()
    {
        foreach (var reel in Hub.reelMgr.m_vecReel)
        {
            (reel.m_actWaitStopOver, reel.m_actStopOver, reel.actExtra) = (LandReel, ReelStopOverCB, ReelFaceExtraInfoCheck);
        }
    }

    /// <summary>A feature's total counts to the tune of the base game, which a great win silences at once.</summary>
    public override void ShowWinCB()
    {
        if (Hub.bShowTotalWin && !IsBigWin)
        {
            PlayMusic();
        }

        base.ShowWinCB();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SetBaseReelCB();
    }

    protected override void ShowSavedRound() => Growth.ShowLayout(Data.bgScreenTable, GameBase);

    protected override void SpinBegins()
    {
        base.SpinBegins();
        Growth.CloseReels(Data.nextGameType);
    }

    /// <summary>All reels turn on through an omen, and all but the first until the frame has opened.</summary>
    protected override bool KeepsTurning()
    {
        if (Wins.IfHaveWinForecast())
        {
            Wins.ShowWinForecast(Data.currentGameType);
            return true;
        }

        return Growth.bShowExtraReelMove && Reels.m_iReelStopCount == 1;
    }

    /// <summary>The sound of a held reel plays to its end unless the player ends it.</summary>
    protected override void ReelsStopped() => Sounds.Entry(Sound.G026_G020_SE_ReadyHand_C1).Stop();

    protected override int MoreWraps(int reel) =>
        Growth.CanReelFaceOpen && reel > 1 ? G026_GameManager.I_OPEN_FRAME_RSET_STOP_TIME - Reels.m_iRestStopTimes : 0;

    protected override void ReelWaitStopCB(int reel)
    {
        var (first, last) = HeardWith(reel);
        bool hasScatter = false;
        for (int landed = first; landed <= last; landed++)
        {
            hasScatter |= Wins.Land(landed, static symbol => symbol == Scatter).Count > 0;
        }

        var pots = Growth.CanReelFaceOpen ? Wins.Find(IsPot, reel) : [];
        pots.ForEach(pot => Wins.FaceAt(pot.Reel, pot.Row).m_spSymbol.Node.Parent!.Bump(1.4f, .5f));
        var sound = hasScatter ? Sounds.Entry(Sound.G026_SE_C1Stop) : pots.Count > 0 ? Sounds.Entry(Sound.G026_SE_S1_Stop) : null;
        if (sound is null)
        {
            Hub.LandingSound.Plain();
        }
        else
        {
            Hub.LandingSound.Special(sound, hasScatter ? 2 : 1);
        }

        if (Growth.CanReelFaceOpen && reel > 0 && reel < Reels.Count - 1 && !Reels.m_bWaitShowFocusReel)
        {
            Delay(NextReelSoundsAfter, () => Sounds.Play(Sound.G026_G020_SE_ReadyHand_C1_ShortVer));
        }
    }

    protected override void ReelStopOverCB(int reel)
    {
        if (!Growth.bShowReelFaceOpen)
        {
            return;
        }

        if (reel == 0)
        {
            Growth.ShowExtraReelSymbolMove(Data.currentGameType);
        }
        else if (reel == Reels.Count - 1)
        {
            Growth.ShowExtraReelSymbolEnd();
        }
    }

    /// <summary>Lines are framed as soon as the reels stand, but nothing counts before the wolf has blown.</summary>
    protected override IEnumerator<Wait> WaitShowWin()
    {
        yield return Wait.While(() => Growth.bShowReelFaceOpen);
        yield return Wait.For(base.WaitShowWin());
    }

    /// <summary>The wheel has shown what won the games themselves; more of them fly from the pig coins to the count.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        if (isMore)
        {
            yield return MusicFades();
            SoundAlarm();
            SendExtraGames();
            yield return 2;
        }
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) =>
        feature is GameWheel or GameSuper ? LeadTo(Hub.wheelGame.Begin, ShowWheelTrigger()) : base.LeadTo(feature);

    /// <summary>The wheel still shows what it has won.</summary>
    private void BeginFreeAtWheel()
    {
        Hub.wheelGame.ShowCollectRecover();
        BeginFree();
    }

    private IEnumerator<Wait> ShowWheelTrigger()
    {
        ClearWins();
        yield return MusicFades();
        SoundAlarm();
        Wins.ShowWheelGameSymbolAni();
        Hub.collectBar.ShowCollectCoinBarCoin();
        yield return 2.5f;
    }
}
