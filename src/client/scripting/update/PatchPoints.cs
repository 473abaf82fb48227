namespace Kavora.Client;

/// <summary>
/// What a patch can replace, under the names of these fields. Where compiled code has an answer of its own, it is the last argument.
/// </summary>
public static class PatchPoints
{
    /// <summary>A text by its key, before its placeholders are filled.</summary>
    public static Func<string, string, string> Text = static (_, text) => text;

    /// <summary>Whether the player is let into the machine of this number.</summary>
    public static Func<int, bool, bool> MayEnter = static (_, mayEnter) => mayEnter;

    /// <summary>Whether a win, at a bet, counts towards the question how the player likes the game.</summary>
    public static Func<decimal, decimal, bool, bool> IsGreatWin = static (_, _, isGreat) => isGreat;

    /// <summary>How to put the function that a script's text yields in the place of a point; none for a name that is no point.</summary>
    internal static Action<string>? Find(string name) => name switch
    {
        nameof(Text) => script => Take(ref Text, script),
        nameof(MayEnter) => script => Take(ref MayEnter, script),
        nameof(IsGreatWin) => script => Take(ref IsGreatWin, script),
        _ => null,
    };

    private static void Take<T>(ref T point, string script)
        where T : Delegate => point = HotfixManager.JsEnv!.Eval<T>(script, "patch");
}
