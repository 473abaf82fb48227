/*
 * Leads the base game into its features and resumes them for a player who comes back. LeadTo picks
 * a routine by the feature that was won; the ones written here clear the wins, let music or meter
 * settle and then start the feature, which the hub holds. WaysBack pairs a saved state with the
 * step that takes it up again. The symbol numbers and grid sizes are shared with the machine's
 * other classes, and the state lies in the hub and its data.
 */
using static Kavora.Games.G007.G007_SoundSystem;
using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G007;

/// <summary>The base game: spins with suspense, the way into features and back.</summary>
public sealed partial class G007_SlotMainGame : FeatureMainGame
{
    private const int Rows = 3;
    public const int Scatter = 0;
    public const int Coin = 1;
    public const int Bubble = 2;
    public const int Wild = 3;
    public const int HighCoin = 14;
    public const int FirstJackpotCoin = 15;
    /// <summary>
    /// Visible row 0 is face 2 of a reel, so row 2 is face 4; whoever sets a single face must add
    /// this to the row.
    /// </summary>
    public const int FirstVisibleFace = 2;
    public const int VisibleRows = Rows;
    /// <summary>
    /// Five reels of three rows. A place counts down each reel in turn, reel * Rows + row, so place
    /// 7 is reel 2, row 1.
    /// </summary>
    public const int Cells = 15;

    /// <summary>
    /// Passed with bIsHint false, so the scatters go on idling after this time instead of
    /// vanishing.
    /// </summary>
    private const float DanceTime = 2.334f;

    public G007_GameManager g007_gameManager;
    public G007_SoundSystem g007_soundSystem;

    protected override G007_GameManager Hub => g007_gameManager;

    protected override bool IsStopPressHeard => false;

    protected override bool AddsWins => false;

    /// <summary>Super free games are a feature of their own.</summary>
    protected override bool IsFree(Gs.EnumGameType game) => game == GameFree;

    /// <summary>A respin that is taken up again begins with an empty bar.</summary>
    protected override decimal WonSoFar => Data.nextGameType == GameVoltaris ? 0 : base.WonSoFar;

    /// <summary>
    /// Two entries name GameVoltaris. The one that also asks for VoltarisRemainRound to be 0 stands
    /// before the general one, which would fit the same state; keep the narrower entry first.
    /// </summary>
    protected override WayBack[] WaysBack =>
    [
        new(GameVoltaris, null, null, WithinFree(() => Run(TakeUpRespin())), () => Data.extraInfo.VoltarisRemainRound == 0),
        new(GameVoltaris, null, null, WithinFree(Hub.voltaris.VoltarisRecover)),
        new(null, CollectG007Voltaris, null, WithinFree(Hub.voltaris.VoltarisCollectRecover)),
        new(GameWheel, null, null, WithinFree(Hub.wheelBonus.Begin)),
        new(GameSuperfree, null, null, () => Hub.superFreeGame.Begin(Phase.Play)),
        new(null, CollectG007WheelMini, null, WithinFree(Hub.wheelBonus.ShowCollectRecover)),
        SuperFreeTotal(() => Hub.superFreeGame.Begin(Phase.Collect)),
        FreeGamesUnderWay,
        FreeTotalAfterFeature,
    ];

    /// <summary>
    /// Hides the base's property to give the same name this machine's own type, with fields such as
    /// extraInfo.
    /// </summary>
    private new G007_GameData Data => Hub.gameData;

    /// <summary>Super free games that were won in free games are over; those go on, or are collected.</summary>
    internal void ReturnToFreeGames()
    {
        // The reels get the screen the free games stood at before their stage returns, since the
        // super free games have left other faces on them.
        Hub.reelMgr.SetFaces(FreeCount.ReelScreenTable);
        FreeGames!.ReturnToStage();
    }

    protected override IEnumerator<Wait> WaitShowWin()
    {
        // The flag is lowered only after the base has shown the win, so it still holds while that
        // runs.
        yield return Wait.For(base.WaitShowWin());
        Hub.wheelBonus.bShowWheelBonusWin = false;
    }

    /// <summary>
    /// The wheel and the super free games are started at the end of their own routines, while the
    /// respin hands its Begin to the base together with the announcement to be played.
    /// </summary>
    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameSuperfree => LeaveForSuperFree(),
        GameWheel => LeaveForWheel(),
        GameVoltaris => LeadTo(Hub.voltaris.Begin, AnnounceRespin()),
        _ => base.LeadTo(feature),
    };

    protected override IEnumerator<Wait> GoOnBase()
    {
        // This method is no iterator, so the symbols are reset at the moment of the call and not
        // when the returned steps are first run.
        if (Data.currentGameType != GameBase)
        {
            Hub.winSymbolAniSystem.WinSymbolInit();
        }

        return base.GoOnBase();
    }

    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        ClearWins();
        yield return 1;
        LetScattersDance();
        // More free games won during free games only get the dance, four seconds in all with the
        // one before it; the music plays on and neither trigger sound nor alarm is heard.
        if (isMore)
        {
            yield return 3;
            yield break;
        }

        yield return MusicFades();
        g007_soundSystem.Play(SE.G007_SE_TriggerFreeGames);
        yield return 2;
        SoundAlarm();
        yield return 1;
    }

    private IEnumerator<Wait> LeaveForSuperFree()
    {
        ClearWins();
        g007_soundSystem.Stop(BG.G007_BGM_Main);
        // The feature may open the map, so the meter must be at rest first. A hidden meter is not
        // waited for, even if its motion is still enabled.
        yield return MeterRests();
        Hub.superFreeGame.Begin();
    }

    private IEnumerator<Wait> LeaveForWheel()
    {
        ClearWins();
        yield return .5f;
        yield return MeterRests();
        Music!.FadeAway(MachineSounds.FadeTime);
        Hub.wheelBonus.Begin();
    }

    /// <summary>The map waits until shells that are still on their way have filled the meter.</summary>
    private Wait MeterRests() => Wait.While(() => Hub.coinMeterBar.Node.IsShown && Hub.coinMeterBar.easingMove.Enabled);

    private IEnumerator<Wait> AnnounceRespin()
    {
        ClearWins();
        Hub.FreezeJackpots();
        yield return .5f;
        g007_soundSystem.FadeOut(Music!);
        SoundAlarm();
        yield return 1.5f;
    }

    /// <summary>A respin that was won and never spun: the player sees what won it, and it begins without its board.</summary>
    private IEnumerator<Wait> TakeUpRespin()
    {
        // Repeats the part of AnnounceRespin that a returning player needs, the frozen jackpots,
        // and then enters by VoltarisRecover instead of Begin.
        Hub.FreezeJackpots();
        yield return 2;
        g007_soundSystem.Play(SE.G007_SE_SorbelinBurst);
        Hub.voltaris.VoltarisRecover();
    }

    private void LetScattersDance()
    {
        // The whole field is darkened first, then each scatter runs its own motion side by side
        // with the others; nothing here waits for them, so the caller has to.
        WinSymbols.Darken();
        foreach (var (_, place) in WinSymbols.FacesOf(symbol => symbol == Scatter))
        {
            Run(Hub.winSymbolAniSystem.SymAniAnimationCtrlList[place].SymbolAniPlayOne(DanceTime, false));
        }
    }
}
