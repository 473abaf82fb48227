namespace Kavora.Bake;

/// <summary>A picture's name in the content and the file that it is drawn from.</summary>
public sealed record ArtSource(string Name, string File)
{
    /// <summary>Where it is seen.</summary>
    public PageForm Form { get; init; }

    public PictureCut Cut { get; init; }

    /// <summary>The pictures of a folder as "prefix/name".</summary>
    public static IReadOnlyList<ArtSource> Folder(Sources sources, string folder, string prefix) =>
        [.. sources.Files(folder, ".svg").Select(file => new ArtSource($"{prefix}/{Path.GetFileNameWithoutExtension(file)}", file))];
}
