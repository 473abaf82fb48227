namespace Kavora.Client;

/// <summary>The faces that players wear, for the scripts' model. There is one; an outside account's own picture goes before it.</summary>
public static class Avatars
{
    public const string PlainId = "1";
    public const string Plain = "kit/avatar-fox";

    /// <summary>The player's own picture, wherever it is shown.</summary>
    public static Picture Current => GameManager.Instance?.GetPersonalSystem()?.sprite_GetCurrAvatar() ?? App.World.Art[Plain];

    /// <summary>The small form of an id has the same picture. None for an id that nobody has drawn.</summary>
    public static Picture? PictureOf(string id) => id.Split('_')[0] == PlainId ? App.World.Art[Plain] : null;

    /// <summary>Chooses the player's picture, after each sign-in and each level-up.</summary>
    public static void Choose()
    {
        var manager = GameManager.Instance!;
        var outside = manager.GetFacebookManager() is { FB_User_Picture_Url.Length: > 0 } facebook ? facebook.FB_User_Texture : null;
        var personal = manager.GetPersonalSystem();
        personal.SetisFaceBookAvatar(outside is not null);
        personal.SetCurrAvatar(outside ?? personal.sprite_GetAvatar(PlainId));
        personal.SetSmallCurrAvatar(outside ?? personal.spriteSmall_GetAvatar(PlainId));
    }
}
