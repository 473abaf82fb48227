/*
 * Builds the panel of newly found stamps: a dark backdrop, a zooming frame with light behind its
 * content, a scrolling list, a text for the empty case and two buttons. The constructor only lays
 * things out and wires the clicks; DataInit later decides what is visible and fills the list. Most
 * parts are given two places, one for a wide panel of 980 by 620 and one for a tall one of 696 by
 * 930.
 */
using System.Globalization;

namespace Kavora.Client;

public sealed partial class StampHelperManager : BaseUI
{
    /// <summary>What the tiles hang on.</summary>
    public Node m_ScrollView;
    public Template<StampHelperItem> m_StampHelperItem;
    public Button m_CollectButton;
    public EasingScale m_EasingScale;
    public EasingColorAlpha m_EcaDark;

    private readonly Node _light;
    private readonly Label _none;

    public StampHelperManager(Node node)
        : base(node)
    {
        node.Fill();
        var dark = new Node(node, "dark").Fill();
        // Clear to the eye but still open to hits, over the whole screen.
        _ = new Image(dark, World.Art.White) { Color = Color.Clear, Hit = true };
        m_EcaDark = new EasingColorAlpha(dark) { bAutoWhite = false, colorTemp = Color.Black, actType = GamePauseSystem.ActType.HighestLevel };
        var zoom = new Node(node, "zoom").Fill();
        m_EasingScale = new EasingScale(zoom) { actType = GamePauseSystem.ActType.HighestLevel };
        var panel = new Node(zoom, "panel").Stands(new Place(150, 82, 980, 620), new Place(12, 190, 696, 930));
        var frame = panel.Bar("kit/panel-nineslice", 0, 0, 980, 620);
        frame.Node.Fill();
        frame.Hit = true;
        // A node of its own, so that DataInit can switch the light off when there are no records.
        _light = new Node(panel, "light").Stands(new Place(22, 22, 936, 576), new Place(22, 22, 652, 886));
        // The beams are 1200 across and the box at most 936 wide, so without the mask they would
        // spill over the frame.
        _ = new RectMask(_light);
        var shine = _light.Box("shine", 0, 0, 0, 0).Stands(new Place(468, 252, 0, 0), new Place(322, 414, 0, 0));
        EffectKit.WinLight(shine, 0, 0, 900, 760, .7f);
        EffectKit.WinBeams(shine, 0, 0, 1200, .5f);
        PanelKit.Ribbon(panel, "", 170, -58, 640, new Place(84, -56, 528, 120)).Says("stamps_found");
        PanelKit.Close(panel, OnCloseClick);

        var list = ListKit.Area(panel, 36, 80, 908, 410, 908, 410);
        list.Node.Stands(new Place(36, 80, 908, 410), new Place(6, 84, 676, 704));
        list.Vertical = true;
        // BuildGrid counts tile seats from the upper left corner, which GrowsDown sets up.
        m_ScrollView = list.Content.GrowsDown();
        m_StampHelperItem = new Template<StampHelperItem>(static copy => new StampHelperItem(copy), "tile");

        // Where nothing has come yet.
        _none = panel.Paragraph("", 0, 0, 1, 1, Looks.Row with { Size = 32 }, Align.Middle);
        // The words name the level from which stamps are found, read when the panel is built.
        _none.Says("stamps_none_new", BetStampMeter.LevelLimit.ToString(CultureInfo.InvariantCulture));
        _none.Node.Stands(new Place(140, 290, 700, 170), new Place(60, 480, 576, 260));
        _none.UnderAlbum();

        var album = ButtonKit.Long(panel, Tone.Purple, "", 220, 506, 260, 86, OnGoToAlbumClick).Says("stamps_album");
        album.Node.Stands(new Place(220, 506, 260, 86), new Place(60, 810, 270, 90));
        album.Node.Name = "Button_Album";
        m_CollectButton = ButtonKit.Long(panel, Tone.Green, "", 500, 506, 260, 86, OnCollectClick).Says("collect");
        m_CollectButton.Node.Stands(new Place(500, 506, 260, 86), new Place(366, 810, 270, 90));
    }
}
