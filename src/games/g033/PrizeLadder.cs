/*
 * Keeps ten rungs with their prizes, a marker on the current rung and a light that seeks one out.
 * InitPrize fills the rungs and puts the marker on the lowest; after that RunLight leads the light
 * to a target, Win marks a rung as won and Climb moves the marker up. A rung's Won.Active flag is
 * the state they share: Climb and RunLight pass over rungs where it is set, and InitPrize clears
 * it.
 */
namespace Kavora.Games.G033;

/// <summary>The rungs of the pick bonus. The pixie marks the one that the end will pay; a light finds those that butterflies win.</summary>
internal sealed class PrizeLadder : Component
{
    private const int Rungs = 10;
    private const float Pitch = 52;
    private const float Left = 84;
    private const float Width = 256;
    private const float JumpTime = .55f;
    private const float LightTime = .09f;

    /// <summary>The light stops in a later pass than this.</summary>
    private const int MiniTimes = 1;

    private readonly List<(Node Node, Label Coins, Node Won)> _rungs = [];
    private readonly Node _marker;
    private readonly Node _light;
    private readonly Node _topWin;

    public PrizeLadder(Node on, SlotTheme theme)
        : base(new Node(on, "ladder").Stands(new Place(22, 80, Left + Width, Rungs * Pitch), new Place(20, 122, Left + Width, Rungs * Pitch, .91f)))
    {
        _topWin = EffectKit.Rays(Node, Left + Width / 2, Pitch / 2, 520).Node;
        for (int rung = 0; rung < Rungs; rung++)
        {
            // Counted from the bottom: rung 0 lies at y 468, rung 9 at 0.
            var field = BarKit.Field(Node, Left, (Rungs - 1 - rung) * Pitch, Width, Pitch - 3);
            var coins = field.TextInside("", new TextLook(rung == Rungs - 1 ? 34 : 28, rung == Rungs - 1 ? Face.Gold : Face.White, 5), 26);
            _rungs.Add((field, coins, field.Picture(WoodSymbols.PictureOf(WoodSymbols.Butterfly), Width - 38, -4, 56).Node));
        }

        _light = Glow(Node, Color.Hex(0xFF5FC8, .75f));
        _marker = Glow(Node, Color.Hex(0x6FE03C, .55f));
        var figure = _marker.Figure(theme.Own("sprigglet-figure"), -104, -62, 96);
        figure.TurnAbout(48, 113);
        _ = new Mascot(figure, World.Art[theme.Own("sprigglet-figure")], () => Cheers);
    }

    public bool Cheers { get; set; }

    /// <summary>The marker's rung.</summary>
    public int Current { get; private set; }

    public bool IsOnTop => Current == Rungs - 1;

    public Node RungAt(int rung) => _rungs[rung].Node;

    public void InitPrize(IEnumerable<Gs.Prize> prizes)
    {
        foreach (var (rung, prize) in _rungs.Zip(prizes))
        {
            rung.Coins.Set(ServerNumber.Decimal(prize.Coins.Coin));
            (rung.Won.Active, rung.Coins.Node.Alpha) = (false, 1);
        }

        (Current, _marker.Position) = (0, RungAt(0).Position);
        _light.Active = _topWin.Active = false;
    }

    public void Win(int rung)
    {
        // RunLight leaves its light on when it is done, so it is put out here.
        _light.Active = false;
        _rungs[rung].Won.PopIn();
        _rungs[rung].Coins.Node.Alpha = .4f;
    }

    /// <summary>Rungs that are won already are jumped over.</summary>
    public void Climb(bool moves)
    {
        // With the marker on 2 and rungs 3 and 4 won, this gives 5. An unwon rung must be left
        // above: FindIndex gives -1 otherwise, and RungAt has no such rung.
        Current = _rungs.FindIndex(Current + 1, rung => !rung.Won.Active);
        _topWin.Active = IsOnTop;
        World.Tweens.Kill(_marker);
        World.Tweens.Move(_marker, RungAt(Current).Position, moves ? JumpTime : 0).Eased(Ease.OutBack);
    }

    /// <summary>Runs down and up over the rungs that can still be won, and stays on the target.</summary>
    public IEnumerator<Wait> RunLight(int target, Action stepped)
    {
        int[] open = [.. Enumerable.Range(0, Rungs).Where(rung => rung != Current && !_rungs[rung].Won.Active)];
        // Each pass leaves out its last rung, since the next pass begins there. With 2, 5 and 7
        // open and 5 as the target, the light goes 7, 5, then 2, 5, then 7, 5.
        var passes = Enumerable.Range(0, MiniTimes + 1).SelectMany(pass => (pass % 2 == 0 ? Enumerable.Reverse(open) : open).SkipLast(1));
        // The last pass runs down as far as the target, which must be an open rung for the light
        // to end on it.
        foreach (int rung in passes.Concat(Enumerable.Reverse(open).Where(rung => rung >= target)))
        {
            (_light.Active, _light.Position) = (true, RungAt(rung).Position);
            stepped();
            yield return GameWait.Seconds(LightTime);
        }
    }

    private static Node Glow(Node on, Color colour)
    {
        // As large as a rung's field and with the same left edge, so a rung's Position can be
        // taken over as it is.
        var glow = on.Box("glow", Left, 0, Width, Pitch - 3);
        _ = new Image(glow.Box("light", 9, 6, Width - 18, Pitch - 15), on.World.Art.White) { Color = colour, Blend = Blend.Add };
        return glow;
    }
}
