namespace Kavora.Client;

/// <summary>A button that scripts can mark.</summary>
public class ButtonExt(Node node, Image? face = null) : Button(node, face)
{
    public bool IsSelected { get; set; }
}
