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

    /// <summary>The stretches of a flight are drawn from these.</summary>
    private static readonly int[] VecWildFlyCount = [1, 2, 3, 4, 2, 3, 2, 3, 1, 2, 3, 1, 2];

    private readonly ReelsView _view;
    private readonly Node _hive;
    private readonly Node[] _cells;
    private readonly List<G042_FlyBeeObject> _flyBeePool = [];
    private int[] _seats = [];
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

    /// <summary>The symbol that they are.</summary>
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
    public void Hover()
    {
        foreach (var (bee, cell) in _seats.Index())
        {
            Bee(bee).StopMoveImmediately(_cells[cell], cell);
        }
    }

    public void CheckShowWildFly()
    {
        TakeSeats();
        if (_seats.Length > 0)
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

    /// <summary>The cells below the bees become wilds, which win in their place.</summary>
    public void ChangeWildFlyPosSymbolID(Text_ReelMgr reels)
    {
        TakeSeats();
        _flyBeePool.ForEach(bee => bee.Hide());
        foreach (int cell in _seats)
        {
            reels.m_vecReel[cell / Rows].SetSingleFace(Hub.mainGame.iReelWinFacePos_0 + cell % Rows, new Gs.ReelSymbol { Id = Symbol });
        }
    }

    public void HideAllWildFly()
    {
        _flyBeePool.ForEach(bee => bee.Node.Destroy());
        _flyBeePool.Clear();
        _seats = [];
    }

    /// <summary>No bee flies to a cell that is wild already.</summary>
    private void TakeSeats() => _seats =
    [
        .. from buff in Hub.gameData.commonBuffList_End?.List ?? []
           let point = buff.Cell.Point
           let below = Hub.gameData.currentScreenScoreTable?.Screens.ElementAtOrDefault(point.X)?.Symbols.ElementAtOrDefault(point.Y)
           where below?.Id is not (G042_GameData.Wild or G042_GameData.DoubleWild)
           select point.X * Rows + point.Y,
    ];

    /// <summary>The bees hover after each stretch; after the last as long as after the one before.</summary>
    private IEnumerator<Wait> WaitWildFly(int aFlyCount)
    {
        ShowWildMask();
        Hub.soundSystem.Play(Sound.G042_G033_SE_ButterflyFly);
        for (int bee = 0; bee < _seats.Length; bee++)
        {
            Bee(bee).TakeOff();
        }

        yield return TakesOff;
        float hover = 0;
        for (int left = aFlyCount; left > 0; left--)
        {
            Hub.soundSystem.Play(Sound.G042_SE_WILD_Moving);
            foreach (var (bee, cell) in (left == 1 ? _seats : Waypoints()).Index())
            {
                Bee(bee).SetFlyPosition(_cells[cell], cell);
            }

            hover = left > 1 || aFlyCount == 1 ? World.Random.Range(.15f, 1) : hover;
            yield return G042_FlyBeeObject.FlyTime + hover;
        }

        Land();
    }

    /// <summary>No two bees hover over one cell.</summary>
    private int[] Waypoints()
    {
        var taken = new List<int>();
        foreach (var (bee, seat) in _seats.Index())
        {
            int next = GetRandomIndex(Bee(bee).StartPosIndex, seat, _cells.Length - 1);
            taken.Add(Enumerable.Range(next, _cells.Length).Select(other => other % _cells.Length).First(other => !taken.Contains(other)));
        }

        return [.. taken];
    }

    private void Land()
    {
        HideWildMask();
        Hover();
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
