namespace Kavora.Play;

/// <summary>Where the program reads what ships with it.</summary>
public sealed class Folders
{
    private Folders(string shipped)
    {
        Builtin = Path.Combine(shipped, "builtin");
        Content = Path.Combine(shipped, "content");
        Tables = Path.Combine(shipped, "data");
        if (!Directory.Exists(Tables))
        {
            Tables = Path.Combine(shipped, "..", "data");
        }
    }

    /// <summary>Pictures, fonts and sounds for the first screens.</summary>
    public string Builtin { get; }

    /// <summary>What the asset host offers.</summary>
    public string Content { get; }

    /// <summary>The numbers of servers and games.</summary>
    public string Tables { get; }

    public static Folders Find() => new(FindShipped());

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
}
