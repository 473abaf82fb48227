namespace Kavora.Games.G033;

/// <summary>What happens on the rungs of the pick bonus. The pixie stands on the one that the end will pay; a light finds those that butterflies win.</summary>
internal sealed class PrizeTree : Component
{
    private const float Pitch = PrizeRungs.Pitch;
    private const float Left = PrizeRungs.Left;
    private const float Width = PrizeRungs.Width;
    private const float PixieWidth = 74;
    private const float PixieUpright = 1.2f;
    private const float JumpTime = .55f;
    private const float LightTime = .09f;

    /// <summary>The light stops in a later pass than this.</summary>
    private const int MiniTimes = 1;

    /// <summary>A low leap: there is little room above the highest rung.</summary>
    private static readonly Clip Leap = new(
        Mascot.Triumph, 1.2f, false,
        new Track("", Moves.Y, (.2f, 0), (.55f, 30, Ease.Out), (.9f, 0, Ease.In)),
        new Track("", Moves.ScaleX, (.25f, 1), (.55f, -1), (.85f, 1)));

    private readonly PrizeRungs _rungs;

    /// <summary>The butterflies on the rungs.</summary>
    private readonly List<Node> _won;

    private readonly Node _marker;
    private readonly Node _light;
    private readonly Node _topWin;
    private readonly Mascot _pixie;

    public PrizeTree(PrizeRungs rungs, SlotTheme theme)
        : base(rungs.Node)
    {
        _rungs = rungs;

        // Between the trunk and its rungs.
        _topWin = new Node(Node, "top-win") { Active = false, SiblingIndex = 1 };
        EffectKit.WinBeams(_topWin, Left + Width / 2, Pitch / 2, 620);
        EffectKit.Sparks(_topWin.Box("sparks", Left + Width / 2, Pitch / 2, 0, 0), 50, new(24, 70), new(160, 460), new(Width, Pitch));
        _won = [.. Enumerable.Range(0, PrizeRungs.Count).Select(rung => rungs[rung].Picture(WoodSymbols.PictureOf(WoodSymbols.Butterfly), Width - 34, -6, 58).Node)];
        EffectKit.Sparkle(Node, Left + 16, 6, 40);
        EffectKit.Sparkle(Node, Left + Width - 20, 10, 46);
        _light = new Node(Node, "light") { Active = false }.At(Left, 0, Width, Pitch);
        _ = new Image(_light.Box("glow", 8, 6, Width - 16, Pitch - 12), World.Art.White) { Color = Color.Hex(0xFF5FC8, .4f), Blend = Blend.Add };
        EffectKit.WinBeams(_light, 12, Pitch / 2, 200, .8f);
        _marker = new Node(Node, "marker").At(0, 0, Left, Pitch);
        var picture = World.Art[theme.Own("sprigglet-figure")];
        float height = PixieWidth * picture.Height / picture.Width;
        var place = new Node(_marker, "place")
            .Stands(new Place(8, Pitch - 1 - height, PixieWidth, height), new Place(0, Pitch - 1 - PixieUpright * height, PixieWidth, height, PixieUpright));
        var figure = place.Figure(picture.Name, 0, 0, PixieWidth);
        figure.TurnAbout(PixieWidth / 2, height);
        _pixie = new Mascot(figure, picture, () => Cheers);
        _pixie.Teach(Leap);
    }

    public bool Cheers { get; set; }

    /// <summary>The rung on which the marker stands.</summary>
    public int Current { get; private set; }

    public Node RungAt(int rung) => _rungs[rung];

    public void InitPrize(IEnumerable<decimal> prizes)
    {
        _rungs.Show(prizes);
        _won.ForEach(static butterfly => butterfly.Active = false);
        Cheers = _light.Active = _topWin.Active = false;
        Stand(0, 0);
    }

    /// <summary>A butterfly sits on this rung from now on.</summary>
    public void Land(int rung)
    {
        _light.Active = false;
        _won[rung].PopIn();
    }

    public void Win(int rung)
    {
        Land(rung);
        Paint();
    }

    /// <summary>Rungs that are won already are jumped over.</summary>
    public void Climb(bool moves)
    {
        Stand(_won.FindIndex(Current + 1, static butterfly => !butterfly.Active), moves ? JumpTime : 0);
        if (moves)
        {
            _pixie.Play(Mascot.Triumph);
        }
    }

    public void ShowTopWin() => _topWin.Active = true;

    /// <summary>The light stands on a rung, as at the end on the one that is paid.</summary>
    public void Light(int rung) => (_light.Active, _light.Position) = (true, RungAt(rung).Position);

    /// <summary>The light runs down and up over the rungs that can still be won, and stays on the target.</summary>
    public IEnumerator<Wait> RunLight(int target, Action stepped)
    {
        int[] open = [.. Enumerable.Range(0, PrizeRungs.Count).Where(rung => rung != Current && !_won[rung].Active)];

        // A pass that sets out from the target cannot stop on it; the one after the next can.
        int full = MiniTimes + 1 + (target == open[^1] ? 2 : 0);
        var passes = Enumerable.Range(0, full).SelectMany(pass => (pass % 2 == 0 ? Enumerable.Reverse(open) : open).SkipLast(1));
        foreach (int rung in passes.Concat(Enumerable.Reverse(open).Where(rung => rung >= target)))
        {
            Light(rung);
            stepped();
            yield return LightTime;
        }
    }

    private void Stand(int rung, float seconds)
    {
        Current = rung;
        Paint();
        World.Tweens.Kill(_marker);
        World.Tweens.Move(_marker, new(_marker.Position.X, RungAt(rung).Position.Y), seconds).Eased(Ease.Linear);
    }

    /// <summary>What is won, and what would be paid now, is golden.</summary>
    public void Paint() => _rungs.Paint(rung => rung == Current || _won[rung].Active);
}
