namespace Kavora.Client;

/// <summary>
/// The gate shuts softly over the reels; then what is there parts, just as it stood, and the new scene has come. So leads the way home, and one
/// into a house that leaves no time for a seal.
/// </summary>
internal sealed class PlainWay
{
    /// <summary>Seconds from the change until what stood there parts, and until it is gone.</summary>
    private const float Parts = .05f;
    private const float Ends = .6f;

    /// <summary>Seconds that the gate needs to shut; with less it would only flicker.</summary>
    private const float Briefest = .25f;

    /// <summary>Seconds for which the gate stays shut in a long way, in which it also shuts slowly.</summary>
    private const float Rests = .8f;

    private readonly List<Still> _stills = [];
    private readonly House _house;
    private readonly GateLeaves _leaves;

    public PlainWay(Node doors, House house, GateLeaves leaves)
    {
        (_house, _leaves) = (house, leaves);
        var plain = new Node(doors, "plain").Fill();
        ScreenHalves.Add(plain, "still", Middle, whole => _stills.Add(new Still(whole)));
    }

    /// <summary>The way leads out of the base game, over whose reels the gate shuts. To be said before the screen is arranged for it.</summary>
    public bool LeavesBaseGame { get; set; }

    /// <summary>How gate and screen move, made for the window as it is now.</summary>
    /// <param name="change">Seconds until the scene changes.</param>
    public Clip Motion(float change) => MakeClip(_leaves, ScreenHalves.Away(_house.World.Screen, Middle(_house.World.Screen.Upright)), change);

    /// <param name="tallReels">What the gate shuts over, if not the doorway.</param>
    public void Begin(float change, Node? tallReels)
    {
        if (LeavesBaseGame)
        {
            _leaves.StandBefore(BaseGame(_house.World.Screen.Upright));
        }
        else
        {
            _leaves.StandBefore(tallReels);
        }

        _leaves.Node.Visible = change >= Briefest;
    }

    /// <summary>The scene is about to change. What is seen now stays until it has parted.</summary>
    public void Hold()
    {
        _stills.ForEach(static still => still.Holds = true);
        _leaves.Node.Visible = false;
    }

    private Rect BaseGame(bool isUpright) => _house.Stage.View.Opening(isUpright);

    private float Middle(bool isUpright) => (LeavesBaseGame ? BaseGame(isUpright) : _house.Doorway(isUpright)).CenterX;

    private static Clip MakeClip(GateLeaves leaves, float away, float change)
    {
        float shut = Math.Max(Math.Min(HousePassage.Shut, change), change - Rests);
        return new(
            "plain",
            change + Ends,
            false,
            [
                .. leaves.Shut((0, 0), (shut, 1, Ease.InOutSine)),
                .. leaves.Frame((0, 0), (shut, 1)),
                .. GateLeaves.Ground((0, 0), (shut, leaves.HasMeshes ? .8f : 0)),
                .. GateLeaves.Flood((0, 0)),
                .. GateLeaves.Dusk((0, 0), (shut, .4f)),
                .. ScreenHalves.Part("still", (change + Parts, 0), (change + Ends, away, Ease.In)),
                new("house", Moves.Alpha, (0, 0)),
                new("light", Moves.Alpha, (0, 0)),
                new("seal", Moves.Alpha, (0, 0)),
            ]);
    }
}
