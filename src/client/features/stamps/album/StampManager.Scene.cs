/*
 * Builds the whole album screen in one constructor: the cover, the shelf of books, the page of
 * stamps, the panel for a single stamp, the lucky spin and the menu. Each page is a node of its
 * own that fills the screen, so it can be switched as a whole, and the clicks are tied here to the
 * handlers in the other parts of the class. Much is left blank on purpose: pictures, numbers and
 * rewards are set when a page is opened, and books and stamp cells are copied from templates only
 * then.
 */
using System.Numerics;

namespace Kavora.Client;

public sealed partial class StampManager : BaseUI
{
    public Node m_MainLobbyObj;
    public Image m_Background;
    public Image m_Title;
    public Image m_Book;
    public Image m_BackgroundBar;
    public Label m_StampNumber;

    public Node m_MainBookListObj;
    public Image m_MainBookBackgroundBar;
    public Image m_MainBookTitle;
    public Label m_MainBookCoinText;
    /// <summary>
    /// MainBookItemInit takes one copy for each set, and those copies are destroyed when the player
    /// goes back to the cover.
    /// </summary>
    public Template<StampMainBookItem> m_MainBookItem;
    public Node m_MainBookItemTable;

    public Node m_MainStampObj;
    public Node m_SpampItemTable;
    public Button m_SpampNextButton;
    public Button m_SpampBackButton;
    public Image m_StampIcon;
    public Label m_StampRewardText;
    /// <summary>
    /// MakeCells takes m_StampNumberMax copies, which stay and are filled again for each book.
    /// </summary>
    public Template<StampItem> m_StampItem;

    public Node m_StampInfoObj;
    public StampItem m_StampInfoItem;
    public Button m_StampInfoNextButton;
    public Button m_StampInfoBackButton;
    public Label m_StampSerialNum;
    /// <summary>
    /// This and the next are the golden faces that mark the chosen tab, not the buttons that take
    /// the click.
    /// </summary>
    public Node m_StampInfoMainButtonObj;
    public Node m_StampInfoHowToButtonObj;
    public Node m_StampInfoHowToNoGetObj;
    public Node m_StampInfoMainObj;
    public Node m_StampInfoHowToObj;
    public Node m_StampInfoHowToCommonObj;
    public Node m_StampInfoHowToRareObj;
    public Node m_StampInfoHowToLuckyObj;

    public Node m_MenuObj;
    public Node m_MenuListObj;
    public StampMenuWindow m_StampMenuWindow;
    public Node m_SlotGameObj;
    public StampMiniGameSlot m_StampMiniGameSlot;
    public Node m_RedBallObj;
    public Label m_RedBallText;
    public SoundSysStamp mSoundSysStamp;

    private readonly Node _ground;
    private readonly Node _luckySpin;
    private readonly Label _albumPays;
    /// <summary>
    /// Active only for a stamp the player owns, so a missing one is shown without the light.
    /// </summary>
    private readonly Node _shine;

    /// <summary>What the open book brings.</summary>
    private readonly Image _bookPays;

    /// <summary>Behind the last book lies what all of them bring. Before the first one waits the owl.</summary>
    private readonly Node _treasure;

    public StampManager(Node node)
        : base(node)
    {
        node.Fill();
        PageKit.Appears(node);
        // Must exist before the lucky spin is built further down, which is handed this same
        // object.
        mSoundSysStamp = new SoundSysStamp(new Node(node, "sounds"));
        _ground = new Node(node, "ground").Fill();
        _ = new Image(new Node(_ground, "night").Fill(), World.Art.White) { Color = Color.Hex(0x14246A), Hit = true };
        m_Background = _ground.Blank(0, 0, 1280, 720, "sky");
        m_Background.Node.Window = WindowFit.Covers;
        m_Background.Node.Fill();

        m_MainLobbyObj = new Node(node, "cover").Fill();
        EffectKit.Rays(m_MainLobbyObj, 640, 350, 760, .5f);
        m_Book = m_MainLobbyObj.Blank(425, 126, 430, 450, "book");
        m_Book.Hit = true;
        // The book and the green button below share one handler, so both ways lead to the same
        // page.
        new RoundButton(m_Book.Node, m_Book).AddClick(OnBookListPageClick);
        m_Title = Ribbon(m_MainLobbyObj, "stamps_title", 660);
        m_BackgroundBar = m_MainLobbyObj.Blank(480, 612, 320, 84, "number");
        m_StampNumber = m_MainLobbyObj.Text("", 640, 652, Looks.Amount with { Size = 44 }, fit: 250);
        ButtonKit.Long(m_MainLobbyObj, Tone.Green, "", 920, 594, 250, 94, OnBookListPageClick).Says("stamps_open").Node.Name = "Button_Books";
        EffectKit.Sparkle(m_MainLobbyObj, 470, 190, 60);
        EffectKit.Sparkle(m_MainLobbyObj, 812, 480, 70);
        _luckySpin = LuckySpin(m_MainLobbyObj);
        m_RedBallText = BadgeKit.Count(_luckySpin, 160, -6, 0, 62);
        // The badge helper returns only the label. Its parent is kept as well, so that the whole
        // badge can be switched and not just its number.
        m_RedBallObj = m_RedBallText.Node.Parent!;
        EffectKit.WinLight(m_MainLobbyObj, 1060, 330, 420, 380, .7f);
        m_MainLobbyObj.Picture(TreasureKit.Greatest, 920, 206, 280);
        m_MainLobbyObj.Text("", 1060, 452, Looks.Name with { Size = 26 }, fit: 330).Says("stamps_whole_album");
        _albumPays = m_MainLobbyObj.Text("", 1060, 496, Looks.Amount with { Size = 44 }, fit: 330);

        m_MainBookListObj = new Node(node, "books").Fill();
        var books = ListKit.Area(m_MainBookListObj, 0, 118, 1280, 480, 1280, 480);
        books.Horizontal = true;
        // Sizes the books anew as the list moves. Before any book is made, MoveCheck walks an
        // empty list and changes nothing.
        books.AddListener(_ => MoveCheck());
        m_MainBookItemTable = books.Content;
        // With the pivot on the left edge, the width that BookListInit sets grows to the right
        // only, and the books' places count from that edge.
        m_MainBookItemTable.Pivot = new Vector2(0, .5f);
        // On a canvas of 1280 the first book has its centre at 640 and its left edge at 450, so
        // the owl at 230 stands in the free space before it.
        m_MainBookItemTable.Owl(0, 0, 300).Node.LocalPosition = new Vector2(230, -50);
        // Its place here is provisional: the row's length depends on the number of sets, so
        // BookListInit moves it to 220 before the right end.
        _treasure = m_MainBookItemTable.Picture(TreasureKit.Greatest, 0, 0, 340).Node;
        // The copy gets its size before the book is built on it, because the book's parts are
        // placed within exactly that size.
        m_MainBookItem = new Template<StampMainBookItem>(static copy => new StampMainBookItem(copy.Sized(StampMainBookItem.Width, StampMainBookItem.Height)),
            "book");
        m_MainBookTitle = Ribbon(m_MainBookListObj, "stamps_books", 600);
        m_MainBookBackgroundBar = m_MainBookListObj.Blank(260, 616, 760, 84, "bar");
        m_MainBookListObj.Picture("kit/coin", 284, 624, 66);
        m_MainBookCoinText = m_MainBookListObj.Text("", 660, 656, Looks.Amount with { Size = 40 }, fit: 560);
        Back(m_MainBookListObj, OnMainPageBackClick);

        m_MainStampObj = new Node(node, "stamps").Fill();
        // A point without size, from which the cells are counted. Six columns 191 apart run from
        // 162 to 1117, which puts the row's middle close to 640.
        m_SpampItemTable = m_MainStampObj.Box("cells", 162, 232, 0, 0);
        m_StampItem = new Template<StampItem>(static copy => new StampItem(copy.Sized(StampItem.Width, StampItem.Height), true), "stamp");
        var icon = m_MainStampObj.Box("logo", 180, 62, 0, 0);
        // The scale sits on the outer node because StampInit gives the picture inside its native
        // size. A logo 500 wide is thus shown 210 wide, whatever the picture's own size is set to.
        icon.Scale = new Vector2(.42f);
        m_StampIcon = new Image(new Node(icon, "picture"), World.Art.White) { Color = Color.Clear };
        RowKit.Dark(m_MainStampObj, 250, 26, 780, 72);
        m_StampRewardText = m_MainStampObj.Text("", 640, 61, Looks.Amount with { Size = 32 }, fit: 720);
        m_SpampBackButton = Arrow(m_MainStampObj, false, 2, 300, OnBackPageClick);
        m_SpampNextButton = Arrow(m_MainStampObj, true, 1212, 300, OnNextPageClick);
        EffectKit.WinLight(m_MainStampObj, 640, 656, 560, 200, .8f);
        // The picture is only a start value; StampInit picks another by the size of the book's
        // reward.
        _bookPays = new FittedImage(m_MainStampObj.Box("pays", 550, 586, 180, 128), World.Art[TreasureKit.Greatest]);
        Back(m_MainStampObj, OnBackBookListClick);

        // Hangs on the root and not on a page, so one button serves them all.
        var close = ButtonKit.Round(node, "kit/close", 1184, 16, 76, PressClose).Node;
        (close.Name, close.Aside) = ("Button_Close", 1);
        (m_MenuObj, m_MenuListObj) = Menu(m_MainLobbyObj);

        m_StampInfoObj = new Node(node, "stamp-info").Fill();
        var panel = PanelKit.Framed(m_StampInfoObj, "", 860, 540, owl: false);
        PanelKit.TitleOf(panel).Says("stamps_stamp");
        PanelKit.Close(panel, OnStampInfoCloseClick);
        _shine = panel.Box("shine", 24, 22, 812, 484);
        // The light is 760 across but its box only 484 high, so it is cut off at the box's edges.
        _ = new RectMask(_shine);
        // The box starts at (24, 22), so (190, 262) within it is (214, 284) on the panel: the
        // middle of the stamp below. Move both together.
        EffectKit.WinShine(_shine, 190, 262, 760);
        // Taking off half the width and height turns the wanted middle (214, 284) into the corner
        // that Box expects, so another stamp size keeps the middle.
        var cell = panel.Box("stamp", 214 - StampItem.Width / 2, 284 - StampItem.Height / 2, StampItem.Width, StampItem.Height);
        (cell.Scale, cell.Angle) = (new Vector2(2), 3);
        m_StampInfoItem = new StampItem(cell);
        m_StampSerialNum = panel.Text("", 790, 96, Looks.Amount with { Size = 40 }, Align.Right, 120);
        panel.Owl(652, 364, 150);
        (m_StampInfoMainButtonObj, m_StampInfoMainObj) = Tab(panel, 400, "stamps_about", OnStampInfoMainClick);
        (m_StampInfoHowToButtonObj, m_StampInfoHowToObj) = Tab(panel, 596, "stamps_how_to", OnStampInfoHowToClick);
        Says(m_StampInfoMainObj, "stamps_about_text");
        // Lies inside the first tab's content despite its name, so it is seen only there, and only
        // while the stamp's amount is 0.
        m_StampInfoHowToNoGetObj = RowKit.Dark(m_StampInfoMainObj, 16, 170, 236, 84);
        var missing = m_StampInfoHowToNoGetObj.Paragraph("", 12, 8, 212, 68, Looks.Row with { Size = 24 }, Align.Middle);
        missing.AlignY = AlignY.Middle;
        missing.Says("stamps_missing");
        // This and the next two bubbles lie on the same spot; StampInfoHowToShowCheck picks one by
        // the stamp's quality.
        m_StampInfoHowToCommonObj = Says(m_StampInfoHowToObj, "stamps_how_common");
        m_StampInfoHowToRareObj = Says(m_StampInfoHowToObj, "stamps_how_rare");
        m_StampInfoHowToLuckyObj = Says(m_StampInfoHowToObj, "stamps_how_lucky");
        // The panel is 860 wide and an arrow 66, so -30 on the left and 824 on the right let each
        // arrow stick out by 30.
        m_StampInfoBackButton = Arrow(panel, false, -30, 240, OnStampInfoBackClick);
        m_StampInfoNextButton = Arrow(panel, true, 824, 240, OnStampInfoNextClick);

        m_SlotGameObj = new Node(node, "lucky-spin").Fill();
        m_StampMiniGameSlot = new StampMiniGameSlot(m_SlotGameObj, mSoundSysStamp, OnSlotGameToRulesClick);
        m_StampMenuWindow = new StampMenuWindow(new Node(node, "windows").Fill());
        // Comes after the pages are built, since the array takes the nodes as they are at this
        // moment.
        Array.ForEach([m_MainLobbyObj, m_MainBookListObj, m_MainStampObj], PageKit.Turns);
        PanelKit.Zoom(m_StampInfoObj);
    }

    /// <summary>
    /// Centres the ribbon on a page 1280 wide: a width of 660 starts at 310 and leaves 440 for the
    /// words. The image is returned blank so that the caller can give it a picture later.
    /// </summary>
    private static Image Ribbon(Node page, string title, float width)
    {
        var ribbon = page.Blank(640 - width / 2, 10, width, 112, "title");
        page.Text("", 640, 60, Looks.PanelTitle with { Size = 50 }, fit: width - 220).Says(title);
        return ribbon;
    }

    /// <summary>
    /// Each page gets its own button with its own action: the shelf goes back to the cover, the
    /// stamps go back to the shelf.
    /// </summary>
    private static void Back(Node page, Action click)
    {
        var back = ButtonKit.Round(page, "kit/arrow-left", 20, 20, 70, click).Node;
        (back.Name, back.Aside) = (AndroidReturnKeyManager.Back, -1);
    }

    private static Button Arrow(Node on, bool isNext, float x, float y, Action click)
    {
        var arrow = ButtonKit.Round(on, isNext ? "kit/arrow-right" : "kit/arrow-left", x, y, 66, click);
        arrow.Node.Name = isNext ? "Button_Next" : "Button_Previous";
        return arrow;
    }

    private static Node Says(Node on, string text)
    {
        var words = TipKit.Bubble(on, "", 200, 158, 400, 142).Says(text);
        // The copy made by "with" changes the size for this text alone.
        words.Look = words.Look with { Size = 29 };
        var bubble = words.Node.Parent!;
        // The pointer is found by name in the bubble that TipKit builds. If that child were
        // renamed or left out, the constructor would throw here.
        bubble.Child("tip-point")!.X = 320;
        return bubble;
    }

    /// <summary>A quiet button that turns golden while its text is shown.</summary>
    private static (Node Chosen, Node Content) Tab(Node panel, float x, string word, Action click)
    {
        ButtonKit.Long(panel, Tone.Purple, "", x, 128, 188, 66, click, 24).Says(word);
        // Has the same place and size as the purple button, so it covers it when ShowTab turns it
        // on. Change both rectangles together.
        var chosen = panel.Bar("kit/button-gold", x, 128, 188, 66).Node;
        chosen.TextInside("", new TextLook(24, Edge: 4), 16, .45f).Says(word);
        // Both tabs get the same rectangle for their content, so ShowTab has to keep exactly one
        // of them active.
        return (chosen, panel.Box("text", 400, 210, 400, 270));
    }

    private Node LuckySpin(Node page)
    {
        var entry = page.Box("Button_LuckySpin", 100, 210, 220, 290);
        var face = entry.Picture("kit/wheel", 10, 0, 200);
        face.Hit = true;
        entry.Picture("stamps/pack-lucky", 64, 38, 92);
        var plate = entry.Bar("kit/button-purple", 0, 206, 220, 70);
        plate.Hit = true;
        var word = plate.Node;
        word.TextInside("", new TextLook(28, Edge: 5), 20, .45f).Says("stamps_lucky_spin");
        // The button sits on the entry, the parent of both the wheel and the plate, and not on one
        // of the two pictures.
        new RoundButton(entry, face).AddClick(OnSlotGameClick);
        return entry;
    }

    private (Node Button, Node List) Menu(Node page)
    {
        var button = ButtonKit.Round(page, "kit/menu", 22, 18, 72, OnMenuOpenClick).Node;
        (button.Name, button.Aside) = ("Button_Menu", -1);
        var list = new Node(page, "menu").Fill();
        // Invisible but open to hits and as large as the page, so a click beside the panel closes
        // the menu.
        var outside = new Image(new Node(list, AndroidReturnKeyManager.Beside).Fill(), World.Art.White) { Color = Color.Clear, Hit = true };
        new Button(outside.Node).AddClick(() => OnMenuCloseClick(true));
        // The panel takes hits itself, so a click between its buttons does not land on the closing
        // image around it.
        var panel = list.Bar("kit/panel-nineslice", 16, 14, 300, 290);
        (panel.Hit, panel.Node.Aside) = (true, -1);
        // The buttons follow each other every 78: 30, 108, 186. The last ends at 256 of 290, so a
        // fourth would need a taller panel.
        ButtonKit.Long(panel.Node, Tone.Purple, "", 32, 30, 236, 70, OnMenuReulesClick, 28).Says("stamps_rules");
        ButtonKit.Long(panel.Node, Tone.Purple, "", 32, 108, 236, 70, OnMenuPrizesClick, 28).Says("stamps_prizes");
        ButtonKit.Long(panel.Node, Tone.Purple, "", 32, 186, 236, 70, OnMenuHistoryClick, 28).Says("stamps_history");
        return (button, list);
    }
}
