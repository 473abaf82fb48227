using System.Numerics;

namespace Kavora.Games.G018;

/// <summary>A small wheel beside the reels that turns for ever and shows what the large one pays at this bet.</summary>
public sealed class G018_BaseWheel : Component, IMachinePart
{
    private const float Size = 210;
    private const float DegreesPerSecond = 14;

    private static readonly decimal[] Odds = [1, 1.5m, 2, 2.5m];

    private readonly WheelView _view;

    public G018_BaseWheel(Node screen)
        : base(new Node(screen, "base-wheel").Stands(new Place(1056, 366, Size, Size), new Place(420, 284, Size, Size, .8f)))
    {
        _view = WheelKit.Wheel(Node, 0, 0, Size, "", "", "", "");
        foreach (var word in _view.Words)
        {
            word.Look = new TextLook(28, Edge: 5);
            word.Node.Angle = 0;
            word.Node.Position = new Vector2(0, 56);
            word.Node.SizeDelta = new Vector2(76, 40);
        }
    }

    public void FollowBet(decimal bet, bool isFirst) => SetWheelNumberbyBet(bet);

    public void SetWheelNumberbyBet(decimal bet)
    {
        foreach (var (word, odds) in _view.Words.Zip(Odds))
        {
            word.Text = GameTool.CheckNumberShow(bet * odds, 1, "N1", 1, true);
        }
    }

    protected override void OnFrame() => _view.Turns.Angle -= DegreesPerSecond * World.Delta;
}
