namespace Kavora.Games.G002;

/// <summary>The striped roof with two swinging lanterns, under which the bazaar shows its boards and its coins.</summary>
internal static class Stall
{
    private const float LanternWidth = 96;

    private static readonly ClipSet Swinging = new(
        "lantern", new Clip("swing", 2.4f, true, new Track("", Moves.Angle, (0, -6), (1.2f, 6, Ease.InOut), (2.4f, -6, Ease.InOut))));

    /// <param name="roof">Its box, 920 by 132 before it is scaled.</param>
    public static Node Roof(Node roof, SlotTheme theme)
    {
        foreach (var (x, pace) in new[] { (44, 1), (876, 1.13f) })
        {
            var lantern = roof.Picture(theme.Own("hanging-lantern"), x - LanternWidth / 2, 84, LanternWidth).Node;
            lantern.TurnAbout(LanternWidth / 2, 0);
            _ = new Animator(lantern, Swinging, "swing") { Speed = pace };
        }

        roof.Picture(theme.Own("roof"), 0, 0, 920);
        return roof;
    }

    /// <summary>Puts the roof on a board, behind its ribbon.</summary>
    public static AskingBoard UnderRoof(this AskingBoard board, SlotTheme theme)
    {
        var roof = board.Board.Node.Box("roof", 0, 0, 920, 132).Stands(new Place(-40, 22, 920, 132), new Place(20, 34, 920, 132, 800 / 920f));
        Roof(roof, theme).SiblingIndex = board.Board.Title.Node.Parent!.SiblingIndex;
        return board;
    }
}
