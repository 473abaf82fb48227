namespace Kavora.Client;

/// <summary>The way through a gate: from the reels to a feature's place, and home again.</summary>
public sealed class HousePassage : SceneCover
{
    /// <summary>From the start of a way until its gate is shut.</summary>
    public const float Shut = .5f;

    /// <summary>The new tune begins with the change, on the last note of the passage.</summary>
    private const float Changes = 1.3f;

    private readonly House _house;
    private readonly OneShot _doors;
    private readonly WayIn _in;
    private readonly WayHome _home;
    private readonly GateGap _gap;
    private readonly string _sound;

    private HousePassage(House house, OneShot doors, WayIn wayIn, WayHome wayHome, string sound)
        : base(doors, null, Changes)
    {
        (_house, _doors, _in, _home, _sound) = (house, doors, wayIn, wayHome, sound);
        _gap = new GateGap(house, wayIn.Half);
    }

    /// <param name="sound">The file of its sound.</param>
    public static HousePassage Of(House house, Node passages, string sound)
    {
        var doors = new Node(passages, house.Group) { Window = house.Node.Window }.Fill();
        var dress = new GateDress(house);
        var leaves = new GateLeaves(doors, house, dress);
        var home = new WayHome(doors, house, leaves);
        var wayIn = new WayIn(doors, house, dress, leaves);
        return new HousePassage(house, new OneShot(doors, wayIn.Motion), wayIn, home, sound);
    }

    /// <summary>What is won there is told only at home: nothing lies before the gate.</summary>
    public bool IsSilent { get; set; }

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
        hub.Sounds.PlayPassage(_sound, !isHome);
        PlayCues();
        if (isHome)
        {
            var (bar, told) = (hub.barBottomGame, hub.Boards.Told);

            // What the feature has won may come to the bar only afterwards, or have come there before it was collected.
            decimal total = Math.Max(bar.m_decShowWinNum, hub.Data.decTotalWinNum);
            _home.Begin(IsSilent ? 0 : Math.Max(told?.Win ?? 0, total - _house.WonBefore));
            _doors.Play(_home.Motion, _house.Dismiss);
            yield return Covered();
            _home.Hold();
            if (!IsSilent && told is not { IsPaid: false } && total > bar.m_decShowWinNum)
            {
                bar.SetWinImmediately(total);
            }

            hub.Boards.Told = null;
            yield break;
        }

        _house.WonBefore = hub.Data.decTotalWinNum;
        _doors.Play(_in.Motion, _house.Dismiss);
        _in.Begin(_doors);
        _gap.Take(hub.Stage.OverReels);
        yield return Covered();
        hub.Boards.Told = null;
        _gap.GiveBack();
    }
}
