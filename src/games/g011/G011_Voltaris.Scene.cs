/*
 * Builds the nodes of the respin: the sign with the spins left, the win counter, the coin group,
 * the grand shine and the clip for playing again. Sign and counter stand in the same place,
 * because ShowCounter switches the one off as it shows the other. The counter has to exist before
 * the coin group, which hangs its payout effect on it. Shine and counter start hidden until the
 * payout switches them on.
 */
using System.Numerics;

namespace Kavora.Games.G011;

public sealed partial class G011_Voltaris
{
    private readonly SpinsLeftSign _sign;
    private readonly OneShot _refill;
    private readonly Label _winName;
    private readonly OneShot _pawTrail;

    internal G011_Voltaris(SlotStage stage, G011_GameManager hub, ReelsView view)
        : base(new Node(stage.Screen, "respin").Fill())
    {
        g011gm = hub;
        _sign = SpinsLeftSign.Build(Node);
        var (wide, upright) = (new Place(470, 115, 400, 40, .85f), new Place(190, 449, 400, 40, .85f));
        _sign.Node.Stands(wide, upright);
        _refill = OneShotKit.Sweep(_sign.Node, 0, 20, 400, .6f);

        goWinGroup = Node.Box("counter", 0, 0, 400, 40).Stands(wide, upright);
        // The group puts the coin trail on the counter's parent, not on the counter, so the trail
        // does not fade with it.
        hub.voltarisCoinGroup = new G011_VoltarisCoinGroup(view, stage, goWinGroup, hub.Labels);
        BarKit.Field(goWinGroup, 0, 0, 400, 40);
        _winName = goWinGroup.Text("", 90, 20, new TextLook(24, Edge: 4.5f), fit: 140);
        naniVoltarisWin = new NumberAnimation_UGUI(goWinGroup.Text("", 275, 20, new TextLook(36, Face.Gold, 6), fit: 220).Node);
        goGrandEft = new Node(view.NewLayer("grand"), "shine") { Active = false };
        EffectKit.WinBeams(goGrandEft, 0, 0, 900);
        EffectKit.Sparks(new Node(goGrandEft, "sparks"), 60, new Vector2(30, 70), new Vector2(60, 200), new Vector2(680, 400));
        _pawTrail = PawTrail(view.NewLayer("play-again"), stage.Theme);
        goWinGroup.Active = false;
    }

    /// <summary>Paws run round the darkened board, and their coin spins up in its middle.</summary>
    private static OneShot PawTrail(Node layer, SlotTheme theme)
    {
        const int Paws = 12;
        _ = new Image(new Node(layer, "dark").Fill(), layer.World.Art.White) { Color = PanelKit.Dark.Fade(.6f) };
        // Tracks refer to their nodes by name, so the names here and below must match those of the
        // nodes.
        List<Track> tracks = [new("dark", Moves.Alpha, (0, 0), (.2f, 1))];
        for (int i = 0; i < Paws; i++)
        {
            // The twelve paws stand 30 degrees apart on an ellipse, the odd ones drawn in to .86.
            // Paw 0 lies at (0, 165), paw 3 at (280, 0) times .86, about (241, 0).
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Paws);
            var place = new Vector2(280 * sin, 165 * cos) * (i % 2 == 0 ? 1 : .86f);
            var paw = new Node(layer, FormattableString.Invariant($"paw{i}")) { Position = place, Angle = -90 - 360f * i / Paws };
            paw.Picture(theme.Own("paw"), -38, -38, 76);
            // Each paw starts .055 s after the one before; the last begins at .605 and has its
            // full size at .785, within the second that PlayAgain waits.
            tracks.Add(new(paw.Name, Moves.Scale, (.055f * i, 0), (.055f * i + .18f, 1, Ease.OutBack)));
        }

        var coin = new Node(layer, "coin");
        EffectKit.WinBeams(coin, 0, 0, 520, .7f);
        coin.Picture(theme.Own("coin-paw"), -110, -110, 220);
        tracks.Add(new("coin", Moves.Scale, (0, .2f), (.6f, 1, Ease.OutBack), (1, 1.15f)));
        tracks.Add(new("coin", Moves.Angle, (0, 360), (.6f, 0, Ease.Out)));
        return new OneShot(layer, new Clip("again", 1, false, [.. tracks]));
    }
}
