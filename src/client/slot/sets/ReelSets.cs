using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Sets of reels that turn at once and share a room. The first takes the reply's own screen, the others its children. They are built when a
/// feature needs them and go with it.
/// </summary>
public class ReelSets : IStopTiming
{
    private const float MoveTime = .3f;

    private readonly SlotTheme _theme;
    private readonly Place _wide;
    private readonly Place _upright;
    private readonly List<ReelSet> _sets = [];
    private readonly List<ReelStopTiming> _landings = [];

    public ReelSets(Node screen, SlotTheme theme, Place wide, Place upright)
    {
        (_theme, _wide, _upright) = (theme, wide, upright);
        Node = new Node(screen, "reel-sets").Fill();
        Node.OnForm(_ => Arrange(false));
    }

    public Node Node { get; }

    public IReadOnlyList<ReelSet> All => _sets;

    public int Count => _sets.Count;

    /// <summary>Seconds for which each win of a set stands.</summary>
    public required float WinStep { get; init; }

    /// <summary>Upright rooms of their own, one for each set, where some are to be larger than others.</summary>
    public IReadOnlyList<Place> UprightRooms { get; set; } = [];

    /// <summary>No reel lands and none can be stopped before this holds, as a rule when the reply is here.</summary>
    public Func<bool> MayLand { get; set; } = () => false;

    public Action? CanStop { get; set; }

    public bool IsOver => _landings.TrueForAll(landing => landing.IsOver);

    /// <summary>Adds a set, which has its place after the next <see cref="Arrange"/>.</summary>
    /// <param name="turns">Otherwise it stands still until <see cref="LetTurn"/> reaches it.</param>
    public ReelSet Add(int reels, int rows, int hidden = 4, bool turns = true)
    {
        var set = new ReelSet(Node, _theme, reels, rows, ReelPace.Normal, WinStep, hidden);
        set.Node.Scale = Vector2.Zero;
        _sets.Add(set);
        LetTurn(turns ? Count : 0);
        return set;
    }

    /// <summary>Lets so many of the first sets turn from the next spin on.</summary>
    public void LetTurn(int sets)
    {
        for (int i = _landings.Count; i < sets; i++)
        {
            _landings.Add(new ReelStopTiming(_sets[i].Reels)
            {
                MayLand = () => MayLand(),
                CanStop = () => CanStop?.Invoke(),
                Before = LandsAfter(i)?.Reels,
            });
        }
    }

    /// <summary>Gives every set its place; with motion the old ones make room and the new ones grow in theirs.</summary>
    /// <param name="first">So many sets share the room for now; the others stay unseen.</param>
    public void Arrange(bool moves, int first = int.MaxValue)
    {
        var tweens = Node.World.Tweens;
        bool isUpright = Node.World.Screen.Upright;
        int seen = Math.Min(first, Count);
        foreach (var (i, set) in _sets.Take(seen).Index())
        {
            bool hasRoom = isUpright && i < UprightRooms.Count;
            var grid = hasRoom
                ? new SetGrid(UprightRooms[i], set.Size, 1)
                : Share(isUpright ? _upright : _wide, set.Size, seen);
            var place = grid.MiddleOf(hasRoom ? 0 : i) * new Vector2(1, -1);
            set.Widen(grid.Width);
            tweens.Kill(set.Node);
            if (!moves || set.Node.Scale == Vector2.Zero)
            {
                set.Node.Position = place;
            }

            if (moves)
            {
                tweens.Move(set.Node, place, MoveTime);
                tweens.Scale(set.Node, grid.Scale, MoveTime);
            }
            else
            {
                set.Node.Scale = new Vector2(grid.Scale);
            }
        }
    }

    public void Clear()
    {
        // The frame in which they go already shows what comes after them.
        _sets.ForEach(static set =>
        {
            set.Node.Active = false;
            set.Node.Destroy();
        });
        _sets.Clear();
        _landings.Clear();
    }

    public void SetTapes(Gs.ReelTapeTable? tapes) => _sets.ForEach(set => set.Reels.SetTapes(tapes));

    /// <summary>Shows saved screens at once.</summary>
    public void SetFaces(Gs.ReelScreenTable? first, Gs.CommonScreenChildList? children)
    {
        _sets[0].Reels.SetFaces(first);
        foreach (var (set, child) in WithChildren(children))
        {
            set.Reels.SetFaces(child.CurrReelScreenTable);
        }
    }

    public void SetResults(Gs.APISpinResponse reply, Gs.CommonScreenChildList? children)
    {
        int played = 1 + (children?.List.Count ?? 0);
        if (played != _landings.Count)
        {
            Node.World.Log.Error($"{_landings.Count} sets of reels turn, and the server has played {played}");
        }

        Give(_sets[0], reply.CurrReelScreenTable, reply.AllWinTable, reply.WinTables);
        foreach (var (set, child) in WithChildren(children))
        {
            Give(set, child.CurrReelScreenTable, child.AllWinTable, child.WinTables);
        }

        _sets.Skip(played).ToList().ForEach(static set => (set.Wins.AllWinTable, set.Wins.WinTables) = (null, []));
    }

    /// <summary>Shows the wins of all sets; those without one stay clear.</summary>
    public void LightWins() => _sets.FindAll(set => set.Wins.WinTables.Count > 0).ForEach(set => set.Wins.ShowWinSymbol());

    public void HideWins() => _sets.ForEach(set => set.Wins.WinSymbolInit());

    public void Spin() => _landings.ForEach(landing => landing.Spin());

    public void Step() => _landings.ForEach(landing => landing.Step());

    public void StopNow() => _landings.ForEach(landing => landing.StopNow());

    /// <summary>How the sets stand in the room that they share.</summary>
    protected virtual SetGrid Share(Place room, Vector2 size, int sets) => new(room, size, sets);

    /// <summary>The set whose reels land before those of this one; as a rule each set lands by itself.</summary>
    protected virtual ReelSet? LandsAfter(int set) => null;

    private static void Give(ReelSet set, Gs.ReelScreenTable? screen, Gs.WinScreenTable? all, IReadOnlyList<Gs.WinScreenTable> wins)
    {
        set.Reels.SetResults(screen);
        (set.Wins.AllWinTable, set.Wins.WinTables) = (all, wins);
    }

    private IEnumerable<(ReelSet Set, Gs.CommonScreenChild Child)> WithChildren(Gs.CommonScreenChildList? children) =>
        _sets.Skip(1).Zip(children?.List ?? []);
}
