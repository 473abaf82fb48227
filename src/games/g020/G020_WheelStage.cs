/*
 * Draws the wheel scene: four small wheels with pointers between them, the super wheel, the mascot
 * and the sign. Open fills and resets the wheels for a bet, and PutInPlay then selects one, which
 * sets the ice, the visible group and the layout. _inPlay drives that layout: SizeOf and MiddleOf
 * derive from it and from the screen's form, and Arrange applies them. Places are written with y
 * growing downwards and are flipped for the nodes.
 */
using System.Globalization;
using System.Numerics;

namespace Kavora.Games.G020;

/// <summary>Four wheels side by side, the one in play the largest; at the end the super wheel has their place.</summary>
public sealed class G020_WheelStage
{
    /// <summary>
    /// Serves both as the super wheel's index in listWheel and as the number of small wheels before
    /// it.
    /// </summary>
    public const int SuperWheel = 4;

    private const int Sectors = 8;
    private const int SuperSectors = 20;
    private const float MoveTime = .5f;
    private const float PointerTime = .1f;
    private const float Gap = 24;

    private static readonly (Color Rim, Color Middle)[] Colours = [WheelSector.Green, WheelSector.Blue, WheelSector.Purple, WheelSector.Red, WheelSector.Teal];
    /// <summary>
    /// Runs clockwise from the top left, so each wheel is next to the one it leads to.
    /// </summary>
    private static readonly Vector2[] UprightPlaces = [new(184, 516), new(536, 516), new(536, 818), new(184, 818)];

    private readonly SlotTheme _theme;
    private readonly Node _goWheelFour;
    private readonly Node _goWheelSuper;
    private readonly Node[] _listTfThreePointer;
    private readonly Node _goSuperWheelLoopEft;
    private readonly OneShot _pscSuperWheelSpinEft;
    private readonly OneShot _pscRouletteChangeEft;
    private readonly Node _goBubbleGroup;
    private readonly Node _goRemainingGroup;
    private readonly Node _goFrostelWheelGroup;
    private readonly Label _spinsLeft;
    private readonly Mascot _santa;

    /// <summary>The wheel in play; none while all four are open.</summary>
    private int? _inPlay;

    public G020_WheelStage(SlotStage stage)
    {
        const float Half = G020_Wheel.Size / 2;
        var theme = _theme = stage.Theme;
        var house = stage.HouseOf(SlotStage.Wheel);
        goSpWheelGroup = new Node(stage.Screen, "wheel-signs") { Active = false }.Fill();
        _goWheelFour = new Node(house.Middle, "four").Fill();
        _goWheelSuper = new Node(house.WheelStand!, "super");
        _goSuperWheelLoopEft = new Node(_goWheelSuper, "waiting");
        EffectKit.WinBeams(_goSuperWheelLoopEft, 0, 0, 900, .7f, back: true);
        listWheel =
        [
            .. Enumerable.Range(0, SuperWheel).Select(_ => new G020_Wheel(_goWheelFour, stage, Sectors)),
            new G020_Wheel(_goWheelSuper, stage, SuperSectors),
        ];
        listWheel[SuperWheel].Node.At(-Half, -Half, 2 * Half, 2 * Half);
        listWheel[SuperWheel].AddButton();
        // Twelve sparkles, 30 degrees apart, on a circle of 240 + 22 = 262 around the super
        // wheel's middle.
        foreach (float angle in Enumerable.Range(0, 12).Select(star => star * MathF.Tau / 12))
        {
            EffectKit.Sparkle(_goSuperWheelLoopEft, (Half + 22) * MathF.Cos(angle), (Half + 22) * MathF.Sin(angle), 72);
        }

        _pscSuperWheelSpinEft = OneShotKit.Flash(_goWheelSuper, 0, 0, 520, .6f);
        // Three pointers for four wheels: pointer n leads from wheel n to wheel n + 1.
        _listTfThreePointer = [.. Enumerable.Range(1, SuperWheel - 1).Select(_ => _goWheelFour.Picture(theme.Own("candy-arrow"), 0, 0, 76).Node)];

        var santa = theme.World.Art[theme.Own("santa-figure")];
        _santa = new Mascot(goSpWheelGroup.Box("santa", 0, 0, 140, 196).Figure(santa.Name, 0, 0, 140), santa, null);
        _goBubbleGroup = goSpWheelGroup.Box("bubble", 0, 0, 350, 80);
        _goBubbleGroup.Picture($"{house.Group}/sign", 0, -18, 350);
        _goRemainingGroup = new Node(_goBubbleGroup, "remaining").Fill();
        _spinsLeft = _goRemainingGroup.Text("", 46, 40, new TextLook(58, Face.Gold, 8), fit: 60);
        _goRemainingGroup.Text("", 206, 40, new TextLook(26, Edge: 5), fit: 250).Says("g020_spins_to_come");
        _goFrostelWheelGroup = _goBubbleGroup.Text("", 175, 40, new TextLook(44, Face.Gold, 7), fit: 310).Says("slot_super_wheel").Node;
        var middle = new Node(goSpWheelGroup, "change").Stands(new Place(640, 374, 0, 0), new Place(360, 676, 0, 0));
        _pscRouletteChangeEft = OneShotKit.Flash(middle, 0, 0, 1500, 1);
        // Registered last, because Arrange touches the wheels, pointers, mascot and sign made
        // above. Zero seconds makes a change of form take effect without motion.
        goSpWheelGroup.OnForm(_ => Arrange(0));
    }

    public Node goSpWheelGroup { get; }

    /// <summary>Green, blue, purple, red, and the super wheel.</summary>
    public G020_Wheel[] listWheel { get; }

    private Tweens Tweens => goSpWheelGroup.World.Tweens;

    private bool IsUpright => goSpWheelGroup.World.Screen.Upright;

    /// <summary>The prizes are the machine's own multiples of the bet; wheels that were left rest on the sector that leads on.</summary>
    public void Open(decimal bet, int passed)
    {
        goSpWheelGroup.Active = true;
        _goSuperWheelLoopEft.Active = false;
        foreach (var (level, wheel) in listWheel.Index())
        {
            wheel.Write(Enumerable.Range(0, level == SuperWheel ? SuperSectors : Sectors).Select(place => SectorOf(level, place, bet)));
            // With passed at 2, wheels 0 and 1 rest on sector 1 and the others on -.5.
            wheel.RestOn(level < passed ? 1 : -.5f);
            wheel.Shines = false;
        }

        foreach (var (from, pointer) in _listTfThreePointer.Index())
        {
            pointer.Active = from < passed;
        }

        // Null opens the ice on all four and gives them equal size; callers pick a wheel
        // afterwards.
        PutInPlay(null, isAtOnce: true);
    }

    public void PutInPlay(int? level, bool isAtOnce = false)
    {
        // Set before Arrange runs, since sizes and middles are worked out from it.
        _inPlay = level;
        (_goWheelFour.Active, _goWheelSuper.Active) = (level != SuperWheel, level == SuperWheel);
        for (int wheel = 0; wheel < SuperWheel; wheel++)
        {
            // Without a level each wheel is compared with itself, so all are open. With level 2
            // only wheel 2 is.
            listWheel[wheel].SetGrid(wheel == (level ?? wheel), isAtOnce);
        }

        Arrange(isAtOnce ? 0 : MoveTime);
    }

    /// <summary>The pointer shoots out of the wheel that was left.</summary>
    public void ShowPointer(int from)
    {
        var pointer = _listTfThreePointer[from];
        pointer.Active = true;
        // Starts the pointer halfway between its own place and the middle of the wheel; the tween
        // then takes the shift back to zero.
        pointer.Shift = (listWheel[from].Node.Position - pointer.Position) / 2;
        Tweens.Shift(pointer, Vector2.Zero, PointerTime);
    }

    public void FlashChange() => _pscRouletteChangeEft.Play();

    public void Cheer() => _santa.Play(Mascot.Triumph);

    /// <summary>The super wheel glitters until it is pressed.</summary>
    public IEnumerator<Wait> AskForSuperSpin()
    {
        _goSuperWheelLoopEft.Active = true;
        yield return Wait.For(listWheel[SuperWheel].AskForSpin());
        _goSuperWheelLoopEft.Active = false;
        _pscSuperWheelSpinEft.Play();
    }

    /// <summary>Tells how many spins are sure to come; the sign is gone while the last wheel before the super wheel turns.</summary>
    public void SetBoubleInfoGroup(int iTimes, bool bFrostel)
    {
        // On wheel 3 the caller passes 2 before the turn and 1 during it, which hides the sign.
        _goBubbleGroup.Active = bFrostel || iTimes > 1;
        (_goRemainingGroup.Active, _goFrostelWheelGroup.Active) = (!bFrostel, bFrostel);
        _spinsLeft.Text = iTimes.ToString(CultureInfo.InvariantCulture);
    }

    private WheelSector SectorOf(int level, int place, decimal bet)
    {
        // A jackpot goes before odds, and a sector with neither is the one that leads on. Each
        // pattern wants exactly one number. A bet of 2 with odds of 5 shows 10, on gold if the
        // place is odd and in the wheel's colour if it is even.
        return (Read("jackpot"), Read("odds")) switch
        {
            ([var jackpot], _) => WheelSector.Jackpot((int)jackpot),
            (_, [var odds]) => new(GameTool.ShortCoins(bet * odds), place % 2 == 1 ? WheelSector.Gold : Colours[level]),
            _ => new(Wording.Of(level == SuperWheel - 1 ? "g020_super" : "g020_next"), WheelSector.Pink),
        };

        IReadOnlyList<decimal> Read(string what) =>
            _theme.World.Art.Facts(_theme.Game).Numbers(FormattableString.Invariant($"wheels.{level}.{place}.{what}"));
    }

    /// <summary>
    /// Across, the row is 3 * 264 + 384 + 3 * 24 = 1248 wide whichever small wheel is in play, so a
    /// new size here must keep the sum within the screen.
    /// </summary>
    private float SizeOf(int level) => _inPlay is null or SuperWheel ? 288 : level != _inPlay ? 264 : IsUpright ? 316 : 384;

    /// <summary>
    /// Across, a middle depends on the sizes of the wheels before it. With wheel 1 in play its own
    /// middle is 16 + (264 + 24) + 384 / 2 = 496.
    /// </summary>
    private Vector2 MiddleOf(int level) =>
        IsUpright ? UprightPlaces[level] : new Vector2(16 + Enumerable.Range(0, level).Sum(before => SizeOf(before) + Gap) + SizeOf(level) / 2, 330);

    private void Arrange(float seconds)
    {
        var down = new Vector2(1, -1);
        for (int level = 0; level < SuperWheel; level++)
        {
            Tweens.Move(listWheel[level].Node, MiddleOf(level) * down, seconds).Eased(Ease.InOut);
            // Wheels are built at 480, so the one in play across gets a scale of 384 / 480 = .8.
            Tweens.Scale(listWheel[level].Node, SizeOf(level) / G020_Wheel.Size, seconds).Eased(Ease.InOut);
        }

        foreach (var (from, pointer) in _listTfThreePointer.Index())
        {
            var way = (MiddleOf(from + 1) - MiddleOf(from)) * down;
            // Gives the distance from the first wheel's middle to the centre of the gap. Across,
            // from 384 to 264, the middles are 348 apart: (348 + 60) / 2 = 204, which is the
            // radius of 192 plus half the gap of 24.
            float between = (way.Length() + (SizeOf(from) - SizeOf(from + 1)) / 2) / 2;

            // One that leads down stands beside the bow of the next wheel.
            var aside = new Vector2(way.X == 0 ? 119 : 0, 0);
            // Taken after the flip of y, so a pointer that leads down gets -90 degrees and one
            // that leads left gets 180.
            pointer.Angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
            Tweens.Move(pointer, MiddleOf(from) * down + Vector2.Normalize(way) * between + aside, seconds).Eased(Ease.InOut);
        }

        (Place Santa, Place Bubble) places = (IsUpright, _inPlay == SuperWheel) switch
        {
            (true, false) => (new(318, 852, 140, 196, .6f), new(220, 276, 350, 80, .8f)),
            (true, true) => (new(24, 852, 140, 196, .6f), new(8, 276, 350, 80, .8f)),
            (false, false) => (new(362, 484, 140, 196, .72f), new(500, 526, 350, 80)),
            (false, true) => (new(1010, 350, 140, 196, 1.2f), new(916, 220, 350, 80)),
        };
        // Mascot and sign are put in place at once, even when the wheels glide.
        _santa.Place.Put(places.Santa);
        _goBubbleGroup.Put(places.Bubble);
    }
}
