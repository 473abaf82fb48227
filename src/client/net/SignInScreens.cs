/*
 * Joins two tables for the sign-in screens: Managers makes the manager behind a UIControl, and
 * Register ties scene names to the methods that build their nodes. Most builders lay out a TipKit
 * question and wrap it in a tip component whose textMessage is the label that can be rewritten
 * later. Wording is looked up when a scene is built, not when it is registered.
 */
namespace Kavora.Client;

/// <summary>The screens of the link to the servers. They ship with the program: without a server they must still open.</summary>
public sealed class SignInScreens : IClientModule
{
    /// <summary>
    /// Holds factories, not managers: each call makes a new manager for the system that is passed
    /// in.
    /// </summary>
    internal static Dictionary<UIControl, Func<UIControlSystem, BaseUIManager>> Managers { get; } = new()
    {
        [UIControl.ERROR_OOPS_PURCHASE] = static system => new ErrorOopsPurchaseGameManager(system),
        [UIControl.ERROR_OOPS_NETWORK] = static system => new ErrorOopsNetworkGameManager(system),
        [UIControl.NOTICE_APP_FORCE_UPDATE] = static system => new NoticeForceUpdateManager(system),
        [UIControl.NOTICE_APP_SUGGEST_UPDATE] = static system => new NoticeSuggestUpdateManager(system),
    };

    /// <summary>
    /// The names must match those by which the scenes are opened; PlainNotice shares its name
    /// through a constant.
    /// </summary>
    public void Register(World world)
    {
        var scenes = world.Scenes;
        scenes.Register("Msg_Oops_Network", node => Oops(node));
        scenes.Register("Msg_Oops_Purchase", OopsPurchase);
        scenes.Register("Msg_App_Force_Update", ForceUpdate);
        scenes.Register("Msg_App_Suggest_Update", SuggestUpdate);
        scenes.Register(PlainNotice.Key, Plain);
        scenes.Register("Msg_Network_Auto_Retry", node => new MsgNetworkAutoRetry(node).Build());
        scenes.Register("Canvas_InputIP", node => new InputIps(node).Build());
    }

    /// <summary>What happened in the player's words; below it the code that support asks for.</summary>
    private static CommonTipUI_OneButtonWithTitle Oops(Node node)
    {
        // The message and button are moved up to make room for the code line: the message ends at
        // 80 + 150 = 230, the button spans 242 to 334, and the code starts at 342.
        var view = TipKit.Question(node, Word("oops_title"), Word("oops_network"), Word("oops_ok"), shows: "kit/unplugged");
        view.Message.Node.At(306, 80, 468, 150);
        view.Ok!.Node.At(400, 242, 280, 92);
        var code = view.Panel.Paragraph("", 306, 342, 468, 44, Looks.Small with { Size = 18 }, Align.Middle);
        code.AlignY = AlignY.Middle;
        code.Color = Color.Hex(0xB08CF0);
        // textMessage is the code line here, not view.Message as in the other notices, so writing
        // to it leaves the player's explanation in place. This is also the one notice here that
        // sets pauseBGInGame.
        return new CommonTipUI_OneButtonWithTitle(node) { textMessage = code, antZoom = PanelKit.Zoom(node), pauseBGInGame = true };
    }

    private static CommonTipUI_OneButtonWithTitle OopsPurchase(Node node) =>
        Notice(node, TipKit.Question(node, Word("oops_title"), Word("oops_purchase"), Word("oops_ok"), shows: "kit/unplugged"));

    /// <summary>
    /// Built with close: false and a single button, unlike the purchase notice, which leaves that
    /// argument at its default.
    /// </summary>
    private static CommonTipUI_OneButtonWithTitle ForceUpdate(Node node) =>
        Notice(node, TipKit.Question(node, Word("update_title"), Word("update_force"), Word("update_ok"), close: false));

    /// <summary>
    /// Title and message start empty, and the message can be filled through textMessage; just the
    /// button has its word from the start.
    /// </summary>
    private static CommonTipUI_OneButtonWithTitle Plain(Node node)
    {
        var view = TipKit.Question(node, "", "", Word("notice_ok"), close: false);
        PanelKit.Deepen(node);
        return Notice(node, view);
    }

    /// <summary>
    /// Shared ending of the one-button notices whose own message is the text to be rewritten.
    /// </summary>
    private static CommonTipUI_OneButtonWithTitle Notice(Node node, TipView view) => new(node) { textMessage = view.Message, antZoom = PanelKit.Zoom(node) };

    /// <summary>
    /// The fifth text, update_later, gives the second button, so the two-button component is used
    /// and Notice cannot serve here.
    /// </summary>
    private static CommonTipUI_TwoButtonWithTitle SuggestUpdate(Node node)
    {
        var view = TipKit.Question(node, Word("update_title"), Word("update_suggest"), Word("update_ok"), Word("update_later"), close: false);
        return new CommonTipUI_TwoButtonWithTitle(node) { textMessage = view.Message, antZoom = PanelKit.Zoom(node) };
    }

    /// <summary>
    /// Adds the prefix that these texts share: "oops_title" looks up "signin_oops_title". Callers
    /// must pass the key without it.
    /// </summary>
    private static string Word(string key) => Wording.Of("signin_" + key);
}
