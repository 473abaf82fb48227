namespace Kavora.Games.G036;

/// <summary>One bet of the choice: what it opens, and the button with its amount.</summary>
public sealed class G036_BetObject
{
    private const float Width = 660;
    private const float Height = 92;

    private readonly Node _lock;

    internal G036_BetObject(Node panel, SlotTheme theme, int index, Action<int> chosen)
    {
        int fromTop = G036_BetManager.Bets - 1 - index;
        Node = RowKit.Plate(panel, 0, 0, Width, Height).Stands(new Place(480, 92 + fromTop * 98, Width, Height), new Place(30, 462 + fromTop * 100, Width, Height));
        Dim(Node.Picture(theme.Own("orb-wild"), 16, 9, 72), index >= TournamentPanels.BallFromBet);
        foreach (var (i, (name, fromBet)) in G036_JackpotLockManager.Jackpots.Index())
        {
            var token = Node.Picture("slot-kit/gem-" + name.ToLowerInvariant(), 116 + i * 88, 9, 48);
            Dim(token, index >= fromBet);
            Dim(Node.Text(name, 140 + i * 88, 70, new TextLook(20, Edge: 4)), index >= fromBet);
        }

        Button = ButtonKit.Long(Node, Tone.Green, "", 374, 8, 274, 78, () => chosen(index), 36, carriesOn: index == 0);
        Button.Node.Name = FormattableString.Invariant($"bet-{index + 1}");
        _lock = BadgeKit.Lock(Node, 360, 18, 48).Node;
        Node.Active = false;
    }

    public Node Node { get; }

    public Button Button { get; }

    /// <summary>The player's level does not allow it yet.</summary>
    public bool IsLocked => _lock.Active;

    public void SetBetNum(decimal bet, bool isLocked)
    {
        ButtonKit.TextOf(Button).Set(bet);
        _lock.Active = isLocked;
        Button.Interactable = false;
    }

    private static void Dim(Visual prize, bool isOpen) => prize.Color = isOpen ? Color.White : Color.Hex(0x4A3A70, .45f);
}
