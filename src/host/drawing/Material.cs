namespace Kavora.Host;

/// <summary>How a picture is laid on what is below it.</summary>
public sealed record Material(Blend Blend, Color Tint)
{
    public static readonly Material Plain = new(default, Color.White);
    public static readonly Material Glow = new(Blend.Add, Color.White);
}
