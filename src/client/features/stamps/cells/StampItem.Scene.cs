namespace Kavora.Client;

public sealed partial class StampItem : Component
{
    public const float Width = 168;
    public const float Height = 202;

    private const int Ranks = 5;
    private static readonly Color Grey = Color.Hex(0x6F5BA8);

    /// <summary>Fills its object, which has the stamp's size.</summary>
    public StampItem(Node node, bool canPress = false)
        : base(node)
    {
        m_Background = node.Blank(0, 0, Width, Height);
        m_Icon_N = node.Blank(22, 16, 124, 138);
        m_Icon_G = node.Blank(29, 30, 110, 110);
        m_Rank_N = Stars(Color.White);
        m_Rank_G = Stars(Grey);
        m_StampName = node.Text("", 84, 169, new TextLook(18, Edge: 3.5f), fit: 126);
        if (canPress)
        {
            m_Button = new RoundButton(node, m_Background);
            m_Button.AddClick(OnClick);
            m_Background.Hit = true;
        }

        var news = BadgeKit.Word(node, "", 104, -8, 72, true).Says("stamps_new");
        m_NewIcon = news.Node.Parent;
        m_NumIcon = node.Picture("kit/badge", 112, -6, 56).Node;
        m_Amount = node.Text("", 140, 21, new TextLook(20, Edge: 3, Line: 0x73080F), fit: 50);
    }

    /// <summary>One row for each rank.</summary>
    private Node[] Stars(Color color)
    {
        const float Size = 24;
        var rows = new Node[Ranks];
        for (int i = 0; i < Ranks; i++)
        {
            int stars = i + 1;
            rows[i] = Node.Box("rank", (Width - stars * Size) / 2, 130, stars * Size, Size);
            for (int star = 0; star < stars; star++)
            {
                rows[i].Picture("kit/star", star * Size, 0, Size).Color = color;
            }
        }

        return rows;
    }
}
