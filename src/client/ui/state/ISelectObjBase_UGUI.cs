namespace Kavora.Client;

/// <summary>One of several objects that the player picks from.</summary>
public abstract class ISelectObjBase_UGUI(Node node) : Component(node)
{
    /// <summary>The object's number among those to pick from.</summary>
    public int m_iObjNum { get; set; }

    /// <summary>What the object reveals.</summary>
    public int m_iObjResult { get; set; }

    [Scene] public Button m_btnObj = null!;

    public abstract void Init();
}
