/*
 * Shows a long list with few row components. Each late update and each Refresh runs Place, which
 * builds rows until the view is covered, then moves and refills those whose entry has changed. The
 * lists of rows and entries run in parallel, and -1 marks a row that must be filled again.
 */
namespace Kavora.Client;

/// <summary>A scrolling list that builds only the rows in sight and uses them again for others.</summary>
public sealed class RowList<T> : Component
    where T : Component
{
    /// <summary>
    /// One row for the entry cut off at the top, one for that at the bottom.
    /// </summary>
    private const int Spare = 2;

    private readonly float _rowHeight;
    private readonly Func<Node, T> _build;
    private readonly Action<T, int> _show;
    private readonly List<T> _rows = [];
    private readonly List<int> _entries = [];
    private int _count;

    public RowList(ScrollArea area, float rowHeight, Func<Node, T> build, Action<T, int> show)
        : base(area.Node)
    {
        Area = area;
        _rowHeight = rowHeight;
        _build = build;
        _show = show;
    }

    public ScrollArea Area { get; }

    public int Count
    {
        get => _count;
        set
        {
            _count = value;
            var offset = Area.Offset;
            Area.Content.SizeDelta = new(Area.Content.SizeDelta.X, Math.Max(Node.Size.Y, value * _rowHeight));
            Area.Offset = offset;
            Refresh();
        }
    }

    /// <summary>Puts all entries in sight on their rows anew.</summary>
    public void Refresh()
    {
        for (int i = 0; i < _entries.Count; i++)
        {
            _entries[i] = -1;
        }

        Place();
    }

    protected override void OnLate() => Place();

    private void Place()
    {
        int first = Math.Max(0, (int)(Area.Offset.Y / _rowHeight));
        int inSight = Math.Min(_count, (int)(Node.Size.Y / _rowHeight) + Spare);
        while (_rows.Count < inSight)
        {
            _rows.Add(_build(Area.Content.Box("row", 0, 0, Area.Content.SizeDelta.X, _rowHeight)));
            _entries.Add(-1);
        }

        for (int i = 0; i < _rows.Count; i++)
        {
            // Row i keeps the entries whose remainder is i, so scrolling by one entry refills one
            // row. With five rows and first 7, rows 0 to 4 hold 10, 11, 7, 8 and 9.
            int entry = first + (i - first % _rows.Count + _rows.Count) % _rows.Count;
            bool exists = entry < _count;
            _rows[i].Node.Active = exists;
            if (exists && _entries[i] != entry)
            {
                _entries[i] = entry;
                _rows[i].Node.At(0, entry * _rowHeight, Area.Content.SizeDelta.X, _rowHeight);
                _show(_rows[i], entry);
            }
        }
    }
}
