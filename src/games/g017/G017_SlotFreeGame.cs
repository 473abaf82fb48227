namespace Kavora.Games.G017;

/// <summary>The free games that linked cogs win; their shields become wilds.</summary>
public sealed class G017_SlotFreeGame(SlotStage stage, G017_FreeGameLink link, G017_GameManager hub)
    : FreeGame(new Node(stage.Screen, "free-game"), hub.panelManager.FreeStart, hub.panelManager.ExtraFree, hub.panelManager.FreeCollect)
{
    private const int Anvil = 6;

    /// <summary>From the change behind the gate until the wilds of the shields set out.</summary>
    private const float BeforeWilds = .8f;

    /// <summary>Seconds until the music begins: behind wilds, or where there are none.</summary>
    private const float WildsTake = 2;
    private const float WithoutWilds = 1;

    /// <summary>The cells of the coins that have won games.</summary>
    public List<(int Reel, int Row)> Links =>
    [
        .. from point in hub.gameData.TriggerCellsOf(hub.bInFreeGame ? Gs.EnumGameType.GameFree : Gs.EnumGameType.GameBase).Points
           select (point.X, point.Y),
    ];

    public override AudioSourceCtrl Music => hub.ReelMusic;

    /// <summary>The music of the base game plays on under the reels of the cogs.</summary>
    public override bool StopsMusic => false;

    /// <summary>The links go with their board.</summary>
    public override IEnumerator<Wait> ShowFreeExtra()
    {
        yield return Wait.For(ShowLinks());
        yield return Wait.For(MoreBoard!.Ask(FreeCount.ExtraRound, untilGone: false));
        link.CalculateClose();
        yield return Wait.While(() => MoreBoard.IsOpen);
    }

    /// <summary>Whoever comes back to a free game finds no shields.</summary>
    protected override void Restore()
    {
        base.Restore();
        if (Data.nextGameType == Gs.EnumGameType.GameFree)
        {
            FreeChange_C1Symbol();
        }
    }

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        yield return Wait.For(ShowLinks());
        StartBoard.Brings(link.TotalMoney > 0 ? "phoenix" : null, link.TotalMoney > 0 ? FormattableString.Invariant($"+{link.TotalMoney}") : "");
        yield return Wait.For(StartBoard.Caption(link.TotalMoney > 0 ? "g017_with_wilds" : "slot_free_won", link.TotalMoney).Ask(FreeCount.MaxRound));
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win) => hub.panelManager.ShowFreeCollect(win);

    protected override void EnterStage()
    {
        base.EnterStage();
        link.CalculateClose();
        if (link.TotalMoney > 0)
        {
            FreeChange_C1Symbol();
        }
    }

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        yield return BeforeWilds;
        if (link.TotalMoney > 0)
        {
            hub.goL1_Effects.Show(link.TotalMoney);
            yield return WildsTake;
            yield break;
        }

        yield return WithoutWilds;
    }

    private IEnumerator<Wait> ShowLinks()
    {
        var games = hub.gameData.extraInfo.FgExtraInfo?.SymbolExtra ?? [];
        yield return Wait.For(link.FreeGameReelStart(Links, [.. games.Where(count => count > 0)]));

        // That of games which follow the tower or a building has begun already, and plays on.
        Music.Stop();
    }

    private void FreeChange_C1Symbol()
    {
        foreach (var reel in hub.reelMgr.m_vecReel)
        {
            for (int face = 0; face < reel.Faces.Count; face++)
            {
                if (reel.Faces[face].m_iReelFaceSymbol == G017_SlotMainGame.Shield)
                {
                    reel.SetSingleFace(face, new Gs.ReelSymbol { Id = Anvil });
                }
            }
        }
    }
}
