using System.Numerics;

namespace Kavora.Client;

/// <summary>What lies behind a machine. A feature changes the sky alone.</summary>
public static class SceneryKit
{
    private const float BelowJackpots = 262;
    private const float SkirtIn = 12;

    /// <summary>Where the frames of all reels end in the wide form.</summary>
    private const float FrameFoot = 598;

    /// <summary>Where figure and chest stand in the wide form.</summary>
    private const float GroundLine = 590;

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
        var night = PanelKit.Dark;
        var dusk = new Node(group, "dusk") { Fade = 0 }.Fill();
        _ = new Image(dusk, theme.World.Art.White) { Color = night };
        group.Figure(theme.Own("near"), 0, 0, Whole.Width);
        var shade = new Node(group, "shade").At(0, 0, 720, 330);
        _ = new GradientBox(shade.Box("upper", 0, -200, 720, 435), night.Fade(.85f), night.Fade(.75f));
        _ = new GradientBox(shade.Box("lower", 0, 235, 720, 60), night.Fade(.75f), night.Fade(0));
        var before = new Node(group, "before").Fill();
        var floor = new Node(group, "floor");
        var cloth = new FloorCloth(theme, theme.Colour("reelMiddle", 0x4A2E96), ground);
        _ = new Image(floor, theme.World.Art.White) { Color = ground, Painter = cloth };

        _ = new Image(new Node(group, "skirt"), theme.World.Art.White) { Color = ground, Painter = new ReelSkirt(theme) };
        HangSkirt(group, new ReelForm(5, rows, jackpotReel: false, upright: false).Frame.Width);
        group.OnForm(upright => shade.Active = floor.Active = upright);

        PassingThings? passing = null;
        if (theme.World.Art.Facts(theme.Game).Passes is var (what, colour))
        {
            Node[] layers = [behind, between, before];
            passing = new PassingThings(new Node(layers[PassingThings.LayerOf(what)], "air"), what, colour);
        }

        var scenery = new Scenery(group, theme, sky, dusk, passing);
        Arrange(scenery, top);
        return scenery;
    }

    /// <summary>Hangs a cloth from the reels in squarer windows, which show more between them and the lower bar.</summary>
    /// <param name="scenery">Its node.</param>
    /// <param name="width">Of all boards that stand side by side, with their frames.</param>
    public static void HangSkirt(Node scenery, float width) => scenery.OnForm(upright =>
    {
        var skirt = scenery.Child("skirt")!;
        var screen = scenery.World.Screen;
        skirt.Active = !upright && screen.Beyond.Y > 0;

        // The land grows about its ground, the reels do not.
        float seen = (width - 2 * SkirtIn) / screen.Cover;
        float top = FrameFoot - SkirtIn - GroundLine;
        skirt.At((Whole.Width - seen) / 2, GroundLine + top / screen.Cover, seen, (screen.Beyond.Y + 4 * SkirtIn) / screen.Cover);
    });

    /// <summary>Upright the scenery stands between the jackpots and the upper edge of the reels, which are further apart in a tall window.</summary>
    public static void Arrange(Scenery scenery, float top, float ceiling = BelowJackpots) => Arrange(scenery, top, () => ceiling);

    /// <summary>Puts the scenery between the reels and jackpots that stand elsewhere in a tall window.</summary>
    public static void Arrange(Scenery scenery, float top, Func<float> ceiling)
    {
        scenery.Node.Child("floor")!.At(0, top, 720, 1280 - top);
        var facts = scenery.World.Art.Facts(scenery.Sky.Picture.Name.Split('/')[0]);
        scenery.Node.OnForm(upright =>
        {
            HangOnReels(scenery.Node, top, upright);
            scenery.Node.Child("air")?.Put(new Place(0, 36, 1280, 574));
            var screen = scenery.World.Screen;
            if (!upright)
            {
                if (screen.Beyond.Y > 0)
                {
                    // Who stands before the land stays on its ground.
                    scenery.Node.Pivot = new Vector2(.5f, 1 - GroundLine / 720);
                }

                var land = screen.Cover > 1 ? new LandForm(screen, GroundLine) : null;
                scenery.Stand(land, land);
                scenery.Sky.Node.Put(Whole with { X = land?.MovesSky(facts.Light) ?? 0 });
                scenery.Sky.Painter = null;
                return;
            }

            // All that is seen grows about the reels' edge, so the land has to be laid out for less.
            float above = 2 * screen.Beyond.Y;
            float under = top - (top - ceiling() + above) / screen.Cover;
            float head = top - (top + above) / screen.Cover;
            float seen = (screen.Size.X + 2 * screen.Beyond.X) / screen.Cover;

            // A taller window leaves more of the middle out. What stood beside the seam does not meet there, but both halves are much alike.
            float? seam = above > 0 ? facts.HighSeam : facts.Seam;
            var far = new LandForm(seam, 324, facts.Foot ?? 580, under, top, seen);
            scenery.Stand(far, new LandForm(null, 362, (facts.Ground ?? 642) + 34, under, top, seen));
            scenery.Sky.Node.Put(Whole);
            scenery.Sky.Painter = new UprightSky(facts.Light, far.Scale, under, top, head);
            scenery.Node.Child("shade")!.Put(new Place(0, under - BelowJackpots, 720, 330));
            scenery.Node.Child("air")?.Put(new Place(0, under, 720, top - under));
        });
    }

    /// <summary>Lets what lies behind the reels cover the window. Upright it stays on their upper edge meanwhile.</summary>
    /// <param name="top">That edge, upright.</param>
    public static void HangOnReels(Node land, float top, bool upright)
    {
        land.Window = WindowFit.Covers;
        land.Pivot = new Vector2(.5f, upright ? 1 - top / 1280 : .5f);
    }
}
