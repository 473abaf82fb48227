namespace Kavora.Play;

/// <summary>Where the program reads what ships with it and writes what is the player's.</summary>
public sealed class Folders
{
    private readonly bool _passing;

    private Folders(string shipped, string data, bool passing)
    {
        _passing = passing;
        Builtin = Path.Combine(shipped, "builtin");
        Content = Path.Combine(shipped, "content");
        Tables = Path.Combine(shipped, "data");
        if (!Directory.Exists(Tables))
        {
            Tables = Path.Combine(shipped, "..", "data");
        }

        Data = data;
    }

    /// <summary>Pictures, fonts and sounds for the first screens.</summary>
    public string Builtin { get; }

    /// <summary>What the asset host offers.</summary>
    public string Content { get; }

    /// <summary>The numbers of servers and games.</summary>
    public string Tables { get; }

    public string Data { get; }

    public string Cache => Path.Combine(Data, "cache");

    public static Folders Find(Options options)
    {
        string shipped = FindShipped();
        string data = options.Data ?? (options.Tour is null ? Own() : Directory.CreateTempSubdirectory("kavora-").FullName);
        data = Path.GetFullPath(data);
        Directory.CreateDirectory(data);
        return new Folders(shipped, data, options.Data is null && options.Tour is not null);
    }

    /// <summary>A tour leaves nothing behind, unless it was told where to write.</summary>
    public void CleanUp()
    {
        if (_passing)
        {
            Directory.Delete(Data, true);
        }
    }

    /// <summary>Beside the program, or in the source tree that it was built in.</summary>
    private static string FindShipped()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            foreach (string place in new[] { folder.FullName, Path.Combine(folder.FullName, "out") })
            {
                if (Directory.Exists(Path.Combine(place, "builtin")))
                {
                    return place;
                }
            }
        }

        throw new DirectoryNotFoundException("the baked pictures, fonts and sounds are missing; ./play bakes them");
    }

    private static string Own() =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "kavora");
}
