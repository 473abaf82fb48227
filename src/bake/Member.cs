using System.Text;

namespace Kavora.Bake;

/// <summary>One file inside a bundle.</summary>
public sealed record Member(string Name, byte[] Data)
{
    public Member(string name, StringBuilder text) : this(name, Encoding.UTF8.GetBytes(text.ToString())) { }
}
