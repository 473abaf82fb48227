/*
 * Lets scripts follow the drags of a ScrollArea without replacing its behaviour. Each override
 * runs the base handler first and then passes the same event to its callback, which is skipped
 * while unset.
 */
namespace Kavora.Client;

/// <summary>A scroll view whose drags the scripts can follow.</summary>
public class JsScrollRect(Node viewport, Node content, bool horizontal, bool vertical) : ScrollArea(viewport, content, horizontal, vertical)
{
    public Action<PointerEvent>? onBeginDrag;
    public Action<PointerEvent>? onDrag;
    public Action<PointerEvent>? onEndDrag;

    public override void OnBeginDrag(PointerEvent e)
    {
        base.OnBeginDrag(e);
        onBeginDrag?.Invoke(e);
    }

    public override void OnDrag(PointerEvent e)
    {
        base.OnDrag(e);
        onDrag?.Invoke(e);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        base.OnEndDrag(e);
        onEndDrag?.Invoke(e);
    }
}
