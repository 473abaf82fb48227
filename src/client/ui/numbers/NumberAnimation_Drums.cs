namespace Kavora.Client;

/// <summary>Rolls an amount on drums.</summary>
public sealed class NumberAnimation_Drums(CounterView counter) : NumberAnimation_UGUI(counter.Node)
{
    protected override void Draw(decimal amount) => counter.Set(amount);
}
