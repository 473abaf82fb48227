namespace Kavora.Client;

/// <summary>The two buttons that bind accounts; a golden one is bound.</summary>
internal static class AccountButtons
{
    public static void Facebook(Node on, float x, float y, float width, float height)
    {
        var button = Button(on, "FACEBOOK", x, y, width, height);
        var logic = new FacebookButton(button.Node) { image_btn = button.Face, list_sprite = Pictures(on) };
        button.AddClick(logic.FBCheck);
    }

    public static void Apple(Node on, float x, float y, float width, float height)
    {
        var button = Button(on, "APPLE", x, y, width, height);
        var logic = new AppleIDButton(button.Node) { image_btn = button.Face!, list_sprite = Pictures(on) };
        button.AddClick(logic.AppleCheck);
    }

    private static Button Button(Node on, string name, float x, float y, float width, float height)
    {
        var button = ButtonKit.Long(on, Tone.Purple, name, x, y, width, height, null, 26);
        button.Faces = new ButtonFaces();
        return button;
    }

    private static Picture[] Pictures(Node on) => [on.World.Art["kit/button-purple"], on.World.Art["kit/button-gold"]];
}
