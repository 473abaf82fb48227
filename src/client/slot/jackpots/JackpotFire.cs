using System.Numerics;

namespace Kavora.Client;

/// <summary>The flames in which a jackpot stands, on its reel and on its board. <see cref="FireSweep"/> leads from one to the other.</summary>
/// <remarks>The machine draws them: "flame".</remarks>
public static class JackpotFire
{
    private static readonly ClipSet Flicker = new(
        "flame",
        new Clip(
            "burn",
            .6f,
            true,
            new Track("", Moves.ScaleY, (0, 1), (.15f, 1.16f), (.3f, .92f), (.45f, 1.08f), (.6f, 1)),
            new Track("", Moves.ScaleX, (0, 1), (.15f, .9f), (.3f, 1.06f), (.45f, .95f), (.6f, 1)),
            new Track("", Moves.Angle, (0, -3), (.3f, 3), (.6f, -3))));

    /// <summary>Adds flames that lick out from behind both sides of a board.</summary>
    public static void Frame(Node board, SlotTheme theme)
    {
        (float X, float Y, float Width, float Lean)[] left = [(170, 150, 150, -12), (110, 190, 170, -30), (100, 320, 150, -42), (100, 450, 130, -50)];
        Light(board, theme, [.. left, .. left.Select(flame => flame with { X = 840 - flame.X, Lean = -flame.Lean })]).SiblingIndex = 2;
    }

    /// <summary>Hides the jackpot's name on a burning board until the amount begins to roll.</summary>
    public static void PopNameWithAmount(AskingBoard board)
    {
        var ribbon = board.Board.Title.Node.Parent!;
        board.Opened += () =>
        {
            ribbon.Active = false;
            board.Delay(board.Style.RollsAfter, () => ribbon.PopIn(.4f));
        };
    }

    /// <summary>Adds flames by their foot, width and lean; no two flicker in step.</summary>
    public static Node Light(Node on, SlotTheme theme, params (float X, float Y, float Width, float Lean)[] flames)
    {
        var fire = on.Box("fire", 0, 0, 0, 0);
        foreach (var (i, (x, y, width, lean)) in flames.Index())
        {
            var foot = fire.Box("foot", x, y, 0, 0);
            (foot.Angle, foot.Scale) = (-lean, new Vector2(i % 2 == 0 ? 1 : -1, 1));
            var flame = foot.Picture(theme.Own("flame"), -width / 2, -width * 1.5f, width).Node;
            flame.TurnAbout(width / 2, width * 1.5f);
            _ = new Animator(flame, Flicker, "burn") { Speed = .8f + i * 7 % 5 * .11f };
        }

        return fire;
    }
}
