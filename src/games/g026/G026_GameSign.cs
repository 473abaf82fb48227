namespace Kavora.Games.G026;

/// <summary>Names the super free games beside their tall reels, and counts them. Plain free games share the place and have none.</summary>
internal sealed class G026_GameSign
{
    private readonly Node _board;
    private readonly Label _count;

    public G026_GameSign(House place)
    {
        _board = place.Sign();
        var name = _board.TextInside("", new TextLook(22, Face.Gold, 5), 12, .33f);
        name.Wraps = true;
        name.Says("slot_super_free_games");
        _count = _board.TextInside("", new TextLook(36, Edge: 7), 20, .72f);
        Show(false);
    }

    public void Show(bool isOn) => _board.Visible = isOn;

    public void Count(uint played, uint most) =>
        _count.Says("slot_count_of", FormattableString.Invariant($"{played}"), FormattableString.Invariant($"{most}"));
}
