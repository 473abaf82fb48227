using static Kavora.Games.G010.G010_GameManager;
using static Kavora.Games.G010.G010_SoundSystem;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G010;

/// <summary>The base game and the spins of both kinds of free games; the way into features and back into an interrupted one.</summary>
public sealed partial class G010_SlotMainGame : FeatureMainGame
{
    private const float SfgWildNumShowTime = 1.1f;
    private const float BeforeWheel = 2;
    private const float BeforeSuperFree = 3;

    public G010_GameManager g010_GMgr;
    public G010_SlotFreeGame g010_SlotFree;

    private readonly G010_SlotFreeGame _superFree;

    protected override G010_GameManager Hub => g010_GMgr;

    protected override bool IsStopPressHeard => IsByHand;

    /// <summary>In free games, too, each win is counted as the round's total.</summary>
    protected override bool AddsWins => false;

    protected override FreeGame FreeGames => Data.nextGameType == GameSuperfree || HasSpunSuper ? _superFree : g010_SlotFree;

    /// <summary>Games under way are collected before those of the other kind begin.</summary>
    protected override bool IsFreeNext => base.IsFreeNext && !(HasSpunSuper && Data.nextGameType == GameFree);

    /// <summary>A respin that is taken up again begins with an empty bar, one that waits to be collected with what it has won.</summary>
    protected override decimal WonSoFar =>
        Data.collectGameType == CollectG010Voltaris ? Data.decCollectGameWin
        : Data.nextGameType is GameVoltaris or GameSelect ? 0
        : base.WonSoFar;

    protected override WayBack[] WaysBack =>
    [
        new(GameVoltaris, null, null, WithinFree(() => Hub.voltaris.Begin(Phase.Play))),
        new(GameSelect, null, null, () => Run(ResumeSelect())),
        new(null, CollectG010Voltaris, null, WithinFree(() => Hub.voltaris.Begin(Phase.Collect))),
        new(GameWheel, null, null, Hub.wheelBonus.Begin),
        new(GameSuperfree, null, null, ResumeFree),
        new(null, CollectG010Wheel, null, Hub.wheelBonus.ShowCollectRecover),
        new(GameFree, null, null, ResumeFree),
        FreeTotalAfterFeature,
    ];

    /// <summary>Super free games are played, or wait for a player who comes back. When they are collected, their count may still stand.</summary>
    private bool HasSpunSuper => FreeCount.CurrRound > 0 && Data.currentGameType == GameSuperfree
        && (Hub.bInSuperFreeGame || (FreeGamesBegun is null && FreeCount.CurrRound == FreeCount.MaxRound));

    private G010_SoundSystem Sounds => Hub.soundSystem;

    private G010_WinSymbolSystem Wins => Hub.winSymbolAniSystem;

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum) => Hub.Labels.Write(face, symbol);

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game is not (GameVoltaris or GameSelect);

    protected override void ReelWaitStopCB(int reel)
    {
        Wins.Land(reel);
    }

    protected override IEnumerator<Wait> BeforeWins()
    {
        if (Hub.bInSuperFreeGame && Wins.ShowSfgWildAni())
        {
            Sounds.Play(SE.G010_SE_WildMultiSwitch);
            yield return SfgWildNumShowTime;
        }

        yield return Wait.For(base.BeforeWins());
    }

    /// <summary>What a respin has won is on the bar already, and the round's total is counted once more. A great win is not celebrated again.</summary>
    protected override IEnumerator<Wait> WaitShowWin()
    {
        if (Data.currentGameType != GameVoltaris || !IsBigWin)
        {
            return base.WaitShowWin();
        }

        bPassCheckState = true;
        return GameWait.Nothing();
    }

    /// <summary>
    /// A tune that a feature has silenced comes back with a great win, and otherwise with the next spin. After a reconnect only a respin that had
    /// not begun has silenced it.
    /// </summary>
    protected override void BringMusicBack()
    {
        if (IsBigWin || (Hub.bIsRecover && !Hub.voltaris.WasNew))
        {
            PlayMusic();
        }
    }

    /// <summary>The wins of a feature's last spin end with it.</summary>
    protected override IEnumerator<Wait> GoOnBase()
    {
        if (Data.currentGameType != GameBase)
        {
            Wins.WinSymbolInit();
        }

        return base.GoOnBase();
    }

    /// <summary>Super free games are collected before whatever follows them.</summary>
    protected override IEnumerator<Wait> GoOn() => Hub.bInSuperFreeGame && !IsFreeNext ? GoOnBase() : base.GoOn();

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        if (Data.nextGameType != GameSuperfree)
        {
            return ShowMoons(isMore);
        }

        if (!isMore)
        {
            // After free games the tune fades within that time.
            return FallSilent(Hub.bInFreeGame ? BeforeSuperFree - MachineSounds.FadeTime : BeforeSuperFree);
        }

        ClearWins();
        return GameWait.Nothing();
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameVoltaris => LeaveForRespin(),
        GameWheel => LeaveForWheel(),
        _ => base.LeadTo(feature),
    };

    private IEnumerator<Wait> ShowMoons(bool isMore)
    {
        ClearWins();
        yield return 1;
        if (!isMore)
        {
            yield return MusicFades();
            SoundAlarm();
        }

        Wins.Cheer(symbol => symbol == Scatter);
        yield return 3;
        FadeMusicTo(0, .1f);
    }

    private IEnumerator<Wait> LeaveForWheel()
    {
        ClearWins();
        yield return Wait.While(() => Hub.meterBar.easingMove.Enabled);
        Music!.Stop();
        yield return BeforeWheel;
        Hub.wheelBonus.Begin();
    }

    /// <summary>A player who was cut off at the choice of further spins gets those that the server has chosen.</summary>
    private IEnumerator<Wait> ResumeSelect()
    {
        Link.SendStep();
        yield return Link.Reply();
        WithinFree(() => Hub.voltaris.Begin(Phase.Play))();
    }

    private IEnumerator<Wait> LeaveForRespin()
    {
        ClearWins();
        yield return 1.5f;
        Wins.Cheer(Hub.Labels.IsCoin);
        Hub.FreezeJackpots();
        Music!.Stop();
        SoundAlarm();
        yield return 2;
        Hub.voltaris.Begin();
    }
}
