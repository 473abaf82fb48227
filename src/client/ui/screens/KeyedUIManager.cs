namespace Kavora.Client;

/// <summary>A manager of a screen that has one key, and perhaps another one for the upright form.</summary>
public class KeyedUIManager(UIControlSystem system, string systemLabel, string key, string? uprightKey = null) : BaseUIManager(system)
{
    public override string GetAddressableKey() => uprightKey is not null && GameTool.IsPortrait ? uprightKey : key;

    public override string GetSystemLabel() => systemLabel;
}
