namespace Kavora.Games.G027;

/// <summary>Shows what belongs to the game that is played, and nothing else.</summary>
public sealed class G027_UiManager
{
    private readonly G027_GameManager _hub;
    private readonly SlotStage _stage;
    private readonly Node _chest;
    private readonly Node _frames;
    private readonly Node _wildReel;

    public G027_UiManager(SlotStage stage, G027_GameManager hub, Node frames, Node wildReel)
    {
        _stage = stage;
        _hub = hub;
        _frames = frames;
        _wildReel = wildReel;
        _chest = StageKit.Chest(stage.Screen, stage.Theme, G027_SlotMainGame.VisibleRows).Node;
        Counter = new RoundCounter(stage.Screen);
    }

    public RoundCounter Counter { get; }

    public void SetGameUI(Gs.EnumGameType game)
    {
        var (isLockUp, isSuper) = (game == Gs.EnumGameType.GameLockup, game == Gs.EnumGameType.GameSuperfree);
        _stage.ShowSky(isLockUp ? "sky-free" : isSuper ? "sky-super" : "sky");
        _frames.Active = isLockUp;
        _wildReel.Active = isSuper;
        _hub.collectBar.Node.Active = _hub.mapManager.Button.Active = !isSuper;
        _chest.Active = !(Counter.Node.Active = isLockUp || isSuper);
        var jackpots = _hub.gameJpManager!;
        jackpots.Enabled = true;
        jackpots.SetCurrentBet(isSuper ? _hub.AverageBet : _hub.RoundBet);
        if (isLockUp)
        {
            jackpots.StandAt(_hub.gameData.extraInfo.JpRandEachPrize);
        }
    }
}
