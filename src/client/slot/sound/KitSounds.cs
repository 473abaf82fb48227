namespace Kavora.Client;

/// <summary>Single sounds of the kit that belong to no enumeration. As entries of a sound system they follow the mute and the pause.</summary>
public sealed class KitSounds(Node node) : SoundSystemBase(node)
{
    public SoundSource Add(string name) => MakeEntry(name).Source;
}
