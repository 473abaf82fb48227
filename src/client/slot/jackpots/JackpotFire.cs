using System.Numerics;

namespace Kavora.Client;

/// <summary>The flames in which a jackpot stands, on its reel and on its board, and those that lead from one to the other.</summary>
/// <remarks>The machine draws them: "flame" and "fire-sheet".</remarks>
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

    /// <summary>Flames lick out from behind both sides of a board.</summary>
    public static void Frame(Node board, SlotTheme theme)
    {
        (float X, float Y, float Width, float Lean)[] left = [(170, 150, 150, -12), (110, 190, 170, -30), (100, 320, 150, -42), (100, 450, 130, -50)];
        Light(board, theme, [.. left, .. left.Select(flame => flame with { X = 840 - flame.X, Lean = -flame.Lean })]).SiblingIndex = 2;
    }

    /// <summary>The board burns without a name until its amount begins to roll.</summary>
    public static void PopNameWithAmount(AskingBoard board)
    {
        var ribbon = board.Board.Title.Node.Parent!;
        board.Opened += () =>
        {
            ribbon.Active = false;
            board.Delay(board.Style.RollsAfter, () => ribbon.PopIn(.4f));
        };
    }

    /// <summary>Flames by their foot, width and lean; no two flicker in step.</summary>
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

    /// <summary>Fire in three depths rises over the whole screen, the jackpot's gem in it, and hides the screen while the board comes.</summary>
    public static OneShot Sweep(Node screen, SlotTheme theme)
    {
        const float Seconds = .9f;
        const float Below = -1100;
        const float Above = 1400;
        const string Depth = "sheet/fire-sheet/";
        var node = new Node(screen, "fire-sweep") { Window = WindowFit.Covers }.Stands(new Place(640, 360, 0, 0), new Place(360, 640, 0, 0, 1.5f));
        var sheet = new Node(node, "sheet");
        sheet.Figure(theme.Own("fire-sheet"), -800, -600, 1600);
        var heart = new Node(new Node(node, "middle").Stands(new Place(0, 0, 0, 0), new Place(0, 0, 0, 0, .62f)), "heart");
        Light(heart, theme, (-96, 96, 170, -26), (96, 96, 170, 26), (0, 100, 250, 0));
        heart.Box("gem", 0, 0, 0, 0).Picture("slot-kit/gem-mini", -115, -115, 230);
        return new OneShot(node, new Clip(
            "sweep",
            Seconds,
            false,
            new Track("sheet", Moves.Y, (0, Below), (.3f, 100, Ease.Out), (.5f, 190, Ease.Linear), (Seconds, Above, Ease.In)),
            new Track(Depth + "back", Moves.Y, (0, 120), (.3f, 0, Ease.Out), (Seconds, -40)),
            new Track(Depth + "front", Moves.Y, (0, -120), (.3f, 0, Ease.Out), (.5f, 0), (Seconds, 60)),

            // The gem leaves with the fire, which never bares it: the board has one of its own.
            new Track("middle/heart", Moves.Y, (0, -820), (.3f, 10, Ease.OutBack), (.5f, 40), (Seconds, 40 + Above - 190, Ease.In)),
            new Track("middle/heart", Moves.Scale, (0, .8f), (.3f, 1.1f), (.5f, 1.3f))));
    }

    /// <summary>Begins it with the gem of the jackpot that was won.</summary>
    public static void Play(OneShot sweep, string jackpot)
    {
        if (JackpotNames.Named(jackpot) is { } level)
        {
            var gem = sweep.Node.Child("middle")!.Child("heart")!.Child("gem")!.FindAll<Image>().First();
            gem.Picture = sweep.World.Art["slot-kit/gem-" + JackpotKit.NameOf(level).ToLowerInvariant()];
        }

        sweep.Play();
    }
}
