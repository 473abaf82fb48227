namespace Kavora.Client;

/// <summary>Windows over more than fits.</summary>
public static class ListKit
{
    /// <summary>A window over a content of any size, which goes on the area's <see cref="ScrollArea.Content"/>.</summary>
    public static ScrollArea Area(Node on, float x, float y, float width, float height, float contentWidth, float contentHeight)
    {
        var window = on.Box("list", x, y, width, height);
        _ = new Image(window, on.World.Art.White) { Color = Color.Clear, Hit = true };
        _ = new RectMask(window);
        var content = window.Box("content", 0, 0, contentWidth, contentHeight);
        return new ScrollArea(window, content, contentWidth > width, contentHeight > height);
    }

    /// <summary>Rows of one height, of which only those in sight exist; <paramref name="show"/> puts an entry on a row.</summary>
    public static RowList<T> Rows<T>(Node on, float x, float y, float width, float height, float rowHeight, Func<Node, T> build, Action<T, int> show)
        where T : Component
    {
        var area = Area(on, x, y, width, height, width, height);
        area.Vertical = true;
        return new RowList<T>(area, rowHeight, build, show);
    }
}
