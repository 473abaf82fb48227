using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// The way home. The gate shuts softly over the reels, before it lies what the round has won; then the place parts, just as it stood, and the
/// base game is there.
/// </summary>
internal sealed class WayHome
{
    private const float Sinks = 1.3f;
    private const float Parts = 1.4f;
    private const float Ends = 2.1f;

    private readonly List<Still> _stills = [];
    private readonly House _house;
    private readonly GateLeaves _leaves;
    private readonly Node _prize;
    private readonly Label _won;

    public WayHome(Node doors, House house, GateLeaves leaves)
    {
        (_house, _leaves) = (house, leaves);
        var home = new Node(doors, "home").Fill();
        ScreenHalves.Add(home, "still", house, whole => _stills.Add(new Still(whole)));

        _prize = new Node(home, "prize");
        home.OnForm(isUpright => _prize.Put(MiddleOf(house.Doorway(isUpright))));
        EffectKit.WinLight(_prize, 0, 20, 620, 400, .8f).Node.Name = "gold-light";
        _ = new Particles(new Node(_prize, "stars"), new ParticleLook
        {
            Picture = "kit/sparkle",
            PerSecond = 9,
            Loops = true,
            Life = 1.2f,
            Size = new Vector2(12, 30),
            Speed = new Vector2(30, 80),
            Spread = 30,
            Area = new Vector2(380, 160),
        });
        var heap = _prize.Box("heap", 0, 0, 0, 0);
        heap.Picture("kit/coin-pile", -120, -118, 240);
        _won = heap.Text("", 0, 78, new TextLook(84, Face.Gold, 15), fit: 560);
    }

    /// <summary>Made for the window as it is now.</summary>
    public Clip Motion => MakeClip(_leaves, ScreenHalves.Away(_house));

    /// <param name="won">In this round; nothing lies there if that is nothing.</param>
    public void Begin(decimal won)
    {
        _leaves.StandBefore(_house.TallReels);
        _leaves.Node.Visible = true;
        _prize.Active = won > 0;
        _won.Set(won);
    }

    /// <summary>The scene is about to change. What is seen now stays until the place has parted.</summary>
    public void Hold()
    {
        _stills.ForEach(static still => still.Holds = true);
        _leaves.Node.Visible = false;
    }

    private static Place MiddleOf(Rect doorway) => new(doorway.CenterX, doorway.CenterY, 0, 0);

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

            new("home/prize/gold-light", Moves.Alpha, (.35f, 0), (.8f, 1)),
            new("home/prize/stars", Moves.Alpha, (.5f, 0), (.8f, 1)),
            new("home/prize/heap", Moves.Scale, (.42f, 0), (.75f, 1, Ease.OutBack)),
            new("home/prize", Moves.Y, (Sinks, 0), (Sinks + .4f, -270, Ease.In)),
            new("home/prize", Moves.Scale, (Sinks, 1), (Sinks + .4f, .3f, Ease.In)),
            new("home/prize", Moves.Alpha, (Sinks + .25f, 1), (Sinks + .4f, 0)),
        ]);
}
