namespace Kavora.Client;

/// <summary>What the screens of the stamps share.</summary>
internal static class StampKit
{
    /// <summary>An image that waits for its picture.</summary>
    public static Image Blank(this Node on, float x, float y, float width, float height, string name = "image") =>
        new(on.Box(name, x, y, width, height), on.World.Art.White) { Color = Color.Clear };

    /// <summary>Where no stamp is yet, the owl shows the album above the words; both come and go together.</summary>
    public static void UnderAlbum(this Label words)
    {
        var above = new Node(words.Node, "album")
        {
            AnchorMin = new System.Numerics.Vector2(.5f, 1),
            AnchorMax = new System.Numerics.Vector2(.5f, 1),
            Position = new System.Numerics.Vector2(0, 14),
        };
        above.OwlOnStage(0, 0, 160, "kit/album");
        above.OnForm(upright => above.Scale = new System.Numerics.Vector2(upright ? 1.7f : 1));
    }

    /// <summary>Gives an object a size alone. Copies are placed by whoever makes them.</summary>
    public static Node Sized(this Node node, float width, float height)
    {
        node.SizeDelta = new System.Numerics.Vector2(width, height);
        return node;
    }

    /// <summary>A list's content as wide as its window: what is on it counts from the window's upper left corner.</summary>
    public static Node GrowsDown(this Node content)
    {
        content.Parent!.TurnAbout(0, 0);
        content.AnchorMin = new System.Numerics.Vector2(0, 1);
        content.AnchorMax = System.Numerics.Vector2.One;
        content.Pivot = new System.Numerics.Vector2(0, 1);
        content.SizeDelta = new System.Numerics.Vector2(0, content.SizeDelta.Y);
        content.Position = System.Numerics.Vector2.Zero;
        return content;
    }

    /// <summary>The atlas of a season.</summary>
    public static string Atlas(string prefix, int year, int season) => FormattableString.Invariant($"{prefix}{year}_{season}");

    public static string Grouped(string coins) => ServerNumber.Decimal(coins).ToString("N0", System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>Coins with a unit's letter from ten of that unit on: 9,999, 25K, 1,250K, 12.5M.</summary>
    public static string Short(decimal coins) => GameTool.CheckNumberShow(coins, 10, "N1", 1, true);

    /// <summary>A time in the player's language and zone.</summary>
    public static string Date(long timestamp) => LanguageManager.CurrentLanguage == Language.TW
        ? DateTimeOffset.FromUnixTimeSeconds(timestamp).ToLocalTime().ToString("yyyy/MM/dd HH:mm", System.Globalization.CultureInfo.InvariantCulture)
        : StampSystem.GetTimeString(timestamp);

    public static void PlayPress() => SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_PressButton);

    public static void PlayBack() => SoundSystemCommon.Sound(SoundSystemCommon.CommonAudioSource.SE_Common_BackButton);
}
