namespace Kavora.Client;

/// <summary>Shows its state with pictures; an absent one changes nothing.</summary>
public class Button_Image(Node node) : ButtonLook<Picture?>(node)
{
    public Picture? spNormal;
    public Picture? spPressed;
    public Picture? spDisabled;

    protected override Picture? Normal => spNormal;

    protected override Picture? Pressed => spPressed;

    protected override Picture? Disabled => spDisabled;

    protected override void Put(Image image, Picture? look) => image.Picture = look ?? image.Picture;
}
