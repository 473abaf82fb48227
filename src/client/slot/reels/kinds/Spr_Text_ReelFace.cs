namespace Kavora.Client;

/// <summary>A text face with one more picture, which the game sets.</summary>
public class Spr_Text_ReelFace(Node node) : Text_ReelFace(node)
{
    public Sprite? sprExtra;
}
