namespace Kavora.Client;

/// <summary>Sweeps over the sprite, image or text that is set, or else over the first of them on its own object.</summary>
public class StreamerAnimaCtrl(Node node) : StreamerAnimaBase(node)
{
    public Sprite? mainSprite;
    public Label? mainText;

    protected override Visual? FindPicture() =>
        Array.Find<Visual?>([mainSprite, mainImage, mainText, Node.Get<Sprite>(), Node.Get<Image>(), Node.Get<Label>()], static visual => visual.Exists());
}
