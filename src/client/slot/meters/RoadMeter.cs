namespace Kavora.Client;

/// <summary>The meter that leads along a map. Landed symbols fly into it before the wins are shown, and its end shows the next point.</summary>
public class RoadMeter : BetLockedMeter
{
    private const float BeforeFlight = .3f;

    private readonly SlotTheme _theme;
    private readonly MeterStyle _style;
    private readonly OneShot _arrival;
    private readonly OneShot _spaniBarMaxEft;
    private readonly OneShot _spaniFeatureOpenEft;

    /// <summary>The server's count as it was last taken; a full meter shows more.</summary>
    private int _counted;

    public RoadMeter(Node on, SlotStage stage, FeatureHub hub, IRoad road, MeterStyle style)
        : base(on, stage, hub, road.Plan.Treasure, style.Lock)
    {
        (Road, _theme, _style) = (road, stage.Theme, style);
        if (style.Collects is { } picture)
        {
            Start.Get<Image>()!.Picture = World.Art[_theme.Own(picture)].Bare;
        }

        _arrival = OneShotKit.Flash(Start, 23, 23, 150);
        _spaniBarMaxEft = OneShotKit.Flash(imgMapSymbol.Node, 71, 71, 380, 1.5f);
        _spaniFeatureOpenEft = OneShotKit.Sweep(Fill, 0, 7, 560);
    }

    public IRoad Road { get; }

    /// <summary>Lets the landed symbols fly, of which the first to arrive calls <see cref="Advance"/>; false when none is seen.</summary>
    public Func<bool>? SendSymbols { get; set; }

    /// <summary>The meter is full, by the length of the stretch for which its count was taken; the newest reply may tell that of the next one.</summary>
    public bool IsFull => iCollectNum_Current >= iCollectNum_Max;

    /// <summary>The server's count is not the one that was last taken.</summary>
    protected bool HasNews => Road.Progress.Current != _counted;

    private int Max => Math.Max(1, Road.Progress.Max);

    public override void Open(bool hasReturned)
    {
        base.Open(hasReturned);
        SetBarPosition(_counted = Road.Progress.Current, Max, bImmediately: true, bTransform: false);
        SetCoinBarMapBuilding();
    }

    /// <summary>
    /// Lets the landed symbols fly in. Those that win a respin count only when that is over. A meter that also waits in free games, or while it
    /// is locked, says so here.
    /// </summary>
    public override IEnumerator<Wait>? BeforeWins() => HasNews && Hub.Data.nextGameType != Gs.EnumGameType.GameVoltaris ? Gather() : null;

    public override void RoundEnds()
    {
        base.RoundEnds();
        SetCoinBarMapBuilding();
    }

    public void SetCoinBarMapBuilding() => imgMapSymbol.Picture = World.Art[_theme.Own(GoalAt(Road.MapStep % Road.Plan.Points + 1))];

    /// <summary>Takes the server's count if it is a new one, and lets the symbols bring it. One that fell was full before, and is shown so.</summary>
    public IEnumerator<Wait> Gather()
    {
        if (!HasNews)
        {
            yield break;
        }

        int count = Road.Progress.Current;
        SetCurrentQueue(count < _counted ? Max : count);
        _counted = count;
        if (SendSymbols?.Invoke() != true)
        {
            MoveOn();
            yield break;
        }

        _style.Flight?.Play();
        yield return _style.GatherTime;
    }

    /// <summary>For <see cref="SendSymbols"/>: symbols wait a moment on their cells and fly in.</summary>
    public bool Send(Flights flights, IEnumerable<(Picture Picture, Node Cell, string Value)> symbols, float seconds, float waits = BeforeFlight)
    {
        Action? arrived = Advance;
        foreach (var (picture, cell, value) in symbols)
        {
            flights.Send(picture, cell, Start, seconds, waits, arrived, value);
            arrived = null;
        }

        return arrived is null;
    }

    /// <summary>For <see cref="SendSymbols"/>: copies of the picture at the meter's start set out from cells at once and fly in.</summary>
    public bool Send(Flights flights, IEnumerable<Node> cells, float seconds, float waits = 0) =>
        Send(flights, cells.Select(cell => (Start.Get<Image>()!.Picture, cell, "")), seconds, waits);

    /// <summary>Moves on to the count that waits, with the sound of symbols that arrive.</summary>
    public void Advance()
    {
        if (GetQueueCount() > 0)
        {
            _style.Fills?.Play();
            MoveOn();
        }
    }

    /// <summary>Fills the meter, as it must be before a step on the map. Who comes back to that step has seen it fill.</summary>
    public virtual IEnumerator<Wait> FillUp()
    {
        yield return Wait.While(() => Node.IsShown && (GetQueueCount() > 0 || easingMove.Enabled));
        if (Node.IsShown && !IsFull && !Hub.bIsRecover)
        {
            SetCurrentQueue(Max);
            MoveOn();
            yield return Wait.While(() => easingMove.Enabled);
        }
    }

    /// <summary>Lets the meter fill anew with what was left over, once the map has shown where it led to. Who comes back has found it so.</summary>
    public virtual void Restart()
    {
        int left = Road.Progress.Current % Max;
        if ((iCollectNum_Current, iCollectNum_Max) != (left, Max))
        {
            SetBarPosition(0, Max, bImmediately: true, bTransform: false);
            SetBarPosition(_counted = left, Max, bImmediately: false, bTransform: false);
        }

        SetCoinBarMapBuilding();
    }

    /// <summary>Moves to a count that no symbols bring, such as what a collect has carried over.</summary>
    public void FollowCount()
    {
        if (Road.Progress.Current % Max != _counted)
        {
            SetBarPosition(_counted = Road.Progress.Current % Max, Max, bImmediately: false, bTransform: false);
        }
    }

    public void SetCoinCollectBarMaxEft() => _spaniBarMaxEft.Play();

    /// <summary>The picture at the meter's end while it leads to this point.</summary>
    protected virtual string GoalAt(int point) => Road.Plan.PictureOf(point);

    /// <summary>Moves to the count that waits. Nothing is heard but its end.</summary>
    protected virtual void MoveOn()
    {
        SetBarByQueue(Max, bImmediately: false, bTransform: false);
        ShowBarMoveEft();
        if (IsFull)
        {
            Delay(fObjMoveTime, ShowBarFull);
        }
    }

    protected virtual void ShowBarMoveEft()
    {
        _arrival.Play();
        Start.Bump();
        imgMapSymbol.Node.Bump(1.08f, fObjMoveTime);
    }

    protected virtual void ShowBarFull()
    {
        _style.Full?.Play();
        _spaniBarMaxEft.Play();
        imgMapSymbol.Node.Bump();
    }

    protected override void HideCoinHint(bool bImmediately)
    {
        base.HideCoinHint(bImmediately);
        if (bImmediately ? _style.ShinesAtEntry : !Lock.HasTurned)
        {
            _spaniFeatureOpenEft.Play();
        }
    }
}
