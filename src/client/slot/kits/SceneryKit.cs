namespace Kavora.Client;

/// <summary>What lies behind a machine. A feature changes the sky alone.</summary>
public static class SceneryKit
{
    /// <summary>Upright the land is that much smaller. What is small in it is drawn larger there.</summary>
    private const float UprightScale = 820 / 1280f;
    private const float UprightSmall = 1.5f;

    private const float BelowJackpots = 262;

    private static readonly Place Whole = new(0, 0, 1280, 720);

    public static Scenery Scenery(Node screen, SlotTheme theme, int rows)
    {
        float top = new ReelForm(5, rows, jackpotReel: false, upright: true).Top;
        var group = new Node(screen, "scenery").Fill();
        var ground = theme.Colour("reelEnds", 0x140B3A);
        var sky = group.Picture(theme.Own("sky"), 0, 0);
        var behind = new Node(group, "behind").Fill();
        group.Figure(theme.Own("far"), 0, 0, Whole.Width);
        var between = new Node(group, "between").Fill();
        var night = Color.Hex(0x12062E);
        var dusk = new Node(group, "dusk") { Fade = 0 }.Fill();
        _ = new Image(dusk, theme.World.Art.White) { Color = night };
        group.Figure(theme.Own("near"), 0, 0, Whole.Width);
        var shade = new Node(group, "shade").At(0, 0, 720, 330);
        _ = new GradientBox(shade.Box("upper", 0, 0, 720, 235), night.Fade(.85f), night.Fade(.75f));
        _ = new GradientBox(shade.Box("lower", 0, 235, 720, 95), night.Fade(.75f), night.Fade(0));
        var before = new Node(group, "before").Fill();
        var floor = new Node(group, "floor").At(0, top, 720, 1280 - top);
        _ = new Image(floor, theme.World.Art.White) { Color = ground };
        group.OnForm(upright => shade.Active = floor.Active = upright);

        PassingThings? passing = null;
        if (theme.World.Art.Facts(theme.Game).Passes is var (what, colour))
        {
            Node[] layers = [behind, between, before];
            passing = new PassingThings(new Node(layers[PassingThings.LayerOf(what)], "air"), what, colour);
        }

        var scenery = new Scenery(group, theme, sky, dusk, passing);
        Arrange(scenery, new Place(-178, 0, 1075, 605), top);
        return scenery;
    }

    /// <summary>Hangs the scenery on the upper edge of the upright screen's reels, under a sky of its own size.</summary>
    public static void Arrange(Scenery scenery, Place sky, float top)
    {
        var land = new Place(-50, top - 414, Whole.Width, Whole.Height, UprightScale);
        scenery.Sky.Node.Stands(Whole, sky);
        scenery.Node.Child("far")!.Stands(Whole, land);
        scenery.Node.Child("near")!.Stands(Whole, land);
        scenery.Node.Child("air")?.Stands(new Place(0, 36, 1280, 574), new Place(0, BelowJackpots, 720, top - BelowJackpots));
    }

    /// <summary>How much larger than on the wide screen small things of the scenery are drawn now.</summary>
    public static float Grown(World world) => world.Screen.Upright ? UprightSmall : 1;
}
