namespace Kavora.Client;

/// <summary>Components that others expect on their own object. Where a scene has none, a plain one is made.</summary>
internal static class OwnParts
{
    public static Label OwnLabel(this Node node) => node.Get<Label>() ?? new Label(node, new TextLook(24));

    public static Image OwnImage(this Node node) => node.Get<Image>() ?? new Image(node, node.World.Art.White);

    public static Sprite OwnSprite(this Node node) => node.Get<Sprite>() ?? new Sprite(node, node.World.Art.White);
}
