namespace Kavora.Client;

/// <summary>One entry of a long list: its kind, and the template that draws it. Any screen will do.</summary>
public class ReuseItemData(int rKindID, Template<Component> rObjPrefab)
{
    private readonly int kindID = rKindID;
    private readonly Template<Component> objPrefab = rObjPrefab;

    public int KindID() => kindID;

    public Template<Component> ObjPrefab() => objPrefab;
}
