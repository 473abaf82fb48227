using static Pb.GsProtocol.EnumCollectGameType;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G014;

/// <summary>The base game: trains for the meter, the way into features and back into an interrupted one.</summary>
public sealed partial class G014_SlotMainGame : FeatureMainGame
{
    public G014_GameManager g014_GameManager;

    private readonly ReelSuspense _suspense;

    protected override G014_GameManager Hub => g014_GameManager;

    /// <summary>A feature that has not begun waits below an empty bar.</summary>
    protected override decimal WonSoFar => Data.collectGameType == CollectNone && IsFeatureNew ? 0 : Data.decTotalWinNum + Data.decCollectGameWin;

    protected override ResumeRow[] Resumes =>
    [
        new(null, CollectG014Voltaris, null, WithinFree(ResumeRespin)),
        new(null, CollectG014SuperGame, null, () => Hub.gameSuper.Begin(Phase.Play)),
        new(null, CollectG014Classic, null, Hub.classicSlotsManager.ClassicCollectRecover),
        new(GameVoltaris, null, null, WithinFree(ResumeRespin)),
        new(GameSuper, null, GameSuper, () => Hub.gameSuper.Begin(Phase.Play)),
        new(GameSuper, null, null, Hub.gameSuper.Begin),
        new(GameClassic, null, null, Hub.classicSlotsManager.ClassicRecover),
        new(null, null, null, BeginFree, () => IsFreeNext && !HasSpunFree),
    ];

    private bool IsFeatureNew => Data.nextGameType switch
    {
        GameVoltaris => Data.currentGameType is GameBase or GameFree,
        GameSuper => Data.currentGameType == GameBase,
        _ => IsFreeNext && !HasSpunFree,
    };

    protected override bool RunsOnMainReels(Gs.EnumGameType game) => game == GameBase;

    protected override int FocusBegins(int reel)
    {
        _suspense.Begin(reel);
        return -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        _suspense.End(reel);
        Hub.winSymbolAniSystem.Land(reel);
    }

    protected override IEnumerator<Wait> Leave(Gs.EnumGameType feature) => feature switch
    {
        GameVoltaris => LeadTo(Hub.voltaris.Begin, CheerTrigger(G014_GameManager.HasPrize, .5f, 2.5f)),
        GameSuper => LeadTo(Hub.gameSuper.Begin, FallSilent()),
        GameClassic => LeadTo(Hub.classicSlotsManager.Begin, FallSilent()),
        _ => base.Leave(feature),
    };

    protected override IEnumerator<Wait> ShowTrigger(bool isMore) => CheerTrigger(symbol => symbol == G014_GameManager.Scatter, .5f, 3);

    private void ResumeRespin() => Hub.voltaris.Begin(Data.currentGameType == GameVoltaris ? Phase.Play : Phase.Intro);
}
