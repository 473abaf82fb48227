using System.Numerics;

namespace Kavora.Games.G007;

public sealed partial class G007_WheelBonus
{
    private const int Segments = 10;

    public G007_WheelBonus(Node node, G007_GameManager hub)
        : base(node, [.. Enumerable.Repeat("", Segments - 1), Wording.Of("g007_wheel_all")])
    {
        g007_gameManager = hub;
        goSpinWheelFx = Glow("turning", 300, 900, .5f);
        goSpinWheelFx.SiblingIndex = 0;
        AddFeature(Segments - 1, World.Art["kit/chest"]);
        goResultFrameFx = WheelKit.Light(View);
        goWaitSpinFx = Glow("waiting", 300, 300, .8f);
        goSpinFx = Glow("spin", 300, 240, .6f);
        AddSpinButton();

        // It stands between the bars.
        node.OnForm(upright => (node.Scale, node.Position) = upright ? (new Vector2(1.04f), new Vector2(0, 60)) : (new Vector2(.84f), new Vector2(0, 18)));
    }

    /// <summary>Where the wheel turns: it covers the reels and leaves the bars free.</summary>
    internal static Node AddTreasury(Node screen, SlotTheme theme)
    {
        var treasury = new Node(screen, "treasury") { Active = false }.Fill();
        _ = new Image(treasury, screen.World.Art[theme.Own("sky-wheel")]) { Hit = true };
        treasury.Picture(theme.Own("near"), 0, 0).Node.Stands(new Place(0, 0, 1280, 720), new Place(-50, 600, 820, 461));
        var title = treasury.Box("title", 0, 0, 1, 1).Stands(new Place(14, 86, 370, 120), new Place(110, 122, 370, 120, 1.35f));
        title.Text("", 185, 30, new TextLook(50, Face.Gold, 9), fit: 360).Says("g007_wheel");
        var hint = treasury.Box("hint", 0, 0, 1, 1).Stands(new Place(14, 156, 370, 40), new Place(120, 200, 370, 40, 1.3f));
        hint.Text("", 185, 14, new TextLook(22, Edge: 4.5f), fit: 360).Says("g007_wheel_average");
        var sprite = StageKit.Mascot(treasury, theme, "sorbelin", G007_SlotMainGame.VisibleRows, () => true).Place;
        var (width, height) = (sprite.SizeDelta.X, sprite.SizeDelta.Y);
        sprite.Stands(new Place(70, 590 - 1.5f * height, width, height, 1.5f), new Place(4, 990 - .9f * height, width, height, .9f));
        var hoard = treasury.Box("hoard", 0, 0, 1, 1).Stands(new Place(930, 250, 300, 300), new Place(540, 812, 300, 300, .6f));
        EffectKit.Rays(hoard, 150, 140, 520, .6f);
        hoard.Picture(theme.Own("treasury-open"), 0, 0, 300);
        EffectKit.Sparkle(hoard, 70, 90, 60);
        EffectKit.Sparkle(hoard, 231, 130, 48);
        return treasury;
    }

    private Node Glow(string name, float y, float size, float alpha)
    {
        var glow = rtWheelGroup.Box(name, 300, y, 0, 0);
        EffectKit.Rays(glow, 0, 0, size, alpha);
        glow.Active = false;
        return glow;
    }
}
