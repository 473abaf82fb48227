namespace Kavora.Client;

public class StreamerAnimaCtrl(Node node) : StreamerAnimaBase(node)
{
    public Sprite? mainSprite;

    protected override Visual? FindPicture()
    {
        if (mainSprite.Exists())
        {
            return mainSprite;
        }

        return mainImage.Exists() ? mainImage : (Visual?)Node.Get<Sprite>() ?? Node.Get<Image>();
    }
}
