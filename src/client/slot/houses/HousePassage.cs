namespace Kavora.Client;

/// <summary>The way through a gate: from the reels to a feature's place, and home again.</summary>
public sealed class HousePassage : SceneCover
{
    /// <summary>From the start of a way until its gate is shut.</summary>
    public const float Shut = .5f;

    /// <summary>Seconds from the start of a way until the scene changes.</summary>
    private const float Changes = 1.3f;

    private readonly House _house;
    private readonly OneShot _doors;
    private readonly WayIn _in;
    private readonly WayHome _home;
    private readonly GateGap _gap;

    private HousePassage(House house, OneShot doors, WayIn wayIn, WayHome wayHome)
        : base(doors, null, Changes)
    {
        (_house, _doors, _in, _home, Heard) = (house, doors, wayIn, wayHome, house.List.Heard);
        _gap = new GateGap(house, wayIn.Half);
    }

    public static HousePassage Of(House house, Node passages)
    {
        var doors = new Node(passages, house.Group) { Window = house.Node.Window }.Fill();
        var dress = new GateDress(house);
        var leaves = new GateLeaves(doors, house, dress);
        var home = new WayHome(doors, house, leaves);
        var wayIn = new WayIn(doors, house, dress, leaves);
        return new HousePassage(house, new OneShot(doors, wayIn.Motion), wayIn, home);
    }

    /// <summary>As the place's list has it, unless a feature that shares the place is heard otherwise.</summary>
    public IEnumerable<(float After, string Sound)> Heard { get; set; }

    /// <summary>Nothing moves before the pictures are there.</summary>
    public override Wait Show() => Wait.For(Close());

    private IEnumerator<Wait> Close()
    {
        bool isHome = _house.Stands;
        _house.Call();
        yield return Wait.Until(() => _house.IsReady);

        // The jackpots may have another place in this form of the screen, and the place may have made room for other reels since.
        _doors.Node.MoveTo(_house.Stage.PassagesTo(_house));
        _doors.Node.FindAll<FormSwitch>().ForEach(static form => form.Again());
        var hub = FeatureHub.Of<FeatureHub>(_doors.Node);
        foreach (var (after, sound) in (isHome ? _house.List.HeardHome : null) ?? Heard)
        {
            hub.Sounds.Named(sound).PlayWithDelay(after);
        }

        if (isHome)
        {
            _home.Begin();
            _doors.Play(_home.Motion, _house.Dismiss);
            yield return Covered();
            _home.Hold();
            yield break;
        }

        _doors.Play(_in.Motion, _house.Dismiss);
        _in.Begin(_doors);
        _gap.Take(hub.Stage.OverReels);
        yield return Covered();
        _gap.GiveBack();
    }
}
