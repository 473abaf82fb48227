namespace Kavora.Client;

/// <summary>One entry of a long list: its kind, and the template that draws it. Any screen will do.</summary>
public class ReuseItemData(int rKindID, Template<Component> rObjPrefab)
{
    private readonly int _kindID = rKindID;
    private readonly Template<Component> _objPrefab = rObjPrefab;

    public int KindID() => _kindID;

    public Template<Component> ObjPrefab() => _objPrefab;
}
