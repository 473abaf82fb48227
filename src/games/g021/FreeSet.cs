using Google.Protobuf.Collections;

namespace Kavora.Games.G021;

/// <summary>One of the two sets of reels of the free games.</summary>
public sealed class FreeSet : JoinedWins
{
    private const float StepTime = 1.7f;
    private const int Columns = 5;
    private const int AfterFiller = 16;
    private const int RestWraps = 5;

    private readonly G021_GameManager _hub;
    private readonly bool _isUpper;
    private readonly OneShot _arrival;

    internal FreeSet(Node node, ReelsView view, JoinedReels reels, G021_GameManager hub, bool isUpper)
        : base(node, view, reels, StepTime)
    {
        (_hub, slotGameManager, View, Reels, _isUpper) = (hub, hub, view, reels, isUpper);
        Collector = node.Box("collector", 0, 0, 1, 1)
            .Stands(new Place(isUpper ? 918 : 252, 115, 110, 110), new Place(isUpper ? 656 : 456, 646, 110, 110));
        _arrival = OneShotKit.Flash(Collector, 55, 55, 240);
        reels.Manager.m_iRestStopTimes = RestWraps;
        foreach (var reel in reels.Manager.m_vecReel)
        {
            reel.actExtra = (face, symbol, _) => hub.Labels.Write(face, symbol);
            reel.m_actWaitStopOver = ReelWaitStopCB;
        }
    }

    /// <summary>The set that shows its wins whenever this one does, and clears them with it.</summary>
    public FreeSet? Above { get; set; }

    public ReelsView View { get; }

    public JoinedReels Reels { get; }

    /// <summary>Where the set's pumpkins fly: the crest of its mirror or, upright, a hand of the heroine.</summary>
    public Node Collector { get; }

    internal IReadOnlyList<Gs.ReelScreen> Scores => _isUpper ? _hub.gameNetwork.repFaceReelScreenTop : _hub.gameNetwork.repFaceReelScreenBot;

    private Gs.WinScreenTable? Wins => _isUpper ? _hub.Data.screenChildList?.List[0].AllWinTable : _hub.Data.winAllFacePos;

    public void SetResults(Gs.ReelScreenTable table) => Reels.Manager.SetResults(Fit(table));

    /// <summary>Without whole columns the reels show symbols by chance.</summary>
    public void SetFaces(Gs.ReelScreenTable? table)
    {
        if (table is { Screens.Count: > 0 } && table.Screens.All(screen => screen.Symbols.Count > 1))
        {
            Reels.Manager.SetFaces(Fit(table));
            return;
        }

        Reels.Manager.m_vecReel.ForEach(reel =>
            reel.SetReelFaceInit([.. reel.Faces.Select(_ => new Gs.ReelSymbol { Id = World.Random.Range(1, AfterFiller) })]));
    }

    /// <summary>Pumpkins that were counted before the player came back bear nothing.</summary>
    public void HideValues()
    {
        foreach (var face in Faces)
        {
            face.m_txtShowString!.Enabled = false;
        }
    }

    public void TakePumpkin() => _arrival.Play();

    public void ReelFaceDarkOut(float seconds)
    {
        (View.Shade.Node.Alpha, View.Shade.Node.Active) = (0, true);
        World.Tweens.Fade(View.Shade.Node, 1, seconds);
    }

    public void ReelFaceWhiteOut(float seconds) =>
        World.Tweens.Fade(View.Shade.Node, 0, seconds).OnComplete(() => (View.Shade.Node.Alpha, View.Shade.Node.Active) = (1, false));

    public override void ShowWinSymbol()
    {
        Above?.ShowWinSymbol();
        if (Wins is { Points.Count: > 0 })
        {
            base.ShowWinSymbol();
        }
    }

    public override void WinSymbolInit()
    {
        Above?.WinSymbolInit();
        base.WinSymbolInit();
    }

    public override void Cheer(Func<int, bool> symbol)
    {
        Above?.Cheer(symbol);
        base.Cheer(symbol);
    }

    /// <summary>The upper set always shows all its wins at once.</summary>
    public override void SetWinFace()
    {
        bShowAllWin |= _isUpper;
        showWinFace = bShowAllWin ? Wins : _hub.Data.vecWinFacePos[iShowCount];
    }

    /// <summary>Of five columns the fourth stands for the joined ones.</summary>
    private static Gs.ReelScreenTable Fit(Gs.ReelScreenTable table)
    {
        if (table.Screens.Count != Columns)
        {
            return table;
        }

        var column = table.Screens[3].Symbols;
        RepeatedField<Gs.ReelSymbol> large = [column[0], column[1], column[column.Count / 2], column[^2], column[^1]];
        return new Gs.ReelScreenTable { Screens = { table.Screens[0], new Gs.ReelScreen { Symbols = { large } }, table.Screens[^1] } };
    }

    private void ReelWaitStopCB(int reel)
    {
        var reels = Reels.Manager;
        _hub.winSymbolAniSystem.PlayLanding(Land(reel, _hub.IsSpecial), isCutShort: reel >= reels.iStopFinishReel && reel < reels.Count - 1);
    }
}
