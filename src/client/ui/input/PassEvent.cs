namespace Kavora.Client;

/// <summary>Hands what the pointer does on to the elements beneath.</summary>
public class PassEvent(Node node) : Component(node), IPointerClick, IPointerDown, IPointerUp
{
    /// <summary>Passes on to the first element beneath only.</summary>
    public bool m_bPassOne;

    /// <summary>An element beneath that passes to one only lets one more hear of it.</summary>
    public bool m_bCheckPassEvent;

    /// <summary>What is being passed on is not passed on again.</summary>
    private static bool _isClickPassedOn;

    public void OnPointerDown(PointerEvent e) => PassPointEvent<IPointerDown>(e, static (to, e) => to.OnPointerDown(e));

    public void OnPointerUp(PointerEvent e) => PassPointEvent<IPointerUp>(e, static (to, e) => to.OnPointerUp(e));

    public void OnPointerClick(PointerEvent e) => PassPointEvent<IPointerClick>(e, static (to, e) => to.OnPointerClick(e));

    public void PassPointEvent<T>(PointerEvent e, Action<T, PointerEvent> function)
        where T : class
    {
        if (_isClickPassedOn)
        {
            return;
        }

        _isClickPassedOn = true;
        try
        {
            Pass(e, function);
        }
        finally
        {
            _isClickPassedOn = false;
        }
    }

    private void Pass<T>(PointerEvent e, Action<T, PointerEvent> function)
        where T : class
    {
        bool isLast = m_bPassOne;
        foreach (var visual in World.Order.AllAt(e.X, e.Y))
        {
            if (visual.Is(e.Over))
            {
                continue;
            }

            foreach (var handler in visual.Node.Components.OfType<T>().ToArray())
            {
                function(handler, e);
            }

            if (isLast)
            {
                return;
            }

            isLast = m_bCheckPassEvent && visual.Exists() && visual.Node.Get<PassEvent>() is { m_bPassOne: true };
        }
    }
}
