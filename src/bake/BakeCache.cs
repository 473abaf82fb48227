using System.Text;

namespace Kavora.Bake;

/// <summary>Bundles by what they were made from, in the folder that KAVORA_BAKE_CACHE names. Without one nothing is kept.</summary>
internal static class BakeCache
{
    private static readonly string? Folder = Environment.GetEnvironmentVariable("KAVORA_BAKE_CACHE");

    public static byte[] Take(string madeFrom, Func<byte[]> bake)
    {
        if (string.IsNullOrEmpty(Folder))
        {
            return bake();
        }

        string file = Path.Combine(Folder, Sources.Hash(Encoding.UTF8.GetBytes(madeFrom)));
        if (File.Exists(file))
        {
            return File.ReadAllBytes(file);
        }

        // Another bake may read it at any moment.
        byte[] data = bake();
        string fresh = $"{file}.{Environment.ProcessId}";
        Directory.CreateDirectory(Folder);
        File.WriteAllBytes(fresh, data);
        File.Move(fresh, file, true);
        return data;
    }
}
