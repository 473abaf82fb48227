/*
 * Tints up to two labels grey on a press and white on release. While the press is held, leaving
 * the object turns them white and coming back turns them grey; a pointer that only passes over
 * changes nothing.
 */
namespace Kavora.Client;

/// <summary>Greys a text while it is pressed.</summary>
public class Button_TextColor(Node node) : Component(node), IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    public Label? text;
    public Label? tproText;
    public Color colorGray = Color.Hex(0xC8C8C8);

    private bool _isFocus;

    public void OnPointerDown(PointerEvent e)
    {
        Tint(colorGray);
        _isFocus = true;
    }

    public void OnPointerUp(PointerEvent e)
    {
        // Rest means white here, whatever colour the label had before.
        Tint(Color.White);
        _isFocus = false;
    }

    public void OnPointerEnter(PointerEvent e)
    {
        if (_isFocus)
        {
            Tint(colorGray);
        }
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (_isFocus)
        {
            Tint(Color.White);
        }
    }

    private void Tint(Color color)
    {
        if (text.Exists())
        {
            text.Color = color;
        }

        if (tproText.Exists())
        {
            tproText.Color = color;
        }
    }
}
