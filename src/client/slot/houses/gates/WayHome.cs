namespace Kavora.Client;

/// <summary>
/// The way home. The gate shuts softly over the reels; then the place parts, just as it stood, and the base game is there.
/// </summary>
internal sealed class WayHome
{
    private const float Parts = 1.4f;
    private const float Ends = 2.1f;

    private readonly List<Still> _stills = [];
    private readonly House _house;
    private readonly GateLeaves _leaves;

    public WayHome(Node doors, House house, GateLeaves leaves)
    {
        (_house, _leaves) = (house, leaves);
        var home = new Node(doors, "home").Fill();
        ScreenHalves.Add(home, "still", house, whole => _stills.Add(new Still(whole)));
    }

    /// <summary>Made for the window as it is now.</summary>
    public Clip Motion => MakeClip(_leaves, ScreenHalves.Away(_house));

    public void Begin()
    {
        _leaves.StandBefore(_house.TallReels);
        _leaves.Node.Visible = true;
    }

    /// <summary>The scene is about to change. What is seen now stays until the place has parted.</summary>
    public void Hold()
    {
        _stills.ForEach(static still => still.Holds = true);
        _leaves.Node.Visible = false;
    }

    private static Clip MakeClip(GateLeaves leaves, float away) => new(
        "home",
        Ends,
        false,
        [
            .. leaves.Shut((0, 0), (HousePassage.Shut, 1, Ease.InOutSine)),
            .. leaves.Frame((0, 0), (HousePassage.Shut, 1)),
            .. GateLeaves.Ground((0, 0), (HousePassage.Shut, leaves.HasMeshes ? .8f : 0)),
            .. GateLeaves.Flood((0, 0)),
            .. GateLeaves.Dusk((0, 0), (HousePassage.Shut, .4f)),
            .. ScreenHalves.Part("still", (Parts, 0), (2.05f, away, Ease.In)),
            new("place", Moves.Alpha, (0, 0)),
            new("light", Moves.Alpha, (0, 0)),
            new("seal", Moves.Alpha, (0, 0)),
        ]);
}
