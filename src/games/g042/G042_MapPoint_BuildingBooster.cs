namespace Kavora.Games.G042;

/// <summary>One booster of a building: open until a wheel decides it, then ticked, or crossed and dull.</summary>
internal sealed class G042_MapPoint_BuildingBooster
{
    private static readonly Color Missed = Color.Hex(0x70607A);

    private readonly Image _icon;
    private readonly Node gobj_Tick;
    private readonly Node gobj_Cross;

    public G042_MapPoint_BuildingBooster(Node on, string picture, float size)
    {
        float corner = size * .52f;
        _icon = on.Picture(picture, 0, 0, size);
        gobj_Tick = Node.Picture("kit/check", corner, corner, corner).Node;
        gobj_Cross = Node.Picture("kit/cross", corner, corner, corner).Node;
    }

    public Node Node => _icon.Node;

    public bool bIsTrigger => gobj_Tick.Active;

    public void BoosterInit() => (gobj_Tick.Active, gobj_Cross.Active, _icon.Color) = (false, false, Color.White);

    public void SetBooster(bool rIsOpen) => (gobj_Tick.Active, gobj_Cross.Active, _icon.Color) = (rIsOpen, !rIsOpen, rIsOpen ? Color.White : Missed);
}
