namespace Kavora.Client;

/// <summary>What the back key closes next.</summary>
internal static class BackKey
{
    private static readonly List<Action> Actions = [];

    public static void Add(Action close) => Actions.Add(close);

    public static void Remove(Action close) => Actions.Remove(close);
}
