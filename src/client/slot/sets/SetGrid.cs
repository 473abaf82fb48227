using System.Numerics;

namespace Kavora.Client;

/// <summary>Lays equal frames out in a room, as large as they can be. Where the rows are not all full, the short one is on top.</summary>
public readonly record struct SetGrid(Place Room, Vector2 Size, int Count)
{
    private const float Gap = 14;
    private const float Largest = 1.12f;

    /// <summary>How many frames stand abreast; without it as many as leave them the largest.</summary>
    public int? Abreast { get; init; }

    /// <summary>How far frames that leave room beside them may be drawn out in width.</summary>
    public float Widest { get; init; } = 1;

    public float Scale => ScaleWith(Columns);

    /// <summary>How far the frames are drawn out in width.</summary>
    public float Width => Math.Clamp((Room.Width / Columns - Gap) / (Size.X * Scale), 1, Widest);

    private int Columns => Abreast ?? Enumerable.Range(1, Count).MaxBy(ScaleWith);

    /// <summary>The middle of a frame, from the top left corner of the room's parent.</summary>
    public Vector2 MiddleOf(int frame)
    {
        int columns = Columns;
        int rows = RowsWith(columns);
        int missing = rows * columns - Count;
        bool isOnTop = frame < columns - missing;
        float column = isOnTop ? frame + missing / 2f : (frame + missing) % columns;
        var place = new Vector2(column - (columns - 1) / 2f, (frame + missing) / columns - (rows - 1) / 2f);
        return new Vector2(Room.X + Room.Width / 2, Room.Y + Room.Height / 2) + place * (Size * Scale * new Vector2(Width, 1) + new Vector2(Gap));
    }

    private int RowsWith(int columns) => (Count + columns - 1) / columns;

    private float ScaleWith(int columns) =>
        Math.Min(Largest, Math.Min((Room.Width / columns - Gap) / Size.X, (Room.Height / RowsWith(columns) - Gap) / Size.Y));
}
