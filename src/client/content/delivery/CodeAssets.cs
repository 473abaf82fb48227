namespace Kavora.Client;

/// <summary>Clip sets and materials are written in code, as screens are. Those listed here can be loaded by key like any other asset.</summary>
internal static class CodeAssets
{
    public static object? Find(string key) => key switch
    {
        "clips/curtain" => DontDestroy.Motion,
        "clips/panel" => PanelKit.Motion,
        "materials/plain" => Material.Plain,
        "materials/glow" => Material.Glow,
        _ => null,
    };
}
