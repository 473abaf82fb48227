namespace Kavora.Games.G042;

/// <summary>A cell of the map, which fills with honey when it is reached.</summary>
public sealed class G042_MapPoint_Grid : IMapPointBase
{
    private readonly Node _honey;
    private readonly OneShot _flash;

    internal G042_MapPoint_Grid(Node node, SlotTheme theme) : base(node)
    {
        _flash = OneShotKit.Flash(node, 0, 0, 320, 1.4f);
        node.Picture(theme.Own("map-cell"), -46, -46, 92).Color = Color.Hex(0xB8A0C8);
        _honey = node.Picture(theme.Own("map-cell"), -46, -46, 92).Node;
    }

    public override void ShowAnimation()
    {
        SetFinish();
        _honey.Bump(1.6f);
        _flash.Play();
    }

    public override void SetInit() => _honey.Active = false;

    public override void SetFinish() => _honey.Active = true;
}
