namespace Kavora.Client;

/// <summary>One entry of a long list: its kind, and the template that draws it.</summary>
public class ReuseItemData(int rKindID, Template<ReuseItem> rObjPrefab)
{
    private readonly int kindID = rKindID;
    private readonly Template<ReuseItem> objPrefab = rObjPrefab;

    public int KindID() => kindID;

    public Template<ReuseItem> ObjPrefab() => objPrefab;
}
