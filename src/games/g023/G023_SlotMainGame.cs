using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G023.G023_SoundSystem.Sound;

namespace Kavora.Games.G023;

/// <summary>The base game and the free games: spins with suspense and the imp's shows, the way to the map and back.</summary>
public sealed partial class G023_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    public const int MainReels = 5;

    /// <summary>Embers wait on their wilds for as long as they then fly.</summary>
    private const float FlightTime = .3f;

    public G023_GameManager g023_GameManager;

    private readonly ReelSuspense _suspense;
    private readonly JackpotReelLights _lights;
    private readonly JackpotReelAtRest _jackpotReel;
    private readonly Flights _flights;

    protected override G023_GameManager Hub => g023_GameManager;

    protected override AudioSourceCtrl? Music => Hub.Music;

    protected override bool MayLand => base.MayLand && !Hub.reelAction.bReelAction;

    protected override FreeGame? FreeGames => IsFreeSuper ? Hub.superFreeGame : base.FreeGames;

    /// <summary>A spin whose jackpot waits is shown again, so the bar begins with what was won before it.</summary>
    protected override decimal WonSoFar =>
        Data.collectGameType == CollectG023Fastjp ? Data.decTotalWinNum - Data.decWinNum
        : Data.nextGameType == GameSuperfree && FreeCount.CurrRound == 0 ? 0
        : Data.decTotalWinNum + (Data.nextGameType == GameClassic ? Data.decCollectGameWin : 0);

    protected override WayBack[] WaysBack =>
    [
        new(null, CollectG023Fastjp, null, WithinFree(() => TakeBack(Exit.ShowResult))),
        new(GameClassic, null, null, Hub.classicSlotsManager.ClassicRecover),
        new(GameSuperfree, null, null, BeginFree, () => FreeCount.CurrRound == 0),
        new(GameSuperfree, null, null, ResumeFree),
        new(null, CollectG023Classic, null, Hub.classicSlotsManager.ClassicCollectRecover),
        SuperFreeTotal(() => Hub.superFreeGame.Begin(Phase.Collect)),
        FreeGamesUnderWay,
        FreeTotal with { Current = GameFree },
    ];

    private new G023_GameData Data => Hub.gameData;

    private G023_SoundSystem Sounds => Hub.soundSystem;

    private G023_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    private bool IsJackpotOpen => Data.HasToCollect(CollectG023Fastjp);

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) =>
        G023_WinSymbolSystem.ReelFaceExtraInfoCheck(face, symbol, iFaceNum);

    /// <summary>The sixth reel stands on a jackpot from 1, or on none.</summary>
    public void SetFastJpReelFace(int jackpot)
    {
        DarkenJackpotReel();
        _jackpotReel.Show(Hub.iFastJpResult = jackpot);
    }

    /// <summary>Puts the lights of the jackpot reel out; what it has landed on stays.</summary>
    public void DarkenJackpotReel() => _lights.Flash(false);

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is GameBase or GameFree;

    protected override void TakeRecord(Gs.ReConnectInfo round)
    {
        base.TakeRecord(round);
        Hub.SetFastJpResult(Data.GetFastJpData());
    }

    protected override void ShowSavedRound()
    {
        bool bFree = HasSpunFree && Data.currentGameType != GameSuperfree && FreeCount.ReelScreenTable is { Screens.Count: > 0 };
        Reels.SetFaces(bFree ? FreeCount.ReelScreenTable : Data.bgScreenTable);
        Reels.At(MainReels).TakeTape(JackpotStrip.OfJackpots.Tape());
        SetFastJpReelFace(Hub.iFastJpResult);
    }

    protected override void SpinBegins()
    {
        base.SpinBegins();
        DarkenJackpotReel();
    }

    protected override int MoreWraps(int reel) => Wins.MoreWraps(reel);

    /// <summary>Once suspense begins, each later reel is held too: a wild one passes it on, and the sixth takes it only with a jackpot.</summary>
    protected override int FocusBegins(int reel)
    {
        if (reel == MainReels)
        {
            Sounds.Play(Sound.G023_G001_SE_JackpotReel);
            _lights.FocusFrame.Active = true;
            return -1;
        }

        if (Wins.IsWildReel(reel))
        {
            Reels.m_iNextChangeSymbolCount = 0;
        }
        else
        {
            _suspense.Begin(reel);
        }

        return reel + 1 < MainReels || Hub.iFastJpResult != 0 ? reel + 1 : -1;
    }

    protected override void ReelsStopped()
    {
        Sounds.Stop(Sound.G023_SE_ReadyHand);
        Sounds.Stop(Sound.G023_G001_SE_JackpotReel);
    }

    protected override void ReelWaitStopCB(int reel)
    {
        if (reel == MainReels)
        {
            _lights.FocusFrame.Active = false;
        }
        else
        {
            _suspense.End(reel);
        }

        Wins.Land(reel, bStopClicked);
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        if (IsJackpotOpen)
        {
            yield return Wait.For(CollectJackpot());
        }

        yield return Wait.For(Hub.reelAction.ReelActionAtStop());
        yield return Wait.For(base.BeforeWins());
    }

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        if (!isMore)
        {
            ClearWins();
            if (IsFreeSuper)
            {
                yield return Wait.For(AwaitMeter());
                yield break;
            }
        }

        yield return MusicFades();
        ClearWins();
        SoundAlarm();
        ((G023_WinSymbolSystem)WinSymbols).ShowFreeGameSymbolAni();
        yield return isMore ? 3 : 3.5f;
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameClassic => LeadToClassic(),
        _ => base.LeadTo(feature),
    };

    private IEnumerator<Wait> LeadToClassic()
    {
        ClearWins();
        yield return Wait.For(AwaitMeter());
        Sounds.FadeOut(Music!);
        Hub.classicSlotsManager.Begin();
    }

    /// <summary>The map comes when the player has seen the meter fill.</summary>
    private IEnumerator<Wait> AwaitMeter()
    {
        yield return Wait.While(() => Hub.collectBar.easingMove.Enabled);
        yield return Hub.bIsRecover ? 1 : .5f;
    }

    /// <summary>The jackpot is collected before anything else of the spin is shown, and goes straight to the player's coins.</summary>
    private IEnumerator<Wait> CollectJackpot()
    {
        decimal win = Data.decCollectGameWin;
        _lights.Flash(true);
        yield return 1.5f;
        yield return Wait.For(Hub.panelManager.ShowJackpotBoard(win, Hub.iFastJpResult));
        Hub.barTopGame.AddUserMoneyAnimation(win, 1);
        yield return .5f;
    }

    /// <summary>Below a wild as high as the reel the cells stay covered, and only their embers are seen.</summary>
    private bool ShowCollectAni()
    {
        var wilds = Wins.CellsOf(G023_WinSymbolSystem.Wild);
        wilds.FindAll(wild => !Wins.IsWildReel(wild.Reel)).ForEach(wild => Wins.Figures.PlayOnce(wild.Reel, wild.Row, SymbolMotions.Fire));
        return Hub.collectBar.Send(_flights, wilds.Select(wild => Wins.Figures.CellAt(wild.Reel, wild.Row)), FlightTime, FlightTime);
    }
}
