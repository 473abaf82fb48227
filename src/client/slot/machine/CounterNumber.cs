namespace Kavora.Client;

/// <summary>An amount that rolls on drums.</summary>
public sealed class CounterNumber(Node node, CounterView drums) : NumberAnimation_UGUI(node)
{
    protected override void Draw(decimal amount) => drums.Set(amount);
}
