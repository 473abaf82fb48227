namespace Kavora.Bake;

/// <summary>The file that plays each name; a file's path begins at the sound folder.</summary>
public sealed record SoundList(
    HashSet<string> Loops,
    Dictionary<string, Dictionary<string, string>> Shared,
    Dictionary<string, Dictionary<string, Dictionary<string, string>>> Games)
{
    public const string File = "sound/sounds.json";
}
