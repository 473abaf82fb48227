/*
 * Builds the settings screen: the player's row, three switches, three doors to other pages, the
 * accounts and the language window. The constructor fills the fields that OnCreated and the button
 * handlers rely on, so whatever they touch has to be made here. Most pieces get two places through
 * Stands or OnForm, the first for a wide screen and the second for an upright one.
 */
namespace Kavora.Client;

public partial class SettingPanel
{
    /// <summary>
    /// The columns fill the 980 wide panel evenly: 36 + 448 ends at 484, a gap of 12 leads to 496,
    /// and 496 + 448 = 944 leaves 36 at the right edge.
    /// </summary>
    private const float Left = 36;
    private const float Right = 496;
    private const float Cell = 448;

    public SettingPanel(Node node)
        : base(node)
    {
        var panel = PanelKit.Framed(node, "", 980, 614, new(696, 978));
        PanelKit.TitleOf(panel).Says("menu_settings");
        PanelKit.Close(panel, Btn_Close);
        Player(panel);
        onOffSpriteCurator = new LocalizedSpriteCurator(panel);
        // Both languages get the same pictures. They are entered under the plain name and under
        // the one with "_TW", so that a look-up finds one either way.
        foreach (string ending in (string[])["", "_TW"])
        {
            onOffSpriteCurator.Add(OnSpriteName + ending, World.Art["kit/switch-on"]);
            onOffSpriteCurator.Add(OffSpriteName + ending, World.Art["kit/switch-off"]);
        }

        imgSoundOnOff = Switch(panel, 0, "settings_sound", Btn_Sound);
        imgNotificationsOnOff = Switch(panel, 1, "settings_jackpot_news", Btn_JpNotifications);
        imgStampsNotificationsOnOff = Switch(panel, 2, "settings_stamp_news", Btn_StampsNotifications);
        // Index 3 opens the right column on a wide screen: 3 % 3 = 0 puts it at x 496, y 181.
        // Upright it is the fourth row, at y 214 + 3 * 88 = 478.
        Door(panel, 3, "settings_language", Btn_LanguageOpen);
        Door(panel, 4, "settings_contact", Btn_ContactUs);
        Door(panel, 5, "settings_privacy", Btn_PrivacyOpen);
        Accounts(RowKit.Dark(panel, 0, 0, 908, 126).Stands(new Place(Left, 448, 908, 126), new Place(Left, 742, 624, 208)));
        Languages(panel);
        webViewDark = PanelKit.Dim(new Node(node, "web-dark") { Active = false }, .7f).Node.Parent!;
        // Has to sit on the panel's own node, where Btn_ContactUs looks it up and counts on
        // finding it.
        _ = new TawkTo(node);
        antZoom = PanelKit.Zoom(node);
        // Stays last, because it searches the children and would miss those added later.
        new LocalizedPrefab(node).FindAllReferenceInChildren();
    }

    private void Player(Node panel)
    {
        var row = RowKit.Plate(panel, 0, 0, 908, 106).Stands(new Place(Left, 70, 908, 106), new Place(Left, 82, 624, 126));
        RowKit.Avatar(row, Avatars.Plain, 22, 5, 92).Picture = Avatars.Current;
        txtPlayerID = row.Text("", 134, 55, Looks.Name with { Face = Face.Gold, Size = 32 }, Align.Left, 400);
        var version = row.Text("", 876, 55, Looks.Small, Align.Right, 300);
        // Upright the row is too narrow for both texts on one line, so the version moves below the
        // player's number, from y 52 to 84.
        row.OnForm(upright =>
        {
            txtPlayerID.MoveTo(134, upright ? 44 : 52);
            version.MoveTo(upright ? 590 : 876, upright ? 84 : 52);
        });
        _ = new SettingPanelVersionInfoText(version.Node) { versionInfoText = new LocalizedText(version.Node) { text = version, strKey = "settings_version" } };
    }

    /// <summary>Two columns beside each other, upright one below the other.</summary>
    private static Node Place(Node cell, int index) =>
        cell.Stands(new Place(index < 3 ? Left : Right, 181 + index % 3 * 88, Cell, 86), new Place(Left, 214 + index * 88, 624, 84));

    /// <summary>
    /// The whole row is the button, not just the picture. The picture starts as "on" and is handed
    /// back so that OnSetButton can draw the true state.
    /// </summary>
    private static Image Switch(Node panel, int index, string key, Action change)
    {
        var row = Place(RowKit.Plate(panel, 0, 0, Cell, 86), index);
        // The text starts at 28 and has 286 to fill, so it ends at 314, short of the picture at
        // 322.
        row.Text("", 28, 41, Looks.Row with { Size = 30 }, Align.Left, 286).Says(key);
        var picture = row.Picture("kit/switch-on", 322, 12, 106);
        picture.Node.Stands(new Place(322, 12, 106, 59), new Place(490, 12, 106, 59));
        new Button(row, row.Get<Image>()).AddClick(change);
        return picture;
    }

    private static void Door(Node panel, int index, string key, Action open)
    {
        var button = ButtonKit.Long(panel, Tone.Purple, "", 0, 0, Cell, 86, open, 32).Says(key);
        Place(button.Node, index);
    }

    /// <summary>Accounts at other companies, where the machine has them, and the way to have one's own deleted.</summary>
    private void Accounts(Node row)
    {
        string title = App.Profile.StandInAccount is null ? "settings_account" : "settings_practice_accounts";
        var caption = row.Text("", 0, 0, Looks.Small with { Size = 22 }, fit: 580).Says(title);
        row.OnForm(upright => caption.MoveTo(upright ? 312 : 454, 25));
        var delete = ButtonKit.Long(row, Tone.Red, "", 0, 0, 250, 76, Btn_AccountDeleteOpen, 25).Says("settings_delete").Node;
        // Without other companies' accounts the delete button stands alone in the middle: 304 +
        // 150 = 454 is half of 908, and 162 + 150 = 312 half of 624. goApple stays null then,
        // which OnCreated allows for.
        if (!FacebookManager.CheckPlatform)
        {
            delete.Stands(new Place(304, 44, 300, 76), new Place(162, 80, 300, 76));
            return;
        }

        AccountButtons.Facebook(row).Stands(new Place(12, 44, 330, 76), new Place(10, 46, 312, 76));
        goApple = AccountButtons.Apple(row).Stands(new Place(346, 44, 296, 76), new Place(324, 46, 290, 76));
        // Wide, the three buttons share a line that ends at 646 + 250 = 896 of 908. Upright there
        // is room for two, and this one goes to a second line at y 124.
        delete.Stands(new Place(646, 44, 250, 76), new Place(162, 124, 300, 76));
    }

    private void Languages(Node panel)
    {
        // Far larger than the panel, so that a press anywhere beside the window lands here and
        // leads to LeaveLanguages.
        LanguageWindow_Dark = new Node(panel, "language-dark") { SizeDelta = new System.Numerics.Vector2(4000) };
        _ = new Image(LanguageWindow_Dark, World.Art.White) { Color = PanelKit.Dark.Fade(.86f), Hit = true };
        new Button(LanguageWindow_Dark).AddClick(LeaveLanguages);
        // Upright the window shrinks by 696 / 760, about 0.92, to the width of the upright panel.
        // The field must be set before Choice is called, which builds into it.
        LanguageWindow = new Node(panel, "language").Stands(new Place(110, 112, 760, 440), new Place(0, 290, 760, 440, 696 / 760f));
        LanguageWindow.Bar("kit/panel-nineslice", 0, 0, 760, 440).Hit = true;
        PanelKit.Ribbon(LanguageWindow, "", 60, -58, 640).Says("settings_language");
        PanelKit.Close(LanguageWindow, Btn_CloseLanguageWindow);
        LanguageWindow.OwlOnStage(380, 300, 184);
        imgEN_Btn = Choice("English", "Hello!", -1, Btn_LanguageEN);
        imgTW_Btn = Choice("中文", "你好！", 1, Btn_LanguageTW);
        listChooseButtonBackground = [World.Art["kit/button-gold"], World.Art["kit/button-purple"]];
    }

    /// <summary>The owl greets in each language over its button, so that everybody finds his own.</summary>
    /// <param name="side">-1 left of the owl, 1 right of her.</param>
    private Image Choice(string name, string greeting, int side, Action choose)
    {
        var words = TipKit.Bubble(LanguageWindow.Box("greeting", 380 + side * 118, 212, 0, 0), greeting, 0, 0, 236, 120);
        words.Look = words.Look with { Size = 54 };
        TipKit.SetAside(words, side * 74);
        // The buttons lie evenly about the middle at 380: the left one starts at 380 - 174 - 156 =
        // 50, the right one at 398 and ends at 710, which leaves 50 on either side of the 760.
        var button = ButtonKit.Long(LanguageWindow, Tone.Purple, name, 380 + side * 174 - 156, 304, 312, 94, choose, 40);
        button.Faces = new ButtonFaces();
        return button.Face!;
    }
}
