namespace Kavora.Client;

/// <summary>Clip sets and materials are written in code, as screens are. Those that are known here can be loaded by key like any other asset.</summary>
internal static class CodeAssets
{
    private static readonly Dictionary<string, ClipSet> Clips = [];

    public static void Register(string key, ClipSet clips) => Clips[key] = clips;

    public static object? Find(string key) => key switch
    {
        "materials/plain" => Material.Plain,
        "materials/glow" => Material.Glow,
        _ => Clips.GetValueOrDefault(key),
    };
}
