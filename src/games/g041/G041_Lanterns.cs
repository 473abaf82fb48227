/*
 * Keeps a wide and an upright row of lanterns in step, so that both forms of the screen show the
 * same wilds. Hang lights a row for a panel's wilds and gives the wisps their colour. Each Throw
 * then darkens one lantern, and lights it again after a delay while more wilds wait than the row
 * can show.
 */
using System.Numerics;

namespace Kavora.Games.G041;

/// <summary>The lanterns over the free games, each with a wild that waits. A thrown wild leaves its lantern dark until another one moves in.</summary>
internal sealed class G041_Lanterns : Component
{
    private const float MovesIn = .6f;

    private readonly SlotTheme _theme;

    /// <summary>The lanterns of the wide and of the upright form.</summary>
    private readonly Lantern[][] _rows;

    public G041_Lanterns(Node node, SlotStage stage)
        : base(node)
    {
        _theme = stage.Theme;
        var house = stage.HouseOf(SlotStage.FreeGames);
        _rows = [Row(false), Row(true)];

        Lantern[] Row(bool upright) => [.. house.Pieces(upright, "lantern", "lantern-dark").Select(piece => new Lantern(piece, house.Group))];
    }

    /// <param name="colour">Of the panel whose wilds are thrown.</param>
    public void Hang(int wilds, int colour)
    {
        // Colours count from 1 and the list from 0, so colour 2 takes "flame-wisp".
        var wisp = World.Art[_theme.Own(G041_ReelFaceBase.Wisps[colour - 1])];
        foreach (var row in _rows)
        {
            foreach (var (place, lantern) in row.Index())
            {
                lantern.Wisp.Picture = wisp;
                lantern.Light(place < wilds);
            }
        }
    }

    /// <summary>
    /// The count after the throw, divided by the row's length, leaves the lantern's place, so a row
    /// must not be empty. In a row of five, 6 wilds left darken place 1 and light it again, as 6 is
    /// at least 5; 4 left darken place 4, which stays dark until the next Hang.
    /// </summary>
    public void Throw(int wildsLeft)
    {
        foreach (var row in _rows)
        {
            var lantern = row[wildsLeft % row.Length];
            lantern.Light(false);
            lantern.Node.Bump(1.25f, .4f);
            if (wildsLeft >= row.Length)
            {
                Delay(MovesIn, () => lantern.Light(true));
            }
        }
    }

    private sealed class Lantern
    {
        private readonly Image _paper;
        private readonly Picture _lit;
        private readonly Picture _dark;

        public Lantern(Node piece, string place)
        {
            Node = piece;
            _paper = piece.Find<Image>()!;
            (_lit, _dark) = (piece.World.Art[place + "/lantern"], piece.World.Art[place + "/lantern-dark"]);
            var wisp = new Node(_paper.Node, "wisp") { AnchorMin = new Vector2(.24f, .23f), AnchorMax = new Vector2(.76f, .68f) };
            Wisp = new FittedImage(wisp, _lit);
        }

        public Node Node { get; }

        public Image Wisp { get; }

        public void Light(bool isLit)
        {
            _paper.Picture = isLit ? _lit : _dark;
            Wisp.Enabled = isLit;
        }
    }
}
