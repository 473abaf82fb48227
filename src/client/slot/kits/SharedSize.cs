namespace Kavora.Client;

/// <summary>Amounts that stand together are all written as small as the longest of them has to be.</summary>
/// <param name="node">Lives as long as they do.</param>
/// <param name="amounts">Each fits into a width of its own.</param>
/// <param name="most">The size that each would have alone; 0 leaves them as they are.</param>
public sealed class SharedSize(Node node, Label[] amounts, Func<Label, float> most) : Component(node)
{
    private const float Step = .5f;

    protected override void OnLate()
    {
        float size = float.MaxValue;
        foreach (var amount in amounts)
        {
            float fitting = amount.IsEmpty ? float.MaxValue : amount.Look.Size * amount.FitWidth / amount.PreferredWidth;
            size = Math.Min(size, Math.Min(most(amount), fitting));
        }

        // In steps, since amounts that climb change their width all the time.
        size = MathF.Floor(size / Step) * Step;
        if (size <= 0)
        {
            return;
        }

        foreach (var amount in amounts)
        {
            if (amount.Look.Size != size)
            {
                amount.Look = amount.Look with { Size = size, Edge = amount.Look.Edge / amount.Look.Size * size };
            }
        }
    }
}
