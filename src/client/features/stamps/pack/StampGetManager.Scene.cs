/*
 * Builds the scene in which a pack is opened and its stamps are shown. One table of 1280 by 720
 * carries three pages: the closed pack, the found stamps, and the reward for a completed set;
 * cards, album and collect buttons and the close button lie beside them on the table. Much of it
 * has two places, the first for a wide screen and the second for an upright one. The constructor
 * only builds and attaches handlers; the light, the burst and the buttons below the cards start
 * out unseen.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class StampGetManager : BaseUI
{
    public Node m_StampPackageObj;
    public Figure m_StampPackageTitleSA;
    public Figure m_StampPackageArrowSA;
    public Figure m_StampPackageCommom;
    public Figure m_StampPackageLucky;
    public Label m_StampPackageText;
    public Button m_StampPackageOpenButton;
    public Node m_FxOpen;
    public Node m_StampStampObj;
    public Figure m_StampStampTitleSA;
    public Label m_StampStampText;

    /// <summary>What can be pressed once all cards are open.</summary>
    public Node m_StampStampButton;
    public Node m_StampCompeleObj;
    public Image m_StampCompeleLogo;
    public Label m_StampCompeleCoins;
    public Button m_StampCompeleCollectButton;
    public EasingScale m_TableEasingScale;
    public Node m_StampTable;
    public Template<StampGetStampItem> m_StampItemObj;
    public Button m_CloseButton;
    public SoundSysStampGet mSoundSysStampGet;

    /// <summary>The title stands higher upright, where cards and packs are larger.</summary>
    private const float TitleUpright = 4;

    /// <summary>Night and gold light behind the table.</summary>
    private readonly Node _glow;

    public StampGetManager(Node node)
        : base(node)
    {
        node.Fill();
        mSoundSysStampGet = new SoundSysStampGet(new Node(node, "sounds"));
        // Lies outside the table, so it is not scaled along with it, and starts fully transparent.
        _glow = new Node(node, "glow") { Alpha = 0 };
        PanelKit.Dim(_glow, .84f);
        RewardKit.Light(_glow);
        var table = new Node(node, "table") { SizeDelta = new Vector2(1280, 720) };
        m_TableEasingScale = new EasingScale(table) { actType = GamePauseSystem.ActType.HighestLevel };

        m_StampPackageObj = new Node(table, "pack").Fill();
        m_StampPackageTitleSA = Title(m_StampPackageObj, "stamps_new_pack", TitleUpright);
        m_StampPackageText = Caption(m_StampPackageObj);
        // Upright, the pack, arrow and button grow together by 1.4. The offset of -256 keeps them
        // centred: 640 * 1.4 - 256 = 640.
        var show = m_StampPackageObj.Box("show", 0, 0, 1280, 720).Stands(new Place(0, 0, 1280, 720), new Place(-256, -154, 1280, 720, 1.4f));
        m_StampPackageCommom = Pack(show, "stamps/pack-common");
        // Stands at the same point as the common pack, so showing both would draw one over the
        // other.
        m_StampPackageLucky = Pack(show, "stamps/pack-lucky");
        var arrow = Group(show, "arrow", 640, 548);
        arrow.Picture("kit/rise-gold", -32, -36, 64).Node.Angle = 180;
        m_StampPackageArrowSA = new Figure(arrow, StampClips.Arrow);
        m_StampPackageOpenButton = ButtonKit.Long(show, Tone.Green, "", 490, 600, 300, 96, OnStampPackageClick, carriesOn: true)
            .Says("stamps_open");
        m_StampPackageOpenButton.Node.Name = "Button_OpenPack";
        m_FxOpen = Group(show, "burst", 640, 370);
        // Off from the start, so the coins do not fly before the pack is opened.
        m_FxOpen.Active = false;
        EffectKit.CoinFountain(m_FxOpen, 0, 0, 16);

        m_StampStampObj = new Node(table, "stamps").Fill();
        m_StampStampTitleSA = Title(m_StampStampObj, "stamps_found", TitleUpright);
        m_StampStampText = Caption(m_StampStampObj);

        m_StampTable = Group(table, "cards", 640, 376);
        // The cards have no fixed places here; PlaceCards is handed over to set them for the form
        // of the screen.
        m_StampTable.OnForm(PlaceCards);
        m_StampItemObj = new Template<StampGetStampItem>(static copy => new StampGetStampItem(copy), "card");
        // Begins switched off as a whole, so both buttons appear together and neither can be
        // pressed too early.
        m_StampStampButton = new Node(table, "buttons") { Active = false }.Fill();
        var album = ButtonKit.Long(m_StampStampButton, Tone.Purple, "", 374, 600, 250, 92, OnGoToAlbumClick).Says("stamps_album");
        // Upright, the buttons are 1.28 times as large, 320 wide instead of 250. From 306 to 626
        // and from 654 to 974 they still lie evenly around the middle, 640.
        album.Node.Stands(new Place(374, 600, 250, 92), new Place(306, 630, 250, 92, 1.28f)).Name = "Button_Album";
        var take = ButtonKit.Long(m_StampStampButton, Tone.Green, "", 656, 600, 250, 92, OnCloseClick, carriesOn: true).Says("collect");
        take.Node.Stands(new Place(656, 600, 250, 92), new Place(654, 630, 250, 92, 1.28f)).Name = "Button_Take";

        m_StampCompeleObj = new Node(table, "complete").Fill();
        // Passes 84 for the upright place too, so this title stays where it is, above the coins
        // and the chest.
        Title(m_StampCompeleObj, "stamps_complete", 84);
        m_StampCompeleObj.Picture("kit/coin-pile", 300, 326, 330);
        m_StampCompeleObj.Picture("kit/coin-pile", 650, 326, 330);
        m_StampCompeleObj.Picture("kit/chest", 484, 320, 312);
        // Starts white and fully clear, so nothing is seen here until both a picture and a colour
        // are set.
        m_StampCompeleLogo = new Image(Group(m_StampCompeleObj, "logo", 640, 236), World.Art.White) { Color = Color.Clear };
        m_StampCompeleCoins = m_StampCompeleObj.Text("", 640, 539, Looks.BigReward with { Size = 110 }, fit: 680);
        m_StampCompeleCollectButton = ButtonKit.Long(m_StampCompeleObj, Tone.Green, "", 490, 606, 300, 98, OnSendCollectClick, carriesOn: true)
            .Says("collect");
        EffectKit.Confetti(m_StampCompeleObj, 22);

        m_CloseButton = ButtonKit.Round(table, "kit/close", 1010, 40, 76, OnCloseClick);
        m_CloseButton.Node.Name = "Button_Close";
        // The upright place has a negative height, above the table's own edge, which uses the
        // extra room of a tall screen.
        m_CloseButton.Node.Stands(new Place(1010, 40, 76, 76), new Place(910, -130, 76, 76));
    }

    /// <summary>
    /// Makes a node without size that serves as a centre: children are placed around it with
    /// negative offsets, and scaling or turning acts about that point.
    /// </summary>
    private static Node Group(Node on, string name, float x, float y) => on.Box(name, x, y, 0, 0);

    /// <summary>What has come, below the title.</summary>
    private static Label Caption(Node on)
    {
        var caption = on.Text("", 640, 172, Looks.PanelTitle with { Size = 42 }, fit: 680);
        // Follows the title: upright that one rises by 80, from 84 to 4, and the caption by 76,
        // from 172 to 96.
        on.OnForm(upright => caption.MoveTo(640, upright ? 96 : 172));
        return caption;
    }

    /// <summary>
    /// The ribbon is 640 wide and begins at -320, so the title clip scales it about its middle.
    /// </summary>
    private static Figure Title(Node on, string text, float upright)
    {
        var title = Group(on, "title", 640, 84).Stands(new Place(640, 84, 0, 0), new Place(640, upright, 0, 0));
        PanelKit.Ribbon(title, "", -320, -56, 640).Says(text);
        return new Figure(title, StampClips.Title, "01", false);
    }

    private static Figure Pack(Node on, string picture)
    {
        var pack = Group(on, "pack", 640, 370);
        // Half of the picture's width of 220 lies on each side of the point, so the shaking in
        // StampClips.Pack turns it about its middle line.
        pack.Picture(picture, -110, -150, 220);
        return new Figure(pack, StampClips.Pack);
    }
}
