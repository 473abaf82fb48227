namespace Kavora.Bake;

/// <summary>Sets boxes as high up on a page as what already stands there lets them.</summary>
public sealed class Skyline(int width, int height)
{
    /// <summary>The lower edge of what is placed, as steps from left to right.</summary>
    private readonly List<(int X, int Y)> _steps = [(0, 0)];

    /// <summary>The place for a box of this size, or none when the page is full.</summary>
    public (int X, int Y)? Place(int boxWidth, int boxHeight)
    {
        (int X, int Y)? best = null;
        foreach (var (x, _) in _steps)
        {
            if (x + boxWidth > width)
            {
                break;
            }

            int y = _steps.Where((step, index) => step.X < x + boxWidth && End(index) > x).Max(step => step.Y);
            if (y + boxHeight <= height && (best is null || y < best.Value.Y))
            {
                best = (x, y);
            }
        }

        if (best is { } place)
        {
            Raise(place.X, place.X + boxWidth, place.Y + boxHeight);
        }

        return best;
    }

    private void Raise(int from, int to, int y)
    {
        int after = _steps.FindLast(step => step.X <= to).Y;
        _steps.RemoveAll(step => step.X >= from && step.X <= to);
        _steps.Add((from, y));
        if (to < width)
        {
            _steps.Add((to, after));
        }

        _steps.Sort();
    }

    private int End(int index) => index + 1 < _steps.Count ? _steps[index + 1].X : width;
}
