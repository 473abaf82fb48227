namespace Kavora.Client;

/// <summary>A popup that waits for its turn.</summary>
public class PendingUI
{
    /// <summary>The popup's name, which is marked showing when <see cref="InvokeOnShowUI"/> asks for it.</summary>
    public string Key = "";

    /// <summary>Opens the popup and tells whether it did.</summary>
    public Func<bool> Show = static () => false;
    public bool InvokeOnShowUI;

    /// <summary>The popup is forgotten when a scene comes.</summary>
    public bool DestroyOnLoadScene = true;
    public string? Tag;

    /// <summary>The popup's rank, read when it is queued.</summary>
    public PopupRank Rank = PopupRank.Offer;
}
