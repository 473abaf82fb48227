using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G020;

/// <summary>The wheel in play stands in the middle; the others wait small on a ladder that leads to the super wheel.</summary>
public sealed class G020_WheelStage
{
    public const int SuperWheel = 4;

    private const float Size = 460;
    private const float SmallSize = 88;
    private const float MoveTime = .7f;

    private static readonly (Color Rim, Color Middle)[] Colours = [WheelSector.Green, WheelSector.Blue, WheelSector.Purple, WheelSector.Red];
    private static readonly (Vector2 Middle, float Scale) Wide = (new(640, 376), 1);
    private static readonly (Vector2 Middle, float Scale) Upright = (new(360, 700), 1.15f);

    private readonly Node[] _checks;
    private readonly Node goBoubleGroup;
    private readonly Label sprRemainingTimes;
    private readonly Label _caption;
    private readonly OneShot pscRouletteChangeEft;
    private int iCurrentWheel;

    public G020_WheelStage(Node screen, SlotTheme theme)
    {
        Stage = FeatureStageKit.Stage(screen, theme, null, "santa", () => Cheers);
        Stage.Bar("kit/row-dark", 0, 0, 1, 1).Node.Stands(new Place(160, 116, 120, 486), new Place(96, 274, 484, 108));
        listWheel = [.. Enumerable.Range(0, SuperWheel + 1).Select(level => new TurningWheel(Stage.Box("wheel", 0, 0, Size, Size), level == SuperWheel ? 20 : 8))];
        listWheel[SuperWheel].AddButton();
        _checks = [.. Enumerable.Range(0, SuperWheel).Select(AddCheck)];
        goBoubleGroup = Stage.Box("bubble", 0, 0, 210, 150).Stands(new Place(910, 190, 210, 150), new Place(586, 280, 210, 150, .62f));
        goBoubleGroup.Bar("kit/tip", 0, 0, 210, 150);
        sprRemainingTimes = goBoubleGroup.Text("", 105, 54, new TextLook(70, Face.Gold, 10), fit: 180);
        _caption = goBoubleGroup.Text("", 105, 112, new TextLook(32, Edge: 6), fit: 184);
        pscRouletteChangeEft = OneShotKit.Flash(new Node(Stage, "change"), 0, 0, 1100, 1);
        Stage.OnForm(_ => Arrange(0));
    }

    public Node Stage { get; }

    /// <summary>Green, blue, purple, red, and the super wheel.</summary>
    public TurningWheel[] listWheel { get; }

    public bool Cheers { get; set; }

    public void Open(IEnumerable<Gs.Wheel> wheels, int current)
    {
        Stage.Active = true;
        foreach (var (level, wheel) in wheels.Index())
        {
            listWheel[level].Write(SectorsOf(wheel, level));
            listWheel[level].RestOn(level < current ? 1 : -.5f);
        }

        iCurrentWheel = current;
        Arrange(0);
    }

    public void ChangeTo(int wheel)
    {
        listWheel[iCurrentWheel].Light(false);
        iCurrentWheel = wheel;
        Arrange(MoveTime);
        if (wheel == SuperWheel)
        {
            pscRouletteChangeEft.Play();
        }
    }

    /// <summary>Tells how many wheels are left; it is gone while the last before the super wheel turns.</summary>
    public void SetBoubleInfoGroup(int iTimes, bool bFrostel)
    {
        goBoubleGroup.Active = bFrostel || iTimes > 1;
        sprRemainingTimes.Text = bFrostel ? Wording.Of("g020_super") : iTimes.ToString(CultureInfo.InvariantCulture);
        _caption.Says(bFrostel ? "g020_wheel" : "g020_wheels_left");
    }

    /// <summary>The four wheels wear their own colour between the gold.</summary>
    private static IEnumerable<WheelSector> SectorsOf(Gs.Wheel wheel, int level) => wheel
        .Sectors(_ => new WheelSector(Wording.Of("g020_next"), WheelSector.Pink))
        .Select((sector, place) => wheel.GridList[place].PrizeList[0].Coins is null ? sector
            : sector with { Colours = place % 2 == 1 ? WheelSector.Gold : level == SuperWheel ? WheelSector.Teal : Colours[level] });

    private static Vector2 RungOf(int level, bool isUpright) => isUpright ? new Vector2(152 + level * 93, 330) : new Vector2(220, 546 - level * 93);

    private Node AddCheck(int level)
    {
        var (wide, upright) = (RungOf(level, false), RungOf(level, true));
        return Stage.Picture("kit/check", 0, 0, 48).Node.Stands(new Place(wide.X - 24, wide.Y - 24, 48, 48), new Place(upright.X - 24, upright.Y - 24, 48, 48));
    }

    private void Arrange(float seconds)
    {
        var tweens = Stage.World.Tweens;
        bool isUpright = Stage.World.Screen.Upright;
        foreach (var (level, wheel) in listWheel.Index())
        {
            var (middle, scale) = level != iCurrentWheel ? (RungOf(level, isUpright), SmallSize / Size) : isUpright ? Upright : Wide;
            tweens.Move(wheel.Node, middle * new Vector2(1, -1), seconds).Eased(Ease.InOut);
            tweens.Scale(wheel.Node, scale, seconds).Eased(Ease.InOut);
        }

        foreach (var (level, check) in _checks.Index())
        {
            check.Active = level < iCurrentWheel;
        }
    }
}
