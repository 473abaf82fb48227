/*
 * Builds the hidden row of account buttons, the legal links and the LoginUIManager that later runs
 * the row. Nothing here handles a click on an account: LoginUIManager.FindPanel looks the nodes up
 * by name, ShowUI turns the row on and WireButtons adds the handlers. The names given here must
 * therefore match the ones it searches for.
 */
namespace Kavora.Client;

/// <summary>The sign-in part of the first screen: the choice of an account, and the legal pages.</summary>
public static class ConnectPanel
{
    private const float ButtonWidth = 264;

    /// <summary>Builds the panel in the place of the loading bar, which gives way to it.</summary>
    public static void Build(Node canvas)
    {
        var panel = new Node(canvas, "ConnectingPanel").Fill();
        var choices = new Node(panel, "FBConnecting") { Active = false }.Stands(new Place(0, 574, 1280, 90), new Place(-152, 850, 1280, 90, .8f));
        _ = new Stack(choices, vertical: false, spacing: 24);
        Choice(choices, "Button_APPLE_Connect", Tone.Purple, "signin_apple");
        Choice(choices, "Button_FB_Connect", Tone.Green, "signin_facebook");
        Choice(choices, "Button_Later", Tone.Gold, "signin_later");
        Legal(canvas);
        _ = new LoginUIManager(new Node(canvas, "LoginUIManager"));
    }

    private static void Choice(Node on, string name, Tone tone, string text) =>
        ButtonKit.Long(on, tone, "", 0, 0, ButtonWidth, 84).Says(text).Node.Name = name;

    private static void Legal(Node canvas)
    {
        var links = new LoginSceneLink(new Node(canvas, "legal").Fill());
        Link(links.Node, "signin_privacy", Align.Left, links.Btn_PrivacyPolicy);
        Link(links.Node, "signin_terms", Align.Right, links.Btn_TermsOfService);
    }

    private static void Link(Node on, string key, Align align, Action open)
    {
        var text = on.Text("", 0, 0, Looks.Small, align).Says(key);
        // Places the link from the screen size, 24 in from its own side: on a screen 1280 wide the
        // right one goes to x 1256.
        on.OnForm(_ => text.MoveTo(align == Align.Left ? 24 : on.World.Screen.Size.X - 24, on.World.Screen.Size.Y - 22));
        text.Color = Color.Hex(0xC9A8FF);
        text.Hit = true;
        new Button(text.Node).AddClick(open);
    }
}
