namespace Kavora.Client;

/// <summary>The meter that leads along a <see cref="RoadMap"/>. It shows the next point, and is locked below a certain bet.</summary>
public abstract class RoadMeter : BetLockedMeter
{
    private const float Dimmed = .45f;
    private const float BeforeFlight = .3f;

    private readonly RoundHub _hub;
    private readonly Picture[] _goals;
    private readonly Node _fill;
    private readonly Image _lock;
    private readonly OneShot _arrival;
    private readonly OneShot _full;
    private readonly OneShot _sweep;

    /// <param name="screen">The whole screen.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="rows">Of its reels.</param>
    /// <param name="points">The picture of a plain point, then those of the buildings.</param>
    protected RoadMeter(Node screen, SlotTheme theme, RoundHub hub, int rows, string[] points)
        : this(StageKit.Meter(screen, theme, points[0], rows), hub, [.. points.Select(name => screen.World.Art[theme.Own(name)])])
    {
        float top = new ReelForm(5, rows, false, true).Top;
        imgCoinHint.Node.Stands(new Place(360, 112, 560, 40), new Place(50, top - 37, 500, 40));
    }

    private RoadMeter(MeterView view, RoundHub hub, Picture[] goals)
        : base(view)
    {
        (_hub, _goals, _fill) = (hub, goals, view.Fill.Node);
        _lock = imgCoinHint.Node.Picture("kit/lock", -18, -6, 44);
        _lock.Hit = false;
        _arrival = OneShotKit.Flash(view.Start, 23, 23, 150);
        _full = OneShotKit.Flash(view.Goal.Node, 71, 71, 320);
        _sweep = OneShotKit.Sweep(_fill, 0, 7, 560);
    }

    protected override RoundHub Hub => _hub;

    protected abstract AudioSourceCtrl LockSound { get; }

    protected abstract AudioSourceCtrl UnlockSound { get; }

    protected abstract AudioSourceCtrl FillSound { get; }

    protected abstract AudioSourceCtrl FullSound { get; }

    /// <summary>What stands on the next point, from 0; below zero for a plain one.</summary>
    protected virtual int NextBuilding => RoadMap.BuildingOn(Hub.MapStep + 1);

    /// <summary>Shows the count and the next point at once.</summary>
    public void Init()
    {
        SetBarPosition(Hub.Progress.Current, Hub.Progress.Max, true, false);
        SetCoinBarMapBuilding();
    }

    public void SetCoinBarMapBuilding() => imgMapSymbol.Picture = _goals[NextBuilding + 1];

    /// <summary>Symbols wait a moment and fly to the meter, which moves when they arrive. Tells whether there are any.</summary>
    public bool Gather(FlyingSymbols flights, IEnumerable<(Picture Picture, Node Cell)> symbols, float seconds)
    {
        Action? arrived = Advance;
        foreach (var (picture, cell) in symbols)
        {
            flights.Send(picture, cell, Start, seconds, BeforeFlight, arrived);
            arrived = null;
        }

        return arrived is null;
    }

    /// <summary>Moves on to the next count that waits, once the coins have arrived.</summary>
    public void Advance()
    {
        if (GetQueueCount() == 0)
        {
            return;
        }

        SetBarByQueue(Hub.Progress.Max, false, false);
        FillSound.Play();
        _arrival.Play();
        if (iCollectNum_Current >= iCollectNum_Max)
        {
            Delay(fObjMoveTime, ShowFull);
        }
    }

    /// <summary>The map has shown where it led to: it fills anew with what was left over.</summary>
    public void Restart()
    {
        qCurrent.Clear();
        SetBarPosition(0, Hub.Progress.Max, true, false);
        SetCurrentQueue(Hub.Progress.Current);
        SetBarByQueue(Hub.Progress.Max, false, false);
        SetCoinBarMapBuilding();
    }

    public override void Follow(decimal bet, bool isFirst)
    {
        if (FollowWithHint(bet, isFirst) && !isFirst)
        {
            (bCoinHintIsShow ? LockSound : UnlockSound).Play();
            _sweep.Play();
        }

        _fill.Alpha = bCoinHintIsShow ? Dimmed : 1;
    }

    protected override void Press()
    {
        if (bCoinHintIsShow && Hub.FeatureBets.Count > 0)
        {
            RaiseBet();
        }
    }

    private void ShowFull()
    {
        FullSound.Play();
        _full.Play();
    }
}
