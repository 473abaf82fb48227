namespace Kavora.Tests;

/// <summary>Where the sources are, for tests that use what ships with them.</summary>
internal static class SourceTree
{
    public static string Root { get; } = Find();

    private static string Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Kavora.slnx")))
        {
            folder = folder.Parent ?? throw new DirectoryNotFoundException("the tests run outside their source tree");
        }

        return folder.FullName;
    }
}
