using System.Text.RegularExpressions;
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>Pictures and sounds for a screen that is built without the game around it, which would download them.</summary>
public static partial class BakedContent
{
    /// <summary>Everything that is shared, and the content of the games that the screen's key names or that the catalog lists for it.</summary>
    public static void Load(World world, string folder, string key)
    {
        var catalog = ContentCatalog.Read(File.ReadAllBytes(Path.Combine(folder, "catalog_main.json")));
        string named = string.Join(' ', catalog.Needs(key).Select(bundle => bundle.Name).Prepend(key));
        foreach (var bundle in Bundle.All(folder))
        {
            var game = Game().Match(bundle.Group);
            if (!game.Success || named.Contains(game.Value, StringComparison.OrdinalIgnoreCase))
            {
                bundle.Load(world);
            }
        }
    }

    [GeneratedRegex(@"g\d{3}")]
    private static partial Regex Game();
}
