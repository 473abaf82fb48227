using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G014;

/// <summary>The base game: trains for the meter, the way into features and back into an interrupted one.</summary>
public sealed partial class G014_SlotMainGame : FeatureMainGame
{
    private const float BeforeCall = .5f;

    public G014_GameManager g014_GameManager;

    protected override G014_GameManager Hub => g014_GameManager;

    /// <summary>A feature that has not begun waits below an empty bar.</summary>
    protected override decimal WonSoFar => Data.collectGameType == CollectNone && IsFeatureNew ? 0 : Data.decTotalWinNum + Data.decCollectGameWin;

    protected override WayBack[] WaysBack =>
    [
        new(GameVoltaris, null, null, WithinFree(() => Hub.voltaris.Begin(IsFeatureNew ? Phase.Intro : Phase.Play))),
        new(null, CollectG014Voltaris, null, WithinFree(() => Hub.voltaris.Begin(Phase.Play))),
        new(GameSuper, null, null, () => Hub.gameSuper.Begin(Data.currentGameType is GameSuper or GameNone ? Phase.Play : Phase.Intro)),
        new(GameClassic, null, null, Hub.classicSlotsManager.ClassicRecover),
        new(null, CollectG014SuperGame, null, () => Hub.gameSuper.Begin(Phase.Play)),
        new(null, CollectG014Classic, null, Hub.classicSlotsManager.ClassicCollectRecover),
        NewFreeGames,
        FreeGamesUnderWay,
        FreeTotal,
    ];

    private bool IsFeatureNew => Data.nextGameType switch
    {
        GameVoltaris => Data.currentGameType is GameBase or GameFree,
        GameSuper => Data.currentGameType == GameBase,
        _ => IsFreeNext && FreeCount.CurrRound == 0,
    };

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game == GameBase;

    protected override int FocusBegins(int reel)
    {
        base.FocusBegins(reel);
        return -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        Hub.winSymbolAniSystem.Land(reel);
    }

    protected override IEnumerator<Wait> LeadTo(Gs.EnumGameType feature) => feature switch
    {
        GameVoltaris => LeadToRespin(),
        GameSuper => LeadOverMap(Hub.gameSuper.Begin),
        GameClassic => LeadOverMap(Hub.classicSlotsManager.Begin),
        _ => base.LeadTo(feature),
    };

    /// <summary>While the coins turn, the bar counts what the round has won with them.</summary>
    protected override IEnumerator<Wait> ShowTrigger(bool isMore)
    {
        float pause = BeforeCall;
        if (isMore)
        {
            // The wins stand until the tune has faded.
            SetButton(SpinBtnState.Disable);
            yield return MusicFades();
            pause = 0;
        }

        Delay(pause, () =>
        {
            if (Data.decTotalWinNum > 0)
            {
                Bar.ShowWin(Data.decTotalWinNum, bBig: false, bAdd: false, 1, actFinishCb: null, bOpenRollImmediatelyBtn: false);
            }
        });
        yield return Wait.For(CheerTrigger(static symbol => symbol == G014_GameManager.Scatter, pause, 3));
    }

    /// <summary>The tune has faded, and comes back where it was.</summary>
    private IEnumerator<Wait> LeadToRespin()
    {
        yield return Wait.For(CheerTrigger(G014_GameManager.HasPrize, BeforeCall, 2.5f));
        Hub.voltaris.Begin();
    }

    /// <summary>The map comes once the meter stands full.</summary>
    private IEnumerator<Wait> LeadOverMap(Action begin)
    {
        ClearWins();
        yield return Wait.For(Hub.collectBar.FillUp());
        yield return BeforeCall;
        Hub.Sounds.FadeOut(Music!);
        begin();
    }
}
