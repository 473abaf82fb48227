using System.Numerics;
using Sound = Kavora.Games.G042.G042_SoundSystem.Sound;

namespace Kavora.Games.G042;

/// <summary>
/// The wilds of the free games on one set of reels. While the reels turn they fly from cell to cell to where the server has put them; when
/// the reels stand, their cells take their place. Cells count reel by reel from the top.
/// </summary>
public sealed class WildBees : Component
{
    private const float TakesOff = .65f;
    private const float FlyTime = 1.5f;

    /// <summary>The stretches of a flight are drawn from these.</summary>
    private static readonly int[] vecWildFlyCount = [1, 2, 3, 4, 2, 3, 2, 3, 1, 2, 3, 1, 2];

    private readonly G042_GameManager g042gm;
    private readonly ReelsView _view;
    private readonly Node _hive;
    private readonly Node[] _cells;
    private readonly List<SymbolFigure> FlyBee_Pool = [];
    private int[] _seats = [];
    private StepTask? enumerator_ShowFgWild;

    /// <param name="node">Runs the flights.</param>
    /// <param name="view">The reels.</param>
    /// <param name="hub">The machine.</param>
    /// <param name="hive">Where the bees come from in the first spin.</param>
    internal WildBees(Node node, ReelsView view, G042_GameManager hub, Node hive) : base(node)
    {
        (g042gm, _view, _hive) = (hub, view, hive);
        var layer = view.NewLayer("bees");
        _cells = [.. Enumerable.Range(0, view.Reels.Length * Rows).Select(cell => view.OnCell(layer, cell / Rows, cell % Rows))];
    }

    /// <summary>The symbol that they are.</summary>
    public int Symbol { get; init; } = G042_GameData.Wild;

    /// <summary>No reel lands meanwhile.</summary>
    public bool HasFgWildFly => enumerator_ShowFgWild is { Done: false };

    private int Rows => _view.WinFrames[0].Length;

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
            Bee(bee).Play(SymbolMotions.Land);
            Bee(bee).Node.WorldPosition = _cells[cell].WorldPosition;
        }
    }

    public void CheckShowWildFly()
    {
        int[] from = _seats;
        TakeSeats();
        if (_seats.Length > 0)
        {
            enumerator_ShowFgWild = Run(WaitWildFly([.. _seats.Select((_, bee) => from.ElementAtOrDefault(bee))]));
        }
    }

    /// <summary>The bees sit down at once.</summary>
    public void StopWildFly()
    {
        enumerator_ShowFgWild?.Stop();
        Land();
    }

    /// <summary>The cells below the bees become wilds, which win in their place.</summary>
    public void ChangeWildFlyPosSymbolID(Text_ReelMgr reels)
    {
        TakeSeats();
        FlyBee_Pool.ForEach(bee => bee.Hide());
        foreach (int cell in _seats)
        {
            reels.m_vecReel[cell / Rows].SetSingleFace(g042gm.mainGame.iReelWinFacePos_0 + cell % Rows, new Gs.ReelSymbol { Id = Symbol });
        }
    }

    public void HideAllWildFly()
    {
        FlyBee_Pool.ForEach(bee => bee.Node.Destroy());
        FlyBee_Pool.Clear();
        _seats = [];
    }

    private void TakeSeats() => _seats = [.. (g042gm.gameData.commonBuffList_End?.List ?? []).Select(buff => buff.Cell.Point.X * Rows + buff.Cell.Point.Y)];

    private IEnumerator<Wait> WaitWildFly(int[] way)
    {
        _view.Shade.Node.Active = true;
        g042gm.soundSystem.Play(Sound.G042_G033_SE_ButterflyFly);
        for (int bee = 0; bee < way.Length; bee++)
        {
            Bee(bee).Play(SymbolMotions.Win);
        }

        yield return GameWait.Seconds(TakesOff);
        for (int left = vecWildFlyCount[World.Random.Range(0, vecWildFlyCount.Length)]; left > 0; left--)
        {
            way = left == 1 ? _seats : Waypoints(way);
            g042gm.soundSystem.Play(Sound.G042_SE_WILD_Moving);
            foreach (var (bee, cell) in way.Index())
            {
                World.Tweens.MoveWorld(Bee(bee).Node, _cells[cell].WorldPosition, FlyTime).Eased(Ease.InOutSine);
            }

            yield return GameWait.Seconds(FlyTime + World.Random.Range(.15f, 1));
        }

        Land();
    }

    /// <summary>No two bees hover over one cell.</summary>
    private int[] Waypoints(int[] from)
    {
        var taken = new List<int>();
        foreach (var (bee, cell) in from.Index())
        {
            int next = GetRandomIndex(cell, _seats[bee], _cells.Length - 1);
            taken.Add(Enumerable.Range(next, _cells.Length).Select(other => other % _cells.Length).First(other => !taken.Contains(other)));
        }

        return [.. taken];
    }

    private void Land()
    {
        _view.Shade.Node.Active = false;
        FlyBee_Pool.ForEach(bee => World.Tweens.Kill(bee.Node));
        Hover();
        g042gm.soundSystem.Play(Sound.G042_G033_SE_EndBonus);
    }

    private SymbolFigure Bee(int number)
    {
        if (number == FlyBee_Pool.Count)
        {
            var bee = new SymbolFigure(new Node(_cells[0], "bee") { WorldPosition = _hive.WorldPosition });
            var picture = _view.Symbols.Pictures[Symbol];
            bee.Take(picture, _view.Symbols.MotionsOf(picture), G042_SlotMainGame.WordOn(Symbol));
            EffectKit.Sparks(new Node(bee.Node, "pollen") { SiblingIndex = 0 }, 22, new Vector2(20, 44), new Vector2(120, 220));
            FlyBee_Pool.Add(bee);
        }

        return FlyBee_Pool[number];
    }
}
