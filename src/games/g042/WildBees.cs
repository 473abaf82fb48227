using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>
/// The wilds of the free games on one set of reels. While the reels turn they fly from cell to cell to where the server has put them; when
/// the reels stand, their cells take their place. Cells count reel by reel from the top.
/// </summary>
public sealed class WildBees : Component
{
    private const float TakesOff = .65f;
    private const float MaskTime = .15f;

    /// <summary>Hidden faces of a reel.</summary>
    private const int RowsAbove = 2;

    /// <summary>How many stretches a flight can have; one of these is drawn.</summary>
    private static readonly int[] VecWildFlyCount = [1, 2, 3, 4, 2, 3, 2, 3, 1, 2, 3, 1, 2];

    private readonly ReelsView _view;
    private readonly Node _hive;
    private readonly Node[] _cells;
    private readonly List<G042_FlyBeeObject> _flyBeePool = [];

    /// <summary>Where the server has put bees.</summary>
    private int[] _seats = [];

    /// <summary>The cells to which bees fly: the seats that were not wild yet.</summary>
    private int[] _goals = [];

    private StepTask? _enumeratorShowFgWild;

    /// <param name="node">Runs the flights.</param>
    /// <param name="view">The reels.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="hive">Where the bees come from in the first spin.</param>
    internal WildBees(Node node, ReelsView view, G042_GameManager hub, Node hive) : base(node)
    {
        (Hub, _view, _hive) = (hub, view, hive);
        var layer = view.NewLayer("bees");
        _cells = [.. Enumerable.Range(0, view.Reels.Length * Rows).Select(cell => view.OnCell(layer, cell / Rows, cell % Rows))];
    }

    private G042_GameManager Hub { get; }

    /// <summary>The symbol that the bees are.</summary>
    public int Symbol { get; init; } = G042_GameData.Wild;

    /// <summary>No reel lands meanwhile.</summary>
    public bool HasFgWildFly => _enumeratorShowFgWild is { Done: false };

    private int Rows => _view.WinFrames[0].Length;

    private Node Mask => _view.Shade.Node;

    /// <summary>A cell on the way between two others that is neither of them.</summary>
    public static int GetRandomIndex(int from, int to, int last)
    {
        int Wrapped(int cell) => cell > last ? cell - last : cell;
        int middle = Wrapped((from + to + last) / 2);
        middle = middle == from ? Wrapped(from + 7) : middle;
        return middle == to ? Wrapped(to + 8) : middle;
    }

    /// <summary>The bees stay where they are when the reels begin to turn.</summary>
    public void Hover() => Sit(_seats);

    public void CheckShowWildFly()
    {
        TakeSeats();
        if (_goals.Length > 0)
        {
            _enumeratorShowFgWild = Run(WaitWildFly(VecWildFlyCount[World.Random.Range(0, VecWildFlyCount.Length)]));
        }
    }

    /// <summary>The bees sit down at once.</summary>
    public void StopWildFly()
    {
        _enumeratorShowFgWild?.Stop();
        Land();
    }

    /// <summary>The cells below the bees become wilds, which win in their place. What is told of games that are long over may lie beside the reels.</summary>
    public void ChangeWildFlyPosSymbolID(Text_ReelMgr reels)
    {
        TakeSeats();
        _flyBeePool.ForEach(bee => bee.Hide());
        foreach (int cell in _goals.Where(cell => cell / Rows < reels.m_vecReel.Count))
        {
            reels.m_vecReel[cell / Rows].SetSingleFace(RowsAbove + cell % Rows, new Gs.ReelSymbol { Id = Symbol });
        }
    }

    public void HideAllWildFly()
    {
        _flyBeePool.ForEach(bee => bee.Node.Destroy());
        _flyBeePool.Clear();
        _seats = _goals = [];
    }

    private void TakeSeats()
    {
        var screens = Hub.gameData.currentScreenScoreTable?.Screens;
        _seats = [.. (Hub.gameData.commonBuffList_End?.List ?? []).Select(buff => buff.Cell.Point.X * Rows + buff.Cell.Point.Y)];
        _goals = [.. _seats.Where(cell =>
            screens?.ElementAtOrDefault(cell / Rows)?.Symbols.ElementAtOrDefault(cell % Rows)?.Id is not (G042_GameData.Wild or G042_GameData.DoubleWild))];
    }

    private void Sit(int[] cells)
    {
        foreach (var (bee, cell) in cells.Index())
        {
            Bee(bee).StopMoveImmediately(_cells[cell], cell);
        }
    }

    /// <summary>The bees hover after each stretch; after the last as long as after the one before.</summary>
    private IEnumerator<Wait> WaitWildFly(int aFlyCount)
    {
        ShowWildMask();
        Hub.soundSystem.Play(Sound.G042_G033_SE_ButterflyFly);
        int[][] ways = Waypoints(aFlyCount - 1);
        for (int bee = 0; bee < _goals.Length; bee++)
        {
            Bee(bee).TakeOff();
        }

        yield return TakesOff;
        float hover = 0;
        for (int flown = 0; flown < aFlyCount; flown++)
        {
            bool isLast = flown == aFlyCount - 1;
            Hub.soundSystem.Play(Sound.G042_SE_WILD_Moving);
            foreach (var (bee, goal) in _goals.Index())
            {
                int cell = isLast ? goal : ways[bee][flown];
                Bee(bee).SetFlyPosition(_cells[cell], cell);
            }

            hover = !isLast || aFlyCount == 1 ? World.Random.Range(.15f, 1) : hover;
            yield return G042_FlyBeeObject.FlyTime + hover;
        }

        Land();
    }

    /// <summary>The cells over which each bee hovers on its way. It gives way to those before it, and does not stay where it is.</summary>
    private int[][] Waypoints(int count)
    {
        var taken = Enumerable.Range(0, count).Select(_ => new List<int>()).ToArray();
        return [.. _goals.Select((goal, bee) =>
        {
            int[] way = new int[count];
            int from = Bee(bee).StartPosIndex;
            for (int stop = 0; stop < count; stop++)
            {
                way[stop] = from = GetRandomIndex(from, goal, _cells.Length - 1);
            }

            for (int stop = 0; stop < count; stop++)
            {
                way[stop] = GiveWay(way[stop], taken[stop], stop == 0 ? -1 : way[stop - 1]);
                taken[stop].Add(way[stop]);
            }

            return way;
        })];
    }

    private int GiveWay(int cell, List<int> taken, int before)
    {
        const int MostTries = 16;
        for (int tries = 0; taken.Count > 0 && tries < MostTries && (taken.Contains(cell) || cell == before); tries++)
        {
            cell = (cell + 1) % _cells.Length;
        }

        return cell;
    }

    private void Land()
    {
        HideWildMask();
        Sit(_goals);
        Hub.soundSystem.Play(Sound.G042_G033_SE_EndBonus);
    }

    private void ShowWildMask()
    {
        (Mask.Active, Mask.Alpha) = (true, 0);
        World.Tweens.Fade(Mask, 1, MaskTime);
    }

    /// <summary>Wins use the same shade, so it is left whole for them.</summary>
    private void HideWildMask()
    {
        World.Tweens.Kill(Mask);
        World.Tweens.Fade(Mask, 0, MaskTime).OnComplete(() => (Mask.Active, Mask.Alpha) = (false, 1));
    }

    private G042_FlyBeeObject Bee(int number)
    {
        if (number == _flyBeePool.Count)
        {
            _flyBeePool.Add(new G042_FlyBeeObject(new Node(_cells[0], "bee") { WorldPosition = _hive.WorldPosition }, _view.Symbols, Symbol));
        }

        return _flyBeePool[number];
    }
}
