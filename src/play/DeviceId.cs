using System.Text;
using Kavora.Cluster;
using Kavora.Host;

namespace Kavora.Play;

/// <summary>What signs a guest in: made at the first start, then always the same. A new one would be a new player.</summary>
internal static class DeviceId
{
    private const int Digits = 32;

    public static string Of(DataFolder data)
    {
        string file = Path.Combine(data.Root, "device-id");
        string? kept = File.Exists(file) ? File.ReadAllText(file).Trim() : null;
        if (kept is not null && IsSound(kept))
        {
            return kept;
        }

        // Our own servers still know the id that their player has signed in with; another server's player is out of reach without it.
        string[]? known = LocalCluster.DevicesIn(data.Servers)?.Where(IsSound).ToArray();
        bool isLost = known is null ? kept is not null || Directory.Exists(data.Cache) : known.Length > 1;
        if (isLost)
        {
            throw new DataException(
                $"The file {file}, which signs you in, is {(kept is null ? "missing" : "damaged")}. Put a copy of it back, or move the folder {data.Root} away to begin as a new player.");
        }

        string id = known is [var only] ? only : Guid.NewGuid().ToString("N");
        OwnFile.Write(file, Encoding.ASCII.GetBytes(id));
        return id;
    }

    private static bool IsSound(string id) => id.Length == Digits && id.All(char.IsAsciiHexDigitLower);
}
