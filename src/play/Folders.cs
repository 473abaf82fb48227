namespace Kavora.Play;

/// <summary>Where the program reads what ships with it.</summary>
public sealed class Folders
{
    private Folders(string baked, string tables)
    {
        Builtin = Path.Combine(baked, "builtin");
        Content = Path.Combine(baked, "content");
        Tables = tables;
    }

    /// <summary>Pictures, fonts and sounds for the first screens.</summary>
    public string Builtin { get; }

    /// <summary>What the asset host offers.</summary>
    public string Content { get; }

    /// <summary>The numbers of servers and games.</summary>
    public string Tables { get; }

    /// <summary>The folders beside the program, or in the source tree that it was built in.</summary>
    public static Folders Find()
    {
        string own = AppContext.BaseDirectory;
        if (Array.TrueForAll(["builtin", "content", "data"], name => Directory.Exists(Path.Combine(own, name))))
        {
            return new Folders(own, Path.Combine(own, "data"));
        }

        for (var folder = new DirectoryInfo(own); folder is not null; folder = folder.Parent)
        {
            string baked = Path.Combine(folder.FullName, "out");
            if (Directory.Exists(Path.Combine(baked, "builtin")))
            {
                return new Folders(baked, Path.Combine(folder.FullName, "data"));
            }
        }

        throw new DirectoryNotFoundException("the baked pictures, fonts and sounds are missing; ./play bakes them");
    }
}
