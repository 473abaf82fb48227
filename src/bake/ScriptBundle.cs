using System.Text.Json;

namespace Kavora.Bake;

/// <summary>The script modules in one file, and the entries by which the program finds the newest scripts.</summary>
public static class ScriptBundle
{
    private const string Folder = "scripts";

    public static void Write(Sources sources, string output, Signer? signer)
    {
        WriteEntry(output, "CsEntry.json", 0, "");
        var files = sources.Files(Folder, ".js");
        if (files.Count == 0)
        {
            return;
        }

        byte[] bundle = Bundle.Pack(files.Select(file => new Member(file[(Folder.Length + 1)..], sources.Bytes(file))));
        string hash = Sources.Hash(bundle);
        string name = $"bundlejs_{hash}.zip";
        foreach (string old in Directory.GetFiles(output, "bundlejs_*.zip").Where(file => Path.GetFileName(file) != name))
        {
            File.Delete(old);
        }

        File.WriteAllBytes(Path.Combine(output, name), bundle);
        WriteEntry(output, "JsEntry.json", 1, hash, signer is null ? null : Convert.ToBase64String(signer.Sign(bundle)));

        // A copy ships with the program, for settings that allow no scripts from outside.
        File.WriteAllBytes(Path.Combine(output, "..", "builtin", "bundlejs.zip"), bundle);
    }

    private static void WriteEntry(string output, string name, int version, string hash, string? signature = null) =>
        File.WriteAllText(Path.Combine(output, name), JsonSerializer.Serialize(new { Version = version, Hash = hash, Signature = signature }));
}
