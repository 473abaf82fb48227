namespace Kavora.Client;

/// <summary>While the bar shows neither a bet nor a count of games, the win has their room. Upright it stands above them and stays as it is.</summary>
public sealed class RoomForWin : Component
{
    private static readonly Place Usual = new(414, 27, 470, 76);
    private static readonly Place Large = new(24, 27, 860, 76);

    private readonly Node _other;
    private readonly Node _win;

    private RoomForWin(Node side, Node other, Node win)
        : base(side)
    {
        (_other, _win) = (other, win);
        _win.OnForm(_ => Arrange());
    }

    public static void Add(Node bets, Node count, Node win)
    {
        _ = new RoomForWin(bets, count, win);
        _ = new RoomForWin(count, bets, win);
    }

    protected override void OnEnabled() => Arrange();

    protected override void OnDisabled() => Arrange();

    private void Arrange()
    {
        if (!World.Screen.Upright)
        {
            _win.Put(Node.Active || _other.Active ? Usual : Large);
        }
    }
}
