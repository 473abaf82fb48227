using System.Text.RegularExpressions;

namespace Kavora.Bake;

/// <summary>A picture's name in the content and the file that it is drawn from.</summary>
public sealed partial record ArtSource(string Name, string File)
{
    /// <summary>The form of the screen in which the picture is seen.</summary>
    public PageForm Form { get; init; }

    public PictureCut Cut { get; init; }

    /// <summary>The colours of the drawing that change, and what they become; none for a picture as it is drawn.</summary>
    public Dictionary<string, string> Dye { get; init; } = [];

    /// <summary>The pictures of a folder as "prefix/name".</summary>
    public static IReadOnlyList<ArtSource> Folder(Sources sources, string folder, string prefix) =>
        [.. sources.Files(folder, ".svg").Select(file => new ArtSource($"{prefix}/{Path.GetFileNameWithoutExtension(file)}", file))];

    /// <summary>The picture, and the same in each of the dyes that its drawing lists: "red" makes "mill-red" of "mill".</summary>
    public IEnumerable<ArtSource> WithDyes(Sources sources)
    {
        yield return this;
        foreach (string dye in Dyes().Match(sources.Text(File)).Groups[1].Value.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            string[] words = dye.Split(default(char[]), StringSplitOptions.RemoveEmptyEntries);
            if (words.Length < 2 || !words[1..].All(word => Change().IsMatch(word)))
            {
                throw new BakeException(File, $"data-dyes \"{dye}\" is no name with colours like #FFFFFF=#000000");
            }

            yield return this with { Name = $"{Name}-{words[0]}", Dye = words[1..].Select(word => word.Split('=')).ToDictionary(change => change[0], change => change[1]) };
        }
    }

    public string Text(Sources sources) => Dye.Count == 0 ? sources.Text(File)
        : Colour().Replace(sources.Text(File), colour => Dye.GetValueOrDefault(colour.Value, colour.Value));

    [GeneratedRegex("data-dyes=\"([^\"]*)\"")]
    private static partial Regex Dyes();

    [GeneratedRegex("^#[0-9A-F]{6}=#[0-9A-F]{6}$")]
    private static partial Regex Change();

    [GeneratedRegex("#[0-9A-F]{6}")]
    private static partial Regex Colour();
}
