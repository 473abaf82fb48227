using System.Numerics;

namespace Kavora.Client;

/// <summary>The meter that leads along a <see cref="Trail"/>. Symbols fly into it, and its end shows the next point.</summary>
public sealed class TrailMeter : BetLockedMeter
{
    private const float FlyTime = .6f;

    private readonly TrailHub _hub;
    private readonly SlotTheme _theme;
    private readonly Node _full;
    private readonly Particles _sparks;
    private Flights _flights = null!;

    /// <param name="view">The meter as the kit has drawn it.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="symbol">The picture of what fills it.</param>
    /// <param name="hub">Knows the count.</param>
    public TrailMeter(MeterView view, SlotTheme theme, string symbol, TrailHub hub)
        : base(view)
    {
        _hub = hub;
        _theme = theme;
        view.Start.Get<Image>()!.Picture = World.Art[theme.Own(symbol)];
        btnCoinIntro.Face = null;
        _full = new Node(view.Goal.Node, "full") { Active = false };
        EffectKit.Rays(_full, 0, 0, 300, .8f);
        _sparks = new Particles(
            new Node(view.Start, "sparks"),
            new ParticleLook { Picture = "kit/sparkle", Burst = 8, PerSecond = 0, Life = .5f, Blend = Blend.Add },
            false);

        // The hint says what a press on it does.
        imgCoinHint.Hit = true;
        new Button(imgCoinHint.Node).AddClick(Press);
    }

    public required AudioSourceCtrl LockSound { get; init; }

    public required AudioSourceCtrl UnlockSound { get; init; }

    public required AudioSourceCtrl AddSound { get; init; }

    public required AudioSourceCtrl FullSound { get; init; }

    protected override RoundHub Hub => _hub;

    /// <summary>What flies comes over the bars.</summary>
    public void AddFlights(Node screen) => _flights = new Flights(new Node(screen, "to-the-meter"), Start.Get<Image>()!.Picture.Name, 84);

    public override void Follow(decimal bet, bool isFirst)
    {
        if (FollowWithHint(bet, isFirst) && !isFirst)
        {
            (bCoinHintIsShow ? LockSound : UnlockSound).Play();
        }

        imgCoinHint.Hit = bCoinHintIsShow;
    }

    public void ShowCount() => SetBarPosition(Hub.Progress.Current, Math.Max(1, Hub.Progress.Max), true, false);

    /// <summary>Lets symbols fly in from these places, if they have counted. A count that fell was full before.</summary>
    public bool Collect(IEnumerable<Vector2> places)
    {
        var (now, most) = (Hub.Progress.Current, Hub.Progress.Max);
        if (now == iCollectNum_Current)
        {
            return false;
        }

        int count = iCollectNum_Current = now < iCollectNum_Current ? most : now;
        Action? arrives = () => Arrive(count, most);
        foreach (var place in places)
        {
            _flights.Fly(place, Start.WorldPosition, FlyTime, arrives);
            arrives = null;
        }

        arrives?.Invoke();
        return true;
    }

    public void SetCoinBarMapBuilding() => imgMapSymbol.Picture = World.Art[_theme.Own(_hub.Plan.PictureOf(Hub.MapStep % _hub.Plan.Points + 1))];

    public void Restart()
    {
        _full.Active = false;
        easingMove.Stop();
        ShowCount();
        SetCoinBarMapBuilding();
    }

    protected override void Press()
    {
        if (bCoinHintIsShow && btnCoinIntro.Interactable && Hub.FeatureBets.Count > 0)
        {
            RaiseBet();
            _hub.slotMainGame.BetChanged();
        }
    }

    private void Arrive(int count, int most)
    {
        AddSound.Play();
        _sparks.Play();
        Start.Bump();
        SetBarPosition(count, most, false, false);
        if (count == most)
        {
            _full.Active = true;
            FullSound.Play();
        }
    }
}
