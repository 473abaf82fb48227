/*
 * Builds the wheel's decoration: two groups of stars, the prize frame, the whirl, the halo of the
 * spin button and the sign that names a booster. The parts on the wheel are placed in a square of
 * side Size, with Middle as its centre on both axes. The constructor only creates the effects and
 * keeps them in fields; the wheel's game code plays, loops and stops them later. The booster sign
 * hangs beside the wheel on the stage and has a separate place for upright screens.
 */
namespace Kavora.Games.G001;

public sealed partial class G001_WheelBonus
{
    private const int Slots = 12;
    private const float Size = 600;
    private const float Middle = Size / 2;

    private readonly Image _boosterSign;
    private readonly Label _boosterName;

    public G001_WheelBonus(Node node, SlotStage stage, G001_GameManager hub)
        : base(node, stage)
    {
        g001_GM = hub;
        var theme = stage.Theme;
        // Slot 0 is the booster slot. SetWheelInfomation changes its picture when there is a
        // booster ahead.
        AddFeature(0, G001_SpriteStore.Booster(theme, 0));
        AddStars();
        spaniResultEft = AddPrizeFrame(theme);
        spaniSpinEft = AddWhirl(theme);
        // Half of 184 is 92, so subtracting it from Middle centres the halo on the wheel.
        ecaBtnSpin = new EasingColorAlpha(rtWheelGroup.Picture(theme.Own("wheel-halo"), Middle - 92, Middle - 92, 184).Node);
        AddSpinButton();
        (_boosterSign, _boosterName) = AddBoosterSign(stage);
        iWheelCanStopRound = 2;
    }

    /// <summary>Golden arrows run round the wheel the way it is going to turn.</summary>
    private OneShot AddWhirl(SlotTheme theme) => new(
        rtWheelGroup.Picture(theme.Own("wheel-whirl"), Middle - 340, Middle - 340, 680).Node,
        new Clip(
            "whirl",
            1.2f,
            false,
            new Track("", Moves.Angle, (0, 0), (1.2f, -400, Ease.In)),
            new Track("", Moves.Scale, (0, .3f), (.35f, 1, Ease.OutBack), (1.2f, 1.1f)),
            new Track("", Moves.Alpha, (0, 0), (.1f, 1), (.85f, 1), (1.2f, 0))));

    /// <summary>A frame of lamps snaps round the slot under the pointer and blinks, and a pig hops up on each side of it.</summary>
    private OneShot AddPrizeFrame(SlotTheme theme)
    {
        // Matches the pigs' last key point: 8 hops of .3 seconds end at 2.4. Change the number of
        // key points and this together, or the clip and the hopping end at different times.
        const float Seconds = 2.4f;
        var prize = rtWheelGroup.Box("prize", Middle, Middle, 0, 0);
        prize.Picture(theme.Own("wheel-prize"), -110, -290, 220).Node.Name = "frame";
        List<Track> tracks =
        [
            new("frame", Moves.Scale, (0, 1.8f), (.25f, 1, Ease.OutBack)),
            new("frame", Moves.Alpha, (0, 0), (.1f, 1), (.6f, 1), (.8f, .4f), (1, 1), (1.2f, .4f), (1.4f, 1)),
        ];
        foreach (var (name, side) in new[] { ("left", -1), ("right", 1) })
        {
            var pig = prize.Box(name, side * 160, -120, 0, 0);
            // The scale is 1 for the left pig and -1 for the right one, so the two are mirror
            // images.
            pig.Picture(theme.Own("pig"), -75, -75, 150).Node.Scale = new(-side, 1);
            tracks.Add(new(name, Moves.Scale, (.15f, 0), (.45f, 1, Ease.OutBack)));
            // Even keys are at 0 and odd ones at 50, so the pig moves away at .3, .9, 1.5 and 2.1
            // seconds and is back between them, ending at rest.
            tracks.Add(new(name, Moves.Y, [.. Enumerable.Range(0, 9).Select(i => new KeyPoint(.3f * i, i % 2 * 50, i % 2 == 0 ? Ease.In : Ease.Out))]));
        }

        return new OneShot(prize, new Clip("prize", Seconds, false, [.. tracks]));
    }

    /// <summary>Names the booster that one slot holds.</summary>
    private (Image Picture, Label Name) AddBoosterSign(SlotStage stage)
    {
        var sign = new Node(stage.HouseOf(SlotStage.Wheel).Middle, "booster-sign").Stands(new Place(962, 168, 300, 96), new Place(4, 262, 300, 96, .67f));
        var field = BarKit.Field(sign, 0, 0, 300, 96);
        var picture = new FittedImage(field.Box("booster", 10, 10, 76, 76), G001_SpriteStore.Booster(stage.Theme, 0));
        var caption = field.Text("", 190, 30, new TextLook(22, Edge: 4), fit: 196).Says("g001_wheel_booster");
        var name = field.Text("", 190, 64, new TextLook(30, Face.Gold, 5), fit: 196);

        // Upright, the corner beside the wheel has room for one line.
        field.OnForm(upright =>
        {
            // Upright, the caption is hidden and the name moves to 48, half of the field's height
            // of 96. Otherwise the caption at 30 and the name at 64 share the field.
            caption.Node.Active = !upright;
            name.MoveTo(190, upright ? 48 : 64);
        });
        return (picture, name);
    }

    private void AddStars()
    {
        EasingCanvasGroupAlpha Group(string name, int first)
        {
            var stars = new Node(rtWheelGroup, name).Fill();
            // Steps of two split the twelve stars into two groups of six that alternate round the
            // wheel, so they can blink in turn.
            for (int i = first; i < Slots; i += 2)
            {
                (float sin, float cos) = MathF.SinCos((i + .5f) * MathF.Tau / Slots);
                // The angle runs clockwise from the top, and the added half step puts star 0 at 15
                // degrees. Its centre is then near x 368 and y 47; the 28 taken off is half the
                // picture's width.
                stars.Picture("kit/sparkle", Middle + sin * 262 - 28, Middle - cos * 262 - 28, 56);
            }

            return new EasingCanvasGroupAlpha(stars) { canvasGroup = stars };
        }

        ecgaStar_1 = Group("stars-1", 0);
        ecgaStar_2 = Group("stars-2", 1);
    }
}
