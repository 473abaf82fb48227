namespace Kavora.Client;

/// <summary>A popup that waits for its turn.</summary>
public class PendingUI
{
    /// <summary>Marked showing when <see cref="InvokeOnShowUI"/> asks for it.</summary>
    public string Key = "";

    /// <summary>Opens it and tells whether it did.</summary>
    public Func<bool> Show = static () => false;
    public bool InvokeOnShowUI;

    /// <summary>Forgotten when a scene comes.</summary>
    public bool DestroyOnLoadScene = true;
    public string? Tag;

    /// <summary>Read when it is queued.</summary>
    public PopupRank Rank = PopupRank.Offer;
}
