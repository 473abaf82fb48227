using System.Numerics;

namespace Kavora.Client;

/// <summary>Darkens the machine behind a great win. The cells that have won it stay bright.</summary>
public sealed class WinNight(Node node) : Visual(node)
{
    private const int MostCells = 48;

    /// <summary>The light round a cell reaches over the frame of the reels.</summary>
    private const float Border = 8;

    /// <summary>The part of the night that lies over bright cells, too, so that their colours hold in the light before them.</summary>
    private const float Dusk = .3f;

    /// <summary>So much of a cell may be covered, across and upwards.</summary>
    private const float Most = .2f;

    private readonly List<Node> _cells = [];

    /// <summary>Leaves all cells bright that are framed at this moment; none where the words would leave only a piece of one.</summary>
    public void LeaveOut(Node screen, Vector2 low, Vector2 high)
    {
        _cells.Clear();
        var frames = screen.FindAll<Image>(false).Where(static image => image is { Enabled: true, Picture.Name: "slot-kit/win-frame" });
        _cells.AddRange(frames.Select(static image => image.Node).Where(static frame => frame.IsShown).Take(MostCells));
        if (_cells.Exists(cell => IsCovered(cell, low, high)))
        {
            _cells.Clear();
        }
    }

    private static bool IsCovered(Node cell, Vector2 low, Vector2 high)
    {
        var (from, to) = (cell.ToWorld(new Vector2(cell.Box.X, cell.Box.Y)), cell.ToWorld(new Vector2(cell.Box.Right, cell.Box.Top)));
        var hidden = Vector2.Min(to, high) - Vector2.Max(from, low);
        return hidden.X > Most * (to.X - from.X) && hidden.Y > Most * (to.Y - from.Y);
    }

    public override void Draw(Pen pen)
    {
        var sheet = Node.Reach;
        Span<Rect> cells = stackalloc Rect[_cells.Count];
        Span<float> x = stackalloc float[2 * cells.Length + 2];
        Span<float> y = stackalloc float[x.Length];
        (x[^2], x[^1], y[^2], y[^1]) = (sheet.X, sheet.Right, sheet.Y, sheet.Top);
        for (int i = 0; i < cells.Length; i++)
        {
            var box = _cells[i].Box;
            var low = Node.ToLocal(_cells[i].ToWorld(new Vector2(box.X + Border, box.Y + Border)));
            var high = Node.ToLocal(_cells[i].ToWorld(new Vector2(box.Right - Border, box.Top - Border)));
            cells[i] = new Rect(low.X, low.Y, high.X - low.X, high.Y - low.Y);
            (x[2 * i], x[2 * i + 1], y[2 * i], y[2 * i + 1]) = (low.X, high.X, low.Y, high.Y);
        }

        pen.Quad(World.Art.White, sheet, pen.Tint(Color.Fade(Dusk)));
        x.Sort();
        y.Sort();
        uint tint = pen.Tint(Color);
        for (int row = 1; row < y.Length; row++)
        {
            if (y[row] > y[row - 1])
            {
                DrawRow(pen, cells, x, y[row - 1], y[row], tint);
            }
        }
    }

    /// <summary>Darkens a row between and beside its bright cells, each stretch in one piece.</summary>
    private void DrawRow(Pen pen, ReadOnlySpan<Rect> cells, ReadOnlySpan<float> x, float foot, float top, uint tint)
    {
        float from = x[0];
        for (int i = 1; i < x.Length; i++)
        {
            if (x[i] == x[i - 1])
            {
                continue;
            }

            if (IsLeftOut(cells, (x[i - 1] + x[i]) / 2, (foot + top) / 2))
            {
                Fill(x[i - 1]);
                from = x[i];
            }
        }

        Fill(x[^1]);

        void Fill(float to)
        {
            if (to > from)
            {
                pen.Quad(World.Art.White, new Rect(from, foot, to - from, top - foot), tint);
            }
        }
    }

    private static bool IsLeftOut(ReadOnlySpan<Rect> cells, float x, float y)
    {
        foreach (var cell in cells)
        {
            if (cell.Contains(x, y))
            {
                return true;
            }
        }

        return false;
    }
}
