namespace Kavora.Client;

/// <summary>The sounds of one screen or game.</summary>
public abstract partial class SoundSystemBase(Node node) : Component(node)
{
    public static bool bGlobalMute { get; private set; }

    public static void SetGlobalMute(bool mute) => bGlobalMute = mute;
}
