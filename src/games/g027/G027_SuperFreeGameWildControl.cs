using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G027;

/// <summary>The rabbit who stands for the whole middle reel, with the factor that he draws out of an egg.</summary>
public sealed class G027_SuperFreeGameWildControl
{
    public const int MID_WILD_REEL_ID = 2;

    private readonly Image _egg;
    private readonly Image _light;
    private readonly Label txtWildMulti;

    public G027_SuperFreeGameWildControl(ReelsView view, Func<bool> wins)
    {
        Node = view.NewLayer("wild-reel");
        Node.Active = false;
        var ground = new Node(Node, "ground").Stands(Column(view.Wide), Column(view.Upright));
        _ = new GradientBox(ground, Color.Hex(0xEC5FA6), Color.Hex(0x8E1E66));
        ground.Picture("slot-kit/win-frame", 0, 0).Node.Fill().SizeDelta = new Vector2(24);
        var top = view.OnCell(Node, MID_WILD_REEL_ID, 0);
        _light = EffectKit.Rays(top, 0, 0, 300);
        _egg = top.Picture("g027/egg-gold", -62, -58, 124);
        txtWildMulti = top.Text("", 0, 6, new TextLook(76, Face.Gold, 13), fit: 150);
        var rabbit = view.OnCell(Node, MID_WILD_REEL_ID, 1).Figure("g027/rabbit", -88, -56, 176);
        _ = new Mascot(rabbit, Node.World.Art["g027/rabbit"], wins);
        view.OnCell(Node, MID_WILD_REEL_ID, 2).Text(SymbolWords.Wild, 0, 22, new TextLook(54, Edge: 10), fit: 140);
    }

    public Node Node { get; }

    public void ShowWildWordDisappear()
    {
        _light.Node.Active = txtWildMulti.Node.Active = false;
        _egg.Node.PopIn();
    }

    public void ShowWildWordAppear(int factor)
    {
        txtWildMulti.Text = factor.ToString(CultureInfo.InvariantCulture) + "X";
        txtWildMulti.Node.PopIn(.5f);
        _light.Node.Active = true;
        _egg.Node.Active = false;
    }

    private static Place Column(ReelForm form) => form.Cell(MID_WILD_REEL_ID, 0) with { Height = form.Reels.H };
}
