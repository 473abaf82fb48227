/*
 * Draws the tower and keeps the step on which the coin stands. TotalStepNumber is the one piece of
 * state: HeightOf turns it into a height, ShowNowAwards into a bar, and SunkAt into how far the
 * tower must sink to keep the coin in view. SetPrizes and StandAt come first, since they fill the
 * labels and put out the lamps and rays; Climb then goes step by step, and Award marks the bar
 * won. Boxes are placed with negative heights above the foot, while a Shift counts upwards.
 */
using System.Numerics;

namespace Kavora.Games.G017;

/// <summary>The tower with its steps, the coin on them and the twelve prize bars. Heights count from its foot.</summary>
public sealed class StepTower
{
    /// <summary>
    /// The last step, which is also the last entry of Bars; the step marks and the limit in StandAt
    /// rest on it.
    /// </summary>
    public const int Top = 44;
    /// <summary>
    /// Bars 0 to 7 hold coins and 8 to 11 the jackpots, so a bar's number less 8 is its jackpot.
    /// </summary>
    public const int CoinBars = 8;

    private const float Width = 704;
    private const float Roof = 1534;
    private const float Stairs = -152;
    private const float BarLeft = -84;
    private const float BarWidth = 280;
    private const float JackpotHeight = 100;
    private const float StepTime = .5f;

    /// <summary>The step beside each bar.</summary>
    private static readonly int[] Bars = [1, 4, 7, 10, 13, 16, 19, 22, 25, 30, 36, Top];
    private static readonly JackpotLevel[] Jackpots = [JackpotLevel.Mini, JackpotLevel.Minor, JackpotLevel.Major, JackpotLevel.Grand];
    private static readonly Color Unlit = Color.Hex(0x6A5CA8);
    private static readonly Color Lit = Color.Hex(0xFFE27A);
    /// <summary>
    /// The squeeze lasts as long as the coin's move in Climb, so smith and coin come to rest
    /// together.
    /// </summary>
    private static readonly Clip Press = new(
        "press", StepTime, false, new Track("", Moves.ScaleY, (0, 1), (.15f, .88f, Ease.Out), (StepTime, 1, Ease.OutBack)));

    private readonly Node[] _skies;
    private readonly Mascot[] _smiths;
    private readonly Node _zoom;
    private readonly Node _tower;
    private readonly Image[] _steps;
    private readonly Label[] _prizes;
    private readonly Node _light;
    private readonly Node _rays;
    private readonly Node _stepCoin;
    private readonly Particles _slotCoinParticle;
    private readonly List<Node> _jpFxLight = [];

    public StepTower(House house, SlotTheme theme)
    {
        // The house must hold both backdrops and both hosts, each host with a Mascot in it; the
        // smiths learn the clip here because Climb calls it by name.
        _skies = [house.Piece("backdrop")!, house.Piece("backdrop-up")!];
        _smiths = [house.Piece("host")!.Find<Mascot>()!, house.Piece("host-up")!.Find<Mascot>()!];
        Array.ForEach(_smiths, smith => smith.Teach(Press));
        _zoom = new Node(house.GroupAt("tower", house.Middle), "zoom");
        _tower = new Node(_zoom, "storeys");
        _tower.Picture(house.Group + "/tower", -Width / 2, -Roof, Width);
        // The shaft reaches 30 beyond the foot and the top step: from -1195 to 30.
        BarKit.Field(_tower, Stairs - 26, -HeightOf(Top) - 30, 52, HeightOf(Top) + 60);
        _steps = [.. Enumerable.Range(1, Top).Select(step => new Image(_tower.Box("step", Stairs - 14, -HeightOf(step) - 4, 28, 8), theme.World.Art.White))];
        _rays = EffectKit.WinBeams(_tower, BarLeft + BarWidth / 2, 0, 760).Node;
        _light = _tower.Box("light", BarLeft - 18, -48, BarWidth + 36, 96);
        new Image(_light, theme.World.Art["slot-kit/focus-frame"]).CutScale = .8f;
        // Built from the foot up, so AddJackpot fills _jpFxLight in the order of the jackpots. The
        // 32 is half a bar's height and centres it on its step.
        _prizes = [.. Bars.Select((step, bar) => AddBar(theme, bar, -HeightOf(step) - 32))];
        _stepCoin = _tower.Box("coin", Stairs, 0, 0, 0);
        EffectKit.Sparks(new Node(_stepCoin, "sparks"), 14, new Vector2(14, 30), new Vector2(30, 110));
        _slotCoinParticle = EffectKit.CoinFountain(_stepCoin, 0, 0, 5, playsAtOnce: false);
        _stepCoin.Figure(theme.Own("tower-coin"), -64, -64, 128);
        // SunkAt depends on the form of the screen, so the depth is worked out again for the same
        // step when the form changes.
        _tower.OnForm(_ => Sink(SunkAt(TotalStepNumber), 0));
    }

    public int TotalStepNumber { get; private set; }

    /// <summary>The bar that the coin has reached.</summary>
    public int ShowNowAwards => Math.Max(0, Array.FindLastIndex(Bars, step => step <= TotalStepNumber));

    /// <summary>What that bar is called: its amount, or the name of its jackpot.</summary>
    public string Reached => ShowNowAwards < CoinBars ? _prizes[ShowNowAwards].Text : CoinLabels.NameOf(ShowNowAwards - CoinBars);

    private Tweens Tweens => _tower.World.Tweens;

    private bool IsUpright => _tower.World.Screen.Upright;

    public void SetPrizes(IEnumerable<decimal> coins, IEnumerable<decimal> jackpots)
    {
        // Zip stops at the shorter list: prizes beyond the eight coin bars are passed over here,
        // and a label without a prize keeps its text.
        foreach (var (label, prize) in _prizes.Take(CoinBars).Zip(coins))
        {
            label.Text = Abbreviate(prize);
        }

        foreach (var (label, prize) in _prizes.Skip(CoinBars).Zip(jackpots))
        {
            label.Set(prize);
        }
    }

    /// <summary>Puts everything at once as it is after so many steps.</summary>
    public void StandAt(int step)
    {
        // The step is cut at the top but must not be below zero, since HeightOf cannot count a
        // negative range.
        TotalStepNumber = Math.Min(step, Top);
        Sink(SunkAt(TotalStepNumber), 0);
        _stepCoin.Shift = new Vector2(0, HeightOf(TotalStepNumber));
        _rays.Active = false;
        // The lamps are put out here and not where they are built, so StandAt must run before the
        // tower is seen.
        _jpFxLight.ForEach(lamps => lamps.Visible = false);
        ShowPassed();
    }

    /// <summary>The view begins at the roof.</summary>
    public void LookUp()
    {
        // ShowPassed turns the light on again, so this must come after StandAt. The step count
        // stays as it is; only the view moves.
        _light.Active = false;
        Sink(SunkAt(Top), 0);
    }

    public void ZoomOut(float seconds)
    {
        // The picture of 1534 shrinks to about 460, or 644 upright, while the tower rises to its
        // foot. That is the right depth for a coin at step 0 when ZoomIn follows.
        Tweens.Scale(_zoom, IsUpright ? .42f : .3f, seconds).Eased(Ease.InOut);
        Sink(0, seconds);
    }

    public void ZoomIn(float seconds) => Tweens.Scale(_zoom, 1, seconds).Eased(Ease.InOut);

    /// <summary>The smith presses his bellows, and the coin goes one step up. Tells whether it has reached another bar.</summary>
    public bool Climb()
    {
        int bar = ShowNowAwards;
        // There is no limit here: the caller must stop at Top, as ShowResult does with its goal.
        TotalStepNumber++;
        _slotCoinParticle.Play();
        Array.ForEach(_smiths, smith => smith.Play(Press.Name));
        Tweens.Shift(_stepCoin, new Vector2(0, HeightOf(TotalStepNumber)), StepTime).Eased(Ease.OutBack);
        Sink(SunkAt(TotalStepNumber), StepTime);
        ShowPassed();
        // Going from step 3 to 4 changes bar 0 to 1 and gives true. The first step gives false,
        // because step 0 already counts as bar 0.
        return bar != ShowNowAwards;
    }

    public void LightBar()
    {
        _light.Active = true;
        BarAt(ShowNowAwards).Bump();
    }

    /// <param name="jackpot">Below zero for a bar with coins.</param>
    public void Award(int jackpot)
    {
        if (jackpot >= 0)
        {
            _jpFxLight[jackpot].Visible = true;
        }

        _rays.Active = true;
        BarAt(ShowNowAwards).Pulse(1.12f, .5f);
    }

    /// <summary>
    /// Steps differ in height to fit the picture, so the heights are summed: step 24 stands at 672,
    /// 29 at 787, 35 at 943, 38 at 1027 and the top at 1165.
    /// </summary>
    private static float HeightOf(int steps) => Enumerable.Range(1, steps).Sum(step => step switch
    {
        <= 24 => 28,
        <= 29 => 23,
        <= 35 => 26,
        <= 38 => 28,
        _ => 23,
    });

    /// <summary>
    /// The largest limit is tested first, or millions would end up as thousands: 1,500,000 gives
    /// 1.5M, 12,000 gives 12K and 800 stays 800.
    /// </summary>
    private static string Abbreviate(decimal coins) => coins switch
    {
        >= 1_000_000 => FormattableString.Invariant($"{coins / 1_000_000:0.######}M"),
        >= 1_000 => FormattableString.Invariant($"{coins / 1_000:N0}K"),
        _ => FormattableString.Invariant($"{coins:N0}"),
    };

    /// <summary>The coin stays in sight.</summary>
    private float SunkAt(int steps) => Math.Max(0, HeightOf(steps) - (IsUpright ? 430 : 115));

    /// <summary>The sky behind the tower goes by at half its pace.</summary>
    private void Sink(float depth, float seconds)
    {
        // A negative shift moves the tower down. With 115 kept below the coin, step 4 at 112 needs
        // no sinking, step 5 sinks it by 25 and the top by 1050.
        Tweens.Shift(_tower, new Vector2(0, -depth), seconds).Eased(Ease.InOut);
        Array.ForEach(_skies, sky => Tweens.Shift(sky, new Vector2(0, -depth * .54f), seconds).Eased(Ease.InOut));
    }

    /// <summary>
    /// Works only while each prize label sits directly on its field or plaque, as AddBar and
    /// AddJackpot place it.
    /// </summary>
    private Node BarAt(int bar) => _prizes[bar].Node.Parent!;

    private void ShowPassed()
    {
        for (int step = 0; step < Top; step++)
        {
            _steps[step].Color = step < TotalStepNumber ? Lit : Unlit;
        }

        for (int bar = 0; bar < Bars.Length; bar++)
        {
            BarAt(bar).Calm();
            // Bars below the one reached are dimmed; that one and those above stay bright.
            BarAt(bar).Alpha = bar < ShowNowAwards ? .45f : 1;
        }

        _light.Active = true;
        // A plaque is wider and higher than a bar with coins, so the frame grows from 316 by 96 to
        // about 373 by 131.
        _light.Scale = ShowNowAwards < CoinBars ? Vector2.One : new Vector2(1.18f, 1.36f);
        _light.Shift = _rays.Shift = new Vector2(0, HeightOf(Bars[ShowNowAwards]));
    }

    private Label AddBar(SlotTheme theme, int bar, float top)
    {
        if (bar >= CoinBars)
        {
            // Takes the bar's top back to its centre and then up by half a plaque, so the plaque
            // is centred on the step too.
            return AddJackpot(theme, bar - CoinBars, top + 32 - JackpotHeight / 2);
        }

        var field = BarKit.Field(_tower, BarLeft, top, BarWidth, 64);
        field.Picture(theme.Own("ingot"), 14, -2, 64);
        return field.Text("", 172, 32, new TextLook(42, Face.Gold, 6), fit: 170);
    }

    /// <summary>A plaque in the jackpot's colour, between two lamps that burn when it is won.</summary>
    private Label AddJackpot(SlotTheme theme, int jackpot, float top)
    {
        const float Wide = 330;
        // The plaque is 50 wider than a bar and so stands out 25 on either side.
        var plaque = _tower.Picture(theme.Own("plaque-" + JackpotKit.NameOf(Jackpots[jackpot])), BarLeft + (BarWidth - Wide) / 2, top, Wide).Node;
        plaque.Text(CoinLabels.NameOf(jackpot), Wide / 2, 21, new TextLook(30, Edge: 6));
        var lamps = plaque.Box("lamps", 0, 0, Wide, JackpotHeight);
        foreach (float x in (float[])[34, Wide - 34])
        {
            EffectKit.WinBeams(lamps, x, -14, 130);
            var flame = lamps.Picture(theme.Own("flame"), x - 40, -48, 80).Node;
            flame.Pulse(1.2f, .35f);
        }

        // Award finds the lamps by the jackpot's number, so each jackpot must add exactly one
        // node.
        _jpFxLight.Add(lamps);
        return plaque.Text("", Wide / 2, 64, new TextLook(52, Face.Gold, 7), fit: Wide - 36);
    }
}
