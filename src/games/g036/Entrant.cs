using System.Globalization;

namespace Kavora.Games.G036;

/// <summary>Somebody who plays in the tournament.</summary>
public sealed record Entrant(string PlayID, string Name, Picture Photo, int Score = 0, long FreeSpin = 1)
{
    public const string PlayerId = "player";

    private const string NoPicture = "g036/knight-helmet";

    /// <summary>With his avatar, and the name of his outside account where he has one.</summary>
    public static Entrant Player() =>
        GameManager.Instance?.GetFacebookManager() is { FB_User_Picture_Url.Length: > 0, FB_User_Name: { Length: > 0 } name }
            ? new(PlayerId, name, Avatars.Current)
            : new(PlayerId, string.Create(CultureInfo.InvariantCulture, $"Player{PlayerData.Instance.SerialNumber}"), Avatars.Current);

    public static Entrant Rival(World world, string id, string name, string picture, int score) =>
        new(id, name.Length > 0 ? name : "Player", world.Art[world.Art.Has(picture) ? picture : NoPicture], score);
}
