namespace Kavora.Games.G042;

/// <summary>The free games of a building, on reels of their own that its boosters shape.</summary>
public sealed class G042_SuperFreeGame(Node node, G042_GameManager hub, SlotStage stage, Node hive) : BeeSpins(node, hub)
{
    private const int HiddenRows = 4;
    private const int TallRows = 4;
    private const int FirstFiller = 9;
    private const int AfterFiller = 18;

    private Node? _set;
    private WildBees? _bees;
    private SlotWinSymbols? _wins;

    /// <summary>The reels of these games, as long as they stand.</summary>
    public Text_ReelMgr reelMgr { get; private set; } = hub.reelMgr;

    /// <summary>How many games the booster for more games adds.</summary>
    public string MoreGames => RuleFacts.Text(BoostedGames - Table.Numbers("super.games")[0]);

    public override bool IsSuper => true;

    public override bool JackpotsGoByAverage => false;

    public override AudioSourceCtrl Music => Sounds.Entry(G042_SoundSystem.Music.G042_BGM_SuperFreeGames);

    protected override float PauseAfterReturn => 1;

    protected override SlotWinSymbols? OwnWins => _wins;

    protected override WildBees Bees => _bees!;

    protected override Text_ReelMgr Reels => reelMgr;

    private G042_MapManager Map => Hub.mapManager;

    private uint BoostedGames => (uint)Table.Numbers("super.boostedGames")[0];

    private ArtFacts Table => World.Art.Facts(stage.Theme.Game);

    /// <summary>Whether the booster for more games was won. Before the first game it makes them the most, whatever the server has said.</summary>
    public bool CheckHasFiveExtra()
    {
        bool hasMore = Hub.gameData.Has(Booster.AddFreeSpin);
        if (hasMore && Hub.FreeCount.CurrRound == 0)
        {
            Hub.FreeCount.MaxRound = BoostedGames;
        }

        return hasMore;
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        yield return Wait.For(Map.ShowMapPoint());
        yield return Wait.For(Panels.ShowSuperFreeStart());
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => Panels.ShowSuperFreeCollect(win);

    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(base.Collect());
        yield return Wait.For(Map.ShowCurrBuildingComplete());
    }

    protected override void EnterStage()
    {
        // The gate has closed over it.
        Map.SetShown(false);
        CheckHasFiveExtra();
        SetCurrentReelMgr(Hub.gameData);
        base.EnterStage();
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        _set!.Destroy();
        stage.View.Node.Active = true;
        Map.SetShown(true);
    }

    private void SetCurrentReelMgr(G042_GameData data)
    {
        int rows = data.Has(Booster.AddRow) ? TallRows : 3;
        stage.View.Node.Active = false;
        _set = Node.Dormant(Node, "reel-set").Fill();

        // Upright they are no higher than the machine's own: the bee of their place looks over them.
        var view = ReelKit.Reels(_set, stage.Theme, data.Has(Booster.AddReel) ? 6 : 5, rows, rows + HiddenRows, uprightHeight: stage.View.Upright.Reels.H);
        reelMgr = ReelBuilder.TextReels(view);
        _wins = new SlotWinSymbols(_set, view, Hub, G042_WinSymbolSystem.fChangeWinTime);
        _bees = new WildBees(_set, view, Hub, hive) { Symbol = data.Has(Booster.WildMulX2) ? G042_GameData.DoubleWild : G042_GameData.Wild };
        _set.Attach();
        foreach (var reel in reelMgr.m_vecReel)
        {
            reel.actExtra = Hub.mainGame.ReelFaceExtraInfoCheck;
            reel.SetReelFaceInit([.. reel.Faces.Select(_ => new Gs.ReelSymbol { Id = World.Random.Range(FirstFiller, AfterFiller) })]);
        }
    }
}
