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
        Node.SiblingIndex = Node.Parent!.Children.Count - 1;
        var place = Node.LocalPosition;
        Move(place, new Vector2(0, 53));
        yield return Wait.Until(() => m_EasingMove.bIsFinish);
        Scale(Vector3.One, new Vector3(0, Large, Large), .25f);
        yield return Wait.Until(() => m_EasingScale.bIsFinish);
        ShowFace(true);
        Scale(new Vector3(0, Large, Large), new Vector3(Large), .25f);
        yield return Wait.Until(() => m_EasingScale.bIsFinish);
        yield return .3f;
        Move(Node.LocalPosition, place);
        Scale(new Vector3(Large), Vector3.One, .2f);
        yield return Wait.Until(() => m_EasingMove.bIsFinish && m_EasingScale.bIsFinish);
    }

    private void ShowFace(bool isOpen)
    {
        m_Background.Node.Active = !isOpen;
        m_StampItem.Node.Active = isOpen;
    }

    private void Move(Vector2 from, Vector2 to) => m_EasingMove.SetInformation(0, .2f, new Vector3(from, 0), new Vector3(to, 0), bAutoStart: true, bLoop: false);

    private void Scale(Vector3 from, Vector3 to, float seconds) => m_EasingScale.SetInformation(0, seconds, from, to, bAutoStart: true, bLoop: false);
}
