/*
 * Shows a booster's icon with a tick or a cross on its corner. The active flags of the two marks
 * are the state itself: BoosterInit clears both and SetBooster turns on exactly one.
 */
namespace Kavora.Games.G042;

/// <summary>One booster of a building: open until a wheel decides it, then ticked, or crossed and dull.</summary>
internal sealed class G042_MapPoint_BuildingBooster
{
    private static readonly Color Missed = Color.Hex(0x70607A);

    private readonly Image _icon;
    private readonly Node _gobjTick;
    private readonly Node _gobjCross;

    public G042_MapPoint_BuildingBooster(Node on, string picture, float size)
    {
        // A mark starts at 52% of the icon and is as wide, so at size 100 it spans 52 to 104.
        float corner = size * .52f;
        _icon = on.Picture(picture, 0, 0, size);
        _gobjTick = Node.Picture("kit/check", corner, corner, corner).Node;
        _gobjCross = Node.Picture("kit/cross", corner, corner, corner).Node;
    }

    public Node Node => _icon.Node;

    /// <summary>
    /// False for an undecided booster as well as for a missed one.
    /// </summary>
    public bool bIsTrigger => _gobjTick.Active;

    public void BoosterInit() => (_gobjTick.Active, _gobjCross.Active, _icon.Color) = (false, false, Color.White);

    public void SetBooster(bool rIsOpen) => (_gobjTick.Active, _gobjCross.Active, _icon.Color) = (rIsOpen, !rIsOpen, rIsOpen ? Color.White : Missed);
}
