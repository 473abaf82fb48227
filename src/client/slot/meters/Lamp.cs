using System.Numerics;

namespace Kavora.Client;

/// <summary>One place of a meter that counts in lights: a pale picture in a socket until it is lit, then a bright one in a glow.</summary>
public sealed class Lamp
{
    private const float SocketSize = 32;

    private static readonly Color Unlit = Color.Hex(0xB4A8DC, .8f);

    private readonly Node _pictures;
    private readonly Node _lit;

    public Lamp(Node on, SlotTheme theme, LampLook look)
    {
        Node = on.Box("lamp", 0, 0, 0, 0);
        _pictures = new Node(Node, "pictures");
        Add(_pictures, "slot-kit/lamp-socket", Math.Max(SocketSize, look.Size * .86f));
        Add(_pictures, theme.Own(look.Lit), look.Size * .68f).Color = Unlit;
        _lit = new Node(_pictures, "lit") { Active = false };
        Add(_lit, "slot-kit/lamp-glow", Math.Max(SocketSize, look.Size * .86f) * 1.5f);
        Add(_lit, theme.Own(look.Lit), look.Size);
    }

    /// <summary>The middle of the lamp.</summary>
    public Node Node { get; }

    /// <summary>How large the lamp's pictures are drawn; words on it stay as they are.</summary>
    public float Scale
    {
        set => _pictures.Scale = new Vector2(value);
    }

    public bool IsLit
    {
        get => _lit.Active;
        set => _lit.Active = value;
    }

    /// <summary>Lights the lamp, which swells as it comes on.</summary>
    public void Flare() => _lit.Bump(2.6f, .8f);

    private static Image Add(Node on, string picture, float size) =>
        new FittedImage(on.Box("picture", -size / 2, -size / 2, size, size), on.World.Art[picture]);
}
