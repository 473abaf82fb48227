using System.Numerics;

namespace Kavora.Client;

/// <summary>The gold at both lower corners of a board that pays. A richer heap springs up from its foot in the place of a poorer one.</summary>
public sealed class Hoard : Component
{
    /// <summary>The highest grade. It has the heaps of the grade below it; the board does the rest.</summary>
    public const int Richest = 4;

    private const float Rises = .35f;

    /// <summary>What a win must be worth for each grade, in bets.</summary>
    private static readonly decimal[] Bets = [0, 8, 25, 80];

    private readonly Picture[] _heaps;
    private readonly Image[] _pair;
    private float _time;
    private float _from;

    public Hoard(Node board)
        : this(board, new Place(52, 582, 0, 0, 1.08f), new Place(788, 582, 0, 0, 1.08f), new Place(200, 920, 0, 0, 1.15f), new Place(640, 920, 0, 0, 1.15f))
    {
    }

    /// <param name="board">Its upper left corner is what the places of the feet count from.</param>
    /// <param name="left">Where the left heap stands, and how large it is.</param>
    /// <param name="right">The right one.</param>
    /// <param name="leftUpright">The left one on the upright screen.</param>
    /// <param name="rightUpright">The right one there.</param>
    public Hoard(Node board, Place left, Place right, Place leftUpright, Place rightUpright)
        : base(board.Box("hoard", 0, 0, 0, 0))
    {
        _heaps = [.. Enumerable.Range(1, Richest - 1).Select(grade => World.Art[FormattableString.Invariant($"slot-kit/hoard-{grade}")])];
        _pair = [Heap(left, leftUpright), Heap(right, rightUpright)];
        Node.Active = false;
    }

    /// <summary>How high a heap may be drawn.</summary>
    public float Highest { get; init; } = float.PositiveInfinity;

    /// <summary>How rich the heaps are; 0 is no gold at all.</summary>
    public int Grade { get; private set; }

    public static int GradeOf(decimal win, decimal bet)
    {
        int grade = 1;
        while (grade < Richest && win >= Bets[grade] * bet)
        {
            grade++;
        }

        return grade;
    }

    /// <param name="springs">Off for what lies there from the start.</param>
    public void Show(int grade, bool springs)
    {
        float height = _pair[0].Node.SizeDelta.Y;
        bool hadGold = Grade > 0;
        Grade = grade;
        Node.Active = grade > 0;
        if (grade == 0)
        {
            return;
        }

        var heap = _heaps[Math.Min(grade, _heaps.Length) - 1];
        var size = new Vector2(heap.Width, heap.Height) * Math.Min(1, Highest / heap.Height);
        foreach (var image in _pair)
        {
            image.Picture = heap;
            image.Node.SizeDelta = size;
        }

        (_time, _from) = (springs ? 0 : Rises, hadGold ? Math.Min(1, height / size.Y) : 0);
        Move();
    }

    protected override void OnFrame()
    {
        if (_time < Rises)
        {
            _time += World.Delta;
            Move();
        }
    }

    private void Move()
    {
        float size = _from + (1 - _from) * Ease.OutBack.At(Math.Min(1, _time / Rises));
        foreach (var image in _pair)
        {
            image.Node.Stretch = new Vector2(.7f + .3f * size, size);
        }
    }

    private Image Heap(Place wide, Place upright)
    {
        var foot = new Node(Node, "foot").Stands(wide, upright);
        return new Image(new Node(foot, "heap") { Pivot = new Vector2(.5f, 0) }, _heaps[0]);
    }
}
