using System.IO.Compression;

namespace Kavora.Host;

/// <summary>One baked file with the pictures, sounds or letter widths of a group. Members may be opened on any thread.</summary>
public sealed class Bundle(string group, string file)
{
    private const string Pictures = "pictures.txt";
    private const string Sounds = "sounds.txt";
    private const string LatinWidths = "widths-latin.txt";
    private const string ChineseWidths = "widths-tw.txt";

    public string Group { get; } = group;

    public string File { get; } = file;

    /// <summary>The bundles of a folder; their files are called group_hash.bundle.</summary>
    public static IReadOnlyList<Bundle> All(string folder) =>
        [.. Directory.GetFiles(folder, "*.bundle").Order(StringComparer.Ordinal).Select(file => new Bundle(GroupOf(file), file))];

    /// <summary>Makes the bundle's pictures, sounds and letter widths known to the world.</summary>
    public void Load(World world)
    {
        using var zip = ZipFile.OpenRead(File);
        if (Table(zip, Pictures) is { } pictures)
        {
            world.Art.Load(Group, pictures, Open);
        }

        if (Table(zip, Sounds) is { } sounds)
        {
            world.Sounds.Load(Group, sounds, Open);
        }

        if (Table(zip, LatinWidths) is { } latin && Table(zip, ChineseWidths) is { } chinese)
        {
            world.Fonts.Load(latin, chinese);
        }
    }

    public void Unload(World world)
    {
        world.Art.Unload(Group);
        world.Sounds.Unload(Group);
    }

    /// <summary>A member's whole content, in memory.</summary>
    public Stream Open(string member)
    {
        using var zip = ZipFile.OpenRead(File);
        var entry = zip.GetEntry(member) ?? throw new FileNotFoundException($"{Path.GetFileName(File)} has no {member}");
        using var stream = entry.Open();
        byte[] content = new byte[entry.Length];
        stream.ReadExactly(content);
        return new MemoryStream(content, false);
    }

    private static string GroupOf(string file)
    {
        string name = Path.GetFileNameWithoutExtension(file);
        int end = name.LastIndexOf('_');
        return end < 0 ? name : name[..end];
    }

    private static StreamReader? Table(ZipArchive zip, string member) =>
        zip.GetEntry(member) is { } entry ? new StreamReader(entry.Open()) : null;
}
