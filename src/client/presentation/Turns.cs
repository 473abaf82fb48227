namespace Kavora.Client;

/// <summary>Things take turns: every so many seconds the next one acts, and all others are quiet. Time that does not count is not made up for.</summary>
/// <param name="mayAct">While it says no, no time counts.</param>
public sealed class Turns(Node node, float seconds, Func<bool>? mayAct = null) : Component(node)
{
    private readonly List<Func<bool>> _order = [];
    private int _next;
    private float _waited;

    /// <summary>Adds the last in the order, which tells whether it has acted. Who has nothing to do passes the turn on.</summary>
    public Turns Add(Func<bool> act)
    {
        _order.Add(act);
        return this;
    }

    protected override void OnFrame()
    {
        if (mayAct?.Invoke() == false)
        {
            return;
        }

        _waited += World.Delta;
        if (_waited < seconds)
        {
            return;
        }

        _waited = 0;
        for (int tried = 0; tried < _order.Count; tried++)
        {
            var act = _order[_next];
            _next = (_next + 1) % _order.Count;
            if (act())
            {
                return;
            }
        }
    }
}
