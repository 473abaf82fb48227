/*
 * Builds the nodes of one book at fixed places within 380 by 440 and ties a click on its
 * background to OnClick. The picture, count and completed mark get their values later, from
 * DataInit.
 */
namespace Kavora.Client;

public sealed partial class StampMainBookItem : Component
{
    public const float Width = 380;
    public const float Height = 440;

    /// <summary>Fills its object, which has the book's size.</summary>
    public StampMainBookItem(Node node)
        : base(node)
    {
        m_Background = node.Blank(0, 0, Width, Height);
        m_Background.Hit = true;
        m_Icon = node.Blank(76, 56, 240, 240);
        m_Text = node.Text("", 196, 334, Looks.Amount with { Size = 44 }, fit: 220);
        m_CompletedObj = BadgeKit.Check(node, 292, 296, 76).Node;
        m_OnBookClick = new RoundButton(node, m_Background);
        m_OnBookClick.AddClick(OnClick);
    }
}
