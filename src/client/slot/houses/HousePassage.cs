namespace Kavora.Client;

/// <summary>
/// The way through a gate: from the reels to a feature's house, and home again. The gate closes over all that the machine has put up but the
/// jackpots, and over these where the house's list has them elsewhere.
/// </summary>
public sealed class HousePassage : SceneCover
{
    /// <summary>Seconds from the start of a way until its gate is shut.</summary>
    public const float Shut = .5f;

    /// <summary>A still needs a picture of the scene before that changes, and a slow machine draws only one frame of three.</summary>
    private const float Seen = .05f;

    private readonly House _house;
    private readonly OneShot _doors;
    private readonly WayIn _in;
    private readonly PlainWay _plain;
    private readonly GateGap _gap;

    /// <summary>When the game goes on after the way.</summary>
    private double _end;

    private HousePassage(House house, OneShot doors, WayIn wayIn, PlainWay plain)
    {
        (_house, _doors, _in, _plain) = (house, doors, wayIn, plain);
        (Heard, Lasts, LastsHome) = (house.List.Heard, house.List.Lasts, house.List.LastsHome);
        _gap = new GateGap(house, wayIn.Half);
    }

    public static HousePassage Of(House house, Node passages)
    {
        var doors = new Node(passages, house.Group) { Window = house.Node.Window }.Fill();
        var dress = new GateDress(house);
        var leaves = new GateLeaves(doors, house, dress);
        var plain = new PlainWay(doors, house, leaves);
        var wayIn = new WayIn(doors, house, dress, leaves);
        return new HousePassage(house, new OneShot(doors, wayIn.Motion(WayIn.Usual)), wayIn, plain);
    }

    /// <summary>What is heard on the way: the sounds of the house's list, unless a feature that shares the house has others.</summary>
    public IEnumerable<(float After, string Sound)> Heard { get; set; }

    /// <summary>The time that the way in takes: that of the house's list, unless a feature that shares the house needs another.</summary>
    public WayTime Lasts { get; set; }

    public WayTime LastsHome { get; set; }

    public override bool IsUp => _doors.Node.Active;

    /// <summary>Shuts the gate, once the pictures behind it are there.</summary>
    public override Wait Show() => Wait.For(Close(leadsIn: false));

    /// <summary>The whole way in. It also leads into a house that stands already, for a player who comes back to its beginning.</summary>
    public IEnumerator<Wait> Enter(Action change)
    {
        yield return Wait.For(Close(leadsIn: true));
        change();
        yield return Wait.For(Clears());
    }

    public override IEnumerator<Wait> Clears()
    {
        yield return Wait.Until(() => _house.World.Time >= _end);
    }

    private IEnumerator<Wait> Close(bool leadsIn)
    {
        // Of the last way a little may still be seen.
        yield return Wait.While(() => IsUp);
        bool isHome = _house.Stands && !leadsIn;
        _house.Wake();
        yield return Wait.Until(() => _house.IsReady);

        // The jackpots may have another place in this form of the screen, and the house may have made room for other reels since.
        _plain.LeavesBaseGame = !isHome && _house.Stage.Feature is null;
        _doors.Node.MoveTo(_house.Stage.PassagesTo(_house));
        _doors.Node.FindAll<FormSwitch>().ForEach(static form => form.Again());
        var hub = FeatureHub.Of<FeatureHub>(_doors.Node);
        foreach (var (after, sound) in (isHome ? _house.List.HeardHome : null) ?? Heard)
        {
            hub.Sounds.Named(sound).PlayWithDelay(after);
        }

        var (change, end) = isHome ? LastsHome : Lasts;
        _end = _house.World.Time + end;
        if (isHome || change < WayIn.Shortest)
        {
            // Another house that is left here is still seen while it parts.
            var left = _house.Stage.Feature is { } feature ? _house.Stage.HouseOf(feature) : null;
            left?.Wake();
            if (_plain.LeavesBaseGame && hub.Stage.OverReels.FindLast(static node => node.IsShown) is { } over)
            {
                // What covers the reels parts with them, and so do the bars that it covers.
                _doors.Node.MoveTo(over.Parent!);
                _doors.Node.SiblingIndex = over.SiblingIndex + 1;
            }

            _plain.Begin(change, isHome ? _house.TallReels : null);
            _doors.Play(_plain.Motion(change), () =>
            {
                _house.Rest();
                left?.Rest();
            });
            yield return Math.Max(change, Seen);
            _plain.Hold();
            yield break;
        }

        _doors.Play(_in.Motion(change), _house.Rest);
        _in.Begin(_doors);
        _gap.Take(hub.Stage.OverReels);
        yield return change;
        _gap.GiveBack();
    }
}
