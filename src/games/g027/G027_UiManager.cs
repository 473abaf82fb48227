namespace Kavora.Games.G027;

/// <summary>Shows what belongs to the game that is played, and nothing else.</summary>
public sealed class G027_UiManager
{
    private readonly G027_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly Node _chest;
    private readonly Node _objSuperFreeGameGroup;

    /// <param name="superReels">All that stands on the reels of the super free games.</param>
    public G027_UiManager(SlotStage stage, G027_GameManager hub, Node superReels)
    {
        (_stage, _hub, _objSuperFreeGameGroup) = (stage, hub, superReels);
        _chest = StageKit.Chest(stage.Screen, stage.Theme, G027_SlotMainGame.VisibleRows).Node;
        Counter = new RoundCounter(stage.Screen);
        superReels.Active = false;
    }

    public RoundCounter Counter { get; }

    public void SetGameUI(Gs.EnumGameType rGameType)
    {
        var (isLockUp, isSuper) = (rGameType == Gs.EnumGameType.GameLockup, rGameType == Gs.EnumGameType.GameSuperfree);
        _hub.collectBar.Node.Active = _hub.mapManager.Button.Active = !isSuper;
        _stage.GoTo(rGameType);
        _stage.View.Node.Visible = !isSuper;
        _objSuperFreeGameGroup.Active = isSuper;
        _chest.Active = !(Counter.Node.Active = isLockUp || isSuper);
    }
}
