/*
 * Supplies ButtonLook with three colours and writes the chosen one to the image; all start white,
 * so the states look alike until they are set.
 */
namespace Kavora.Client;

/// <summary>Shows its state with colours.</summary>
public class Button_ImgColor(Node node) : ButtonLook<Color>(node)
{
    public Color colorNormal = Color.White;
    public Color colorPressed = Color.White;
    public Color colorDisabled = Color.White;

    protected override Color Normal => colorNormal;

    protected override Color Pressed => colorPressed;

    protected override Color Disabled => colorDisabled;

    protected override void Put(Image image, Color look) => image.Color = look;
}
