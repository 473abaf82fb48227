/*
 * Builds both wheels once on one feature stage, at the same centre and under a shared sign. Show
 * then makes the stage active, leaves just one of the wheels active, sets the sign's words, writes
 * the sectors and returns that wheel to the caller. Nothing in this class makes the stage inactive
 * again.
 */
namespace Kavora.Client;

/// <summary>A machine's wheel and its super wheel, of which one stands on the screen at a time.</summary>
public sealed class WheelPair
{
    private const float Size = 480;

    private readonly TurningWheel _plain;
    private readonly TurningWheel _super;
    private readonly Label _title;
    private readonly Label _notice;
    private readonly string _noticeKey;

    /// <param name="look">The machine's pictures and words.</param>
    public WheelPair(SlotStage stage, WheelPairLook look)
    {
        var theme = stage.Theme;
        _noticeKey = look.Notice;
        Stage = FeatureStageKit.Stage(stage.Screen, theme, look.Left, look.Right, () => Cheers);
        _ = new TwinBackdrop(new Node(Stage, "land") { SiblingIndex = 0 }.Fill(), stage);
        // A point without width or height, so that boxes running from -240 to 240 have their
        // centre on it; the second place also enlarges them by 1.16.
        var middle = new Node(Stage, "wheels").Stands(new Place(640, 370, 0, 0), new Place(360, 696, 0, 0, 1.16f));
        (_plain, _super) = (AddWheel(look.Wheel), AddWheel(look.SuperWheel));
        var sign = Stage.Box("sign", 0, 0, 340, 150).Stands(new Place(30, 150, 340, 150), new Place(224, 268, 340, 150, .8f));
        sign.Bar("kit/row-nineslice", 0, 0, 340, 150);
        _title = sign.Text("", 170, 40, new TextLook(42, Face.Gold, 7), fit: 300);
        _notice = sign.Paragraph("", 18, 70, 304, 66, new TextLook(26, Edge: 4), Align.Middle);

        TurningWheel AddWheel(string picture)
        {
            var wheel = new TurningWheel(middle.Box("wheel", -Size / 2, -Size / 2, Size, Size), look.Sectors, theme.Own(picture));
            wheel.AddButton();
            return wheel;
        }
    }

    public Node Stage { get; }

    public bool Cheers { get; set; }

    public TurningWheel Show(IEnumerable<WheelSector> sectors, bool isSuper)
    {
        // The stage reads this through the callback given in the constructor, so a value left from
        // an earlier showing would still count.
        Cheers = false;
        Stage.Active = true;
        (_plain.Node.Active, _super.Node.Active) = (!isSuper, isSuper);
        _title.Says(isSuper ? "slot_super_wheel" : "slot_wheel");
        _notice.Says(isSuper ? _noticeKey : "slot_wheel_wins");
        var wheel = isSuper ? _super : _plain;
        wheel.Write(sectors);
        wheel.RestOn(0);
        return wheel;
    }
}
