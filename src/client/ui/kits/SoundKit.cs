using Kavora.Host;

namespace Kavora.Client;

public static class SoundKit
{
    /// <summary>One source for each name of an enumeration, in its order, on children with these names. Music goes round.</summary>
    public static SoundSource[] Sources<TNames>(Node on, string prefix = "")
        where TNames : struct, Enum =>
        [.. Enum.GetNames<TNames>().Select(name => Source(on, name, prefix))];

    private static SoundSource Source(Node on, string name, string prefix) =>
        new(new Node(on, name), on.World.Sounds[prefix + name]) { Loop = name.Contains("BGM", StringComparison.Ordinal) };
}
