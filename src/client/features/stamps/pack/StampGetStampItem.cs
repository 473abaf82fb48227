/*
 * Builds a card from a back and a face, of which ShowFace keeps exactly one active. DataInit fills
 * the face while the back shows, Open makes the card visible, and OpenShow plays the turn as a
 * routine of about 1.2 seconds that the caller has to wait for.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A card that shows its stamp when it is turned.</summary>
public sealed class StampGetStampItem : Component
{
    private const float Large = 1.5f;

    public Image m_Background;
    public StampItem m_StampItem;
    public EasingScale m_EasingScale;
    public EasingMove m_EasingMove;

    public StampGetStampItem(Node node)
        : base(node)
    {
        node.Sized(StampItem.Width, StampItem.Height);
        m_Background = node.Picture("stamps/card-back", 0, 0);
        m_StampItem = new StampItem(node.Box("face", 0, 0, StampItem.Width, StampItem.Height));
        m_EasingScale = new EasingScale(node) { actType = GamePauseSystem.ActType.HighestLevel };
        m_EasingMove = new EasingMove(node) { actType = GamePauseSystem.ActType.HighestLevel };
    }

    public void DataInit(Ts.StampRecord record)
    {
        ShowFace(false);
        m_StampItem.ShowRecord(record);
    }

    public void Open() => Node.Active = true;

    public IEnumerator<Wait> OpenShow()
    {
        // As the last sibling the card is drawn over its neighbours while it is enlarged.
        Node.SiblingIndex = Node.Parent!.Children.Count - 1;
        // Read before the first move, because the card must find its way back from (0, 53) at the
        // end.
        var place = Node.LocalPosition;
        m_EasingMove.From(place).To(new(0, 53), .2f);
        yield return Wait.Until(() => m_EasingMove.bIsFinish);
        // The card narrows to a width of 0, so the change from back to face below happens while
        // nothing of it can be seen.
        m_EasingScale.From(Vector2.One).To(new(0, Large), .25f);
        yield return Wait.Until(() => m_EasingScale.bIsFinish);
        ShowFace(true);
        m_EasingScale.From(new Vector2(0, Large)).To(new(Large), .25f);
        yield return Wait.Until(() => m_EasingScale.bIsFinish);
        yield return .3f;
        m_EasingMove.From(Node.LocalPosition).To(place, .2f);
        m_EasingScale.From(Large).To(1, .2f);
        yield return Wait.Until(() => m_EasingMove.bIsFinish && m_EasingScale.bIsFinish);
    }

    private void ShowFace(bool isOpen)
    {
        m_Background.Node.Active = !isOpen;
        m_StampItem.Node.Active = isOpen;
    }
}
