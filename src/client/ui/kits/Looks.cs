namespace Kavora.Client;

/// <summary>How letters look by what they say. Take another size with <c>Looks.Row with { Size = 24 }</c>.</summary>
public static class Looks
{
    public static readonly TextLook BigReward = new(122, Face.Gold, 22);
    public static readonly TextLook PanelTitle = new(58, Edge: 9);
    public static readonly TextLook MainButton = new(42, Edge: 7);
    public static readonly TextLook Amount = new(34, Face.Gold, 6);
    public static readonly TextLook Name = new(28, Edge: 6);
    public static readonly TextLook Row = new(28, Edge: 5);
    public static readonly TextLook Small = new(20, Edge: 3);
}
