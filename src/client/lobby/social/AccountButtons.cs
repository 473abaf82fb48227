/*
 * Builds the Facebook and Apple buttons and hands each press to a FacebookButton or AppleIDButton
 * on the button's own node. The wording is chosen here when the button is built, while the
 * component picks the purple or golden picture on its first frame.
 */
namespace Kavora.Client;

/// <summary>The two buttons that bind accounts. Each says what a press does; a golden one is bound.</summary>
internal static class AccountButtons
{
    private static Login? Account => GameManager.Instance?.GetLoginSystem();

    public static Node Facebook(Node on)
    {
        // Without a login system the pattern does not match, and the button offers to bind.
        var button = Button(on, "Facebook", Account is { IsLogin_Facebook: true } ? "settings_facebook_off" : "settings_facebook_on");
        button.AddClick(new FacebookButton(button.Node) { image_btn = button.Face, list_sprite = Pictures(on) }.FBCheck);
        return button.Node;
    }

    public static Node Apple(Node on)
    {
        var button = Button(on, "Apple", Account is { IsLogin_Apple: true } ? "settings_apple_off" : "settings_apple_on");
        button.AddClick(new AppleIDButton(button.Node) { image_btn = button.Face!, list_sprite = Pictures(on) }.AppleCheck);
        return button.Node;
    }

    private static Button Button(Node on, string name, string key)
    {
        var button = ButtonKit.Long(on, Tone.Purple, "", 0, 0, 300, 76, null, 25).Says(key);
        button.Node.Name = "Button_" + name;
        button.Faces = new ButtonFaces();
        return button;
    }

    /// <summary>
    /// The order matters: the components take index 0 for an account that is not bound and 1 for a
    /// bound one.
    /// </summary>
    private static Picture[] Pictures(Node on) => [on.World.Art["kit/button-purple"], on.World.Art["kit/button-gold"]];
}
