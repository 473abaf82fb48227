using System.Text.RegularExpressions;

namespace Kavora.Bake;

/// <summary>A game's theme file: its colours by role, its symbols and objects.</summary>
public sealed partial record Theme(Dictionary<string, string> Colours, List<ThemePicture> Symbols, List<ThemePicture>? Objects)
{
    public ThemeScenery? Scenery { get; init; }

    /// <summary>The file of the figure that sits beside the reels.</summary>
    public string? Mascot { get; init; }

    public static Theme Read(Sources sources, string file)
    {
        var theme = JsonFile.Read<Theme>(sources, file);
        if (theme.Colours is null || theme.Symbols is null)
        {
            throw new BakeException(file, "has no colours or no symbols");
        }

        return theme;
    }

    /// <summary>Replaces each colour of the other theme by this theme's colour of the same role, all at once.</summary>
    public string Recolour(string svg, Theme drawnIn)
    {
        var roles = drawnIn.Colours.ToDictionary(colour => colour.Value, colour => colour.Key, StringComparer.OrdinalIgnoreCase);
        return ColourValue().Replace(svg, match => roles.TryGetValue(match.Value, out string? role) ? Colours[role] : match.Value);
    }

    [GeneratedRegex("#[0-9A-Fa-f]{6}")]
    private static partial Regex ColourValue();
}
