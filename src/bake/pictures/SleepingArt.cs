using System.Text;

namespace Kavora.Bake;

/// <summary>Pictures that several features share. As those of a feature's house they sleep until they are shown.</summary>
public sealed class SleepingArt(string name, Sources sources, IReadOnlyList<ArtSource> pictures) : ArtGroup(name, sources, pictures)
{
    protected override void WriteFacts(StringBuilder table) => table.Append("list {}\n");
}
