namespace Kavora.Client;

/// <summary>Stepwise tasks out of two script functions.</summary>
public static class CSGenerator
{
    /// <summary>The first step is taken without asking whether it is done.</summary>
    public static IEnumerator<Wait> Generator(Func<object?> next, Func<bool> done)
    {
        do
        {
            yield return ToWait(next());
        }
        while (!done());
    }

    private static Wait ToWait(object? value) => value switch
    {
        float seconds => seconds,
        double seconds => (float)seconds,
        int seconds => seconds,
        IEnumerator<Wait> steps => Wait.For(steps),
        StepTask task => task,
        _ => Wait.Frame,
    };
}
