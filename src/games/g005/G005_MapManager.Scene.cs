/*
 * Builds the map's scene on top of what the base makes: its points, its roll and the swinging sign
 * on its button. AddMap runs the base first and then adds the roll, the timers and the sign;
 * AddPoint makes an ingot or a building for each place it is given. The roll's open and closed
 * heights depend on the window, so AddRoll works them out again whenever the form changes, for the
 * easings that move the back and the rod.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G005;

public sealed partial class G005_MapManager
{
    private const float BuildingSize = 190;

    private static readonly ClipSet Shine = new("shine", new Clip("02", 1.6f, true, new Track("", Moves.Scale, (0, .9f), (.8f, 1.1f), (1.6f, .9f))));
    /// <summary>
    /// The tracks find their nodes by name: AddBuilding must keep its boxes called "house" and
    /// "light".
    /// </summary>
    private static readonly ClipSet Feast = new(
        "show",
        new Clip("show", 2, false,
            new Track("house", Moves.Scale, (0, 1), (.3f, 1.25f), (.6f, 1.1f), (.9f, 1.2f), (2, 1)),
            new Track("light", Moves.Alpha, (0, 0), (.3f, 1), (1.6f, 1), (2, 0))));

    private static readonly ClipSet Swing =
        new("swing", new Clip("swing", 1.2f, false, new Track("", Moves.Angle, (0, 0), (.2f, 18), (.5f, -14), (.8f, 8), (1.2f, 0))));

    public override void AddMap(Node screen)
    {
        base.AddMap(screen);
        AddRoll();
        esBackGame = new EasingScale(Close.Node);
        // This timer gets a node of its own, apart from the one that etJadeAniLoopWait puts on the
        // map's node.
        etWait = new EasingTimer(new Node(Node, "wait"));
        etJadeAniLoopWait = new EasingTimer(Node);
        var jade = Button.Box("jade", 137, 80, 0, 0);
        jade.Picture(Theme.Own("jade"), -19, 0, 38);
        // The sign is seen on the wide screen only.
        jade.OnForm(upright => jade.Visible = !upright);
        anicJade = new AnimatorCtrl(jade) { animator = new Animator(jade, Swing) };
    }

    /// <summary>
    /// The plan counts buildings from 0 and the pictures from 1, so index 0 leads to building-1.
    /// </summary>
    protected override IMapPointBase AddPoint(int point, Vector2 place) =>
        Plan.IsBuilding(point) ? AddBuilding(Plan.BuildingAt(point) + 1, place) : AddIngot(place);

    private G005_MapPoint_Ingot AddIngot(Vector2 place)
    {
        var node = Content.Box("ingot", place.X, place.Y, 0, 0);
        var light = node.Box("light", 0, 0, 0, 0);
        EffectKit.WinBeams(light, 0, 0, 230, .8f);
        EffectKit.Sparkle(light, 30, -30, 40);
        return new G005_MapPoint_Ingot(node, Land)
        {
            spIngot = Land.AddPoint(node, isReached: false),
            goEffect = light,
            anicEffect = new AnimatorCtrl(light) { animator = new Animator(light, Shine, "02") },
        };
    }

    private G005_MapPoint_Building AddBuilding(int building, Vector2 place)
    {
        // The place is the middle of the point, while a box is set by its corner. A place of (300,
        // 400) gives 300 - 95 = 205 and 400 - 95 - 30 = 275.
        var node = Content.Box("building", place.X - BuildingSize / 2, place.Y - BuildingSize / 2 - 30, BuildingSize, BuildingSize);
        var light = node.Box("light", BuildingSize / 2, BuildingSize / 2, 0, 0);
        // Invisible until the feast clip raises it; without this the beams would show on every
        // building from the start.
        light.Fade = 0;
        EffectKit.WinBeams(light, 0, 0, 420, .8f);
        var house = World.Art[Theme.Own("building-" + building.ToString(CultureInfo.InvariantCulture))];
        _ = new FittedImage(node.Box("house", 0, 0, BuildingSize, BuildingSize), house);
        return new G005_MapPoint_Building(node) { anicShow = new AnimatorCtrl(node) { animator = new Animator(node, Feast) } };
    }

    /// <summary>The back of the painting, which is pulled up from the map, with a rod along its lower edge.</summary>
    private void AddRoll()
    {
        var back = new Node(Window, "roll").Fill();
        _ = new Image(back, World.Art.White) { Color = Theme.Colour("enamelDark", 0x07544A) };

        // The outer two are seen on the upright screen only; on the wide one they would hang out below the roll.
        _ = new RectMask(back);
        // Offsets from the middle of the roll, since both anchors are set to .5 below.
        foreach (var place in (Vector2[])[new(-150, 400), default, new(150, -400)])
        {
            var pattern = back.Picture(Theme.Own("cloud"), 0, 0, 420);
            pattern.Color = Color.White.Fade(.12f);
            pattern.Node.AnchorMin = pattern.Node.AnchorMax = new Vector2(.5f);
            pattern.Node.Position = place;
        }

        emMapBG = new EasingMove(back);
        var rod = new Node(Window, "rod") { AnchorMin = new Vector2(0, .5f), AnchorMax = new Vector2(1, .5f), SizeDelta = new Vector2(0, 34) };
        _ = new Image(rod, World.Art["slot-kit/meter-fill"]);
        emMapReelBot = new EasingMove(rod);
        Window.OnForm(_ =>
        {
            // Redone on each change of form. With a window 600 high the back opens to 600, a full
            // height up, and the rod goes from -300 + 17 = -283 to 300 + 20 = 320; 17 is half the
            // rod's 34.
            float height = fMapBgPosY_Open = Window.Size.Y;
            (fMapReelBotPosY_Close, fMapReelBotPosY_Open) = (-height / 2 + 17, height / 2 + 20);
            // Sets both pieces straight to where they belong, so a map that is open stays open
            // when the screen turns.
            back.LocalPosition = new Vector2(0, bMapShowing ? fMapBgPosY_Open : fMapBgPosY_Close);
            rod.LocalPosition = new Vector2(0, bMapShowing ? fMapReelBotPosY_Open : fMapReelBotPosY_Close);
        });
    }
}
