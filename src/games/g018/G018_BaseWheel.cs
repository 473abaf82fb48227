namespace Kavora.Games.G018;

/// <summary>A small wheel beside the reels that turns for ever and shows what the large one pays at this bet.</summary>
public sealed class G018_BaseWheel : Component, IMachinePart
{
    private const float DegreesPerSecond = 14;

    private static readonly decimal[] Odds = [1, 1.5m, 2, 2.5m];

    private readonly WheelView _view;

    public G018_BaseWheel(SlotStage stage)
        : base(stage.HouseOf(SlotStage.Wheel).SmallWheel.Stand(stage.Screen)) =>
        _view = stage.HouseOf(SlotStage.Wheel).SmallWheel.Build(Node, Node.SizeDelta.X);

    public void FollowBet(decimal bet, bool isFirst) => SetWheelNumberbyBet(bet);

    public void SetWheelNumberbyBet(decimal bet)
    {
        foreach (var (word, odds) in _view.Words.Zip(Odds))
        {
            word.Text = GameTool.UnitCoins(bet * odds);
        }
    }

    protected override void OnFrame() => _view.Turns.Angle -= DegreesPerSecond * World.Delta;
}
