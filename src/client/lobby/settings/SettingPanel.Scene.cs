namespace Kavora.Client;

public partial class SettingPanel
{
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
        foreach (string ending in (string[])["", "_TW"])
        {
            onOffSpriteCurator.Add(_onSpriteName + ending, World.Art["kit/switch-on"]);
            onOffSpriteCurator.Add(_offSpriteName + ending, World.Art["kit/switch-off"]);
        }

        imgSoundOnOff = Switch(panel, 0, "settings_sound", Btn_Sound);
        imgNotificationsOnOff = Switch(panel, 1, "settings_jackpot_news", Btn_JpNotifications);
        imgStampsNotificationsOnOff = Switch(panel, 2, "settings_stamp_news", Btn_StampsNotifications);
        Accounts(Place(RowKit.Dark(panel, 0, 0, Cell, 86), 3));
        Door(panel, 4, "settings_language", Btn_LanguageOpen);
        Door(panel, 5, "settings_contact", Btn_ContactUs);
        Door(panel, 6, "settings_privacy", Btn_PrivacyOpen);
        Door(panel, 7, "settings_delete", Btn_AccountDeleteOpen);
        Languages(panel);
        webViewDark = PanelKit.Dim(new Node(node, "web-dark") { Active = false }, .7f).Node.Parent!;
        _ = new TawkTo(node);
        antZoom = PanelKit.Zoom(node);
    }

    private void Player(Node panel)
    {
        var row = RowKit.Plate(panel, 0, 0, 908, 112).Stands(new Place(Left, 78, 908, 112), new Place(Left, 82, 624, 126));
        RowKit.Avatar(row, "kit/owl", 22, 8, 92);
        txtPlayerID = row.Text("", 134, 55, Looks.Name with { Face = Face.Gold, Size = 32 }, Align.Left, 400);
        var version = row.Text("", 876, 55, Looks.Small, Align.Right, 300);
        row.OnForm(upright =>
        {
            txtPlayerID.MoveTo(134, upright ? 44 : 55);
            version.MoveTo(upright ? 590 : 876, upright ? 84 : 55);
        });
        _ = new SettingPanelVersionInfoText(version.Node) { versionInfoText = new LocalizedText(version.Node) { text = version, strKey = "settings_version" } };
    }

    /// <summary>Two columns beside each other, upright one below the other.</summary>
    private static Node Place(Node cell, int index)
    {
        float wide = 202 + index % 4 * 94;
        return cell.Stands(new Place(index < 4 ? Left : Right, wide, Cell, 86), new Place(Left, 220 + index * 90, 624, 84));
    }

    private static Image Switch(Node panel, int index, string key, Action change)
    {
        var row = Place(RowKit.Plate(panel, 0, 0, Cell, 86), index);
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

    /// <summary>Accounts at other companies, where the machine has them; the house's name elsewhere.</summary>
    private static void Accounts(Node row)
    {
        if (!FacebookManager.CheckPlatform)
        {
            row.TextInside("KAVORA", Looks.Name with { Face = Face.Gold, Size = 30 }, 20, .48f);
            return;
        }

        AccountButtons.Facebook(row, 12, 9, 208, 66);
        AccountButtons.Apple(row, 228, 9, 208, 66);
    }

    private void Languages(Node panel)
    {
        LanguageWindow_Dark = new Node(panel, "language-dark") { SizeDelta = new System.Numerics.Vector2(4000) };
        _ = new Image(LanguageWindow_Dark, World.Art.White) { Color = Color.Hex(0x12062E, .55f), Hit = true };
        new Button(LanguageWindow_Dark).AddClick(Btn_CloseLanguageWindow);
        LanguageWindow = RowKit.Plate(panel, 0, 0, 480, 250).Stands(new Place(250, 190, 480, 250), new Place(108, 380, 480, 250));
        LanguageWindow.Text("", 240, 44, Looks.Name with { Size = 34 }, fit: 420).Says("settings_language");
        imgEN_Btn = Choice("English", 24, Btn_LanguageEN);
        imgTW_Btn = Choice("中文", 250, Btn_LanguageTW);
        listChooseButtonBackground = [World.Art["kit/button-gold"], World.Art["kit/button-purple"]];
    }

    private Image Choice(string name, float x, Action choose)
    {
        var button = ButtonKit.Long(LanguageWindow, Tone.Purple, name, x, 110, 206, 92, choose, 34);
        button.Faces = new ButtonFaces();
        return button.Face!;
    }
}
