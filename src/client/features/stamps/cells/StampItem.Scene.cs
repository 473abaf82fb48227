/*
 * Builds the parts of one stamp cell: frames for its pictures, a shade, white and grey star rows,
 * the name and the badges for new stamps and for the count. The stamp's own pictures, name and
 * count are still blank when the constructor ends.
 */
namespace Kavora.Client;

public sealed partial class StampItem : Component
{
    public const float Width = 168;
    public const float Height = 202;

    private const int Ranks = 5;
    private static readonly Color Grey = Color.Hex(0x6F5BA8);
    private readonly Node _shade;

    /// <summary>Fills its object, which has the stamp's size.</summary>
    public StampItem(Node node, bool canPress = false)
        : base(node)
    {
        m_Background = node.Blank(0, 0, Width, Height);
        m_Icon_N = node.Blank(23, 11, 122, 136);
        _shade = new StampShade(node.Box("shade", 23, 11, 122, 136), m_Icon_N).Node;
        m_Icon_G = node.Blank(104, 18, 42, 42);
        m_Rank_N = Stars(Color.White);
        m_Rank_G = Stars(Grey);
        m_StampName = node.Paragraph("", 18, 142, 132, 38, new TextLook(17.5f, Edge: 3.5f), Align.Middle);
        (m_StampName.AlignY, m_StampName.LineSpacing) = (AlignY.Middle, -5);
        // Without canPress no button is made here, and the background is not set to take hits.
        if (canPress)
        {
            m_Button = new RoundButton(node, m_Background);
            m_Button.AddClick(OnClick);
            m_Background.Hit = true;
        }

        var news = BadgeKit.Word(node, "", 104, -8, 72, true).Says("stamps_new");
        // Word hands back the label; its parent is kept, so that the badge is switched together
        // with its word.
        m_NewIcon = news.Node.Parent;
        m_NumIcon = node.Picture("kit/badge", 112, -6, 56).Node;
        m_Amount = node.Text("", 140, 21, new TextLook(20, Edge: 3, Line: 0x73080F), fit: 50);
    }

    /// <summary>The stamp's stars, one row for each rank.</summary>
    private Node[] Stars(Color color)
    {
        const float Size = 24;
        var rows = new Node[Ranks];
        for (int i = 0; i < Ranks; i++)
        {
            int stars = i + 1;
            // Centres the row in the cell: three stars are 72 wide and start at (168 - 72) / 2 =
            // 48. The five rows overlap at the same height, so they are meant to be shown one at a
            // time.
            rows[i] = Node.Box("rank", (Width - stars * Size) / 2, 119, stars * Size, Size);
            for (int star = 0; star < stars; star++)
            {
                rows[i].Picture("kit/star", star * Size, 0, Size).Color = color;
            }
        }

        return rows;
    }
}
