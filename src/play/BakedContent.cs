using System.Text.RegularExpressions;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Pictures and sounds for a screen that is built without the game around it, which would download them.</summary>
public static partial class BakedContent
{
    /// <summary>Everything that is shared, and the content of the game that the screen's key names.</summary>
    public static void Load(World world, string folder, string key)
    {
        foreach (var bundle in Bundle.All(folder))
        {
            var game = Game().Match(bundle.Group);
            if (!game.Success || key.Contains(game.Value, StringComparison.OrdinalIgnoreCase))
            {
                bundle.Load(world);
            }
        }
    }

    [GeneratedRegex(@"g\d{3}$")]
    private static partial Regex Game();
}
