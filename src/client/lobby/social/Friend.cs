namespace Kavora.Client;

/// <summary>A friend as one of the two sides knows him: the lobby server or Facebook.</summary>
public sealed class Friend
{
    /// <summary>Empty for a friend known only to Facebook.</summary>
    public string PlayerID { get; set; } = "";

    /// <summary>1 Facebook, 2 Apple.</summary>
    public int SocialType { get; set; }

    public string SocialID { get; set; } = "";

    public string Name { get; set; } = "";

    public string Picture { get; set; } = "";
}
