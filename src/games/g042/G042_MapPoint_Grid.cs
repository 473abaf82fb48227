/*
 * Lays a reached picture over the plain point of a map cell and switches the reached one alone.
 * ShowAnimation ends in the same state as SetFinish.
 */
namespace Kavora.Games.G042;

/// <summary>A cell of the map, which fills with honey when it is reached.</summary>
public sealed class G042_MapPoint_Grid : IMapPointBase
{
    private readonly Node _honey;
    private readonly OneShot _flash;

    internal G042_MapPoint_Grid(Node node, MapLand land) : base(node)
    {
        _flash = OneShotKit.Flash(node, 0, 0, 320, 1.4f);
        land.AddPoint(node, isReached: false);
        _honey = land.AddPoint(node, isReached: true).Node;
    }

    public override void ShowAnimation()
    {
        // The honey must be active before the bump can be seen.
        SetFinish();
        _honey.Bump(1.6f);
        _flash.Play();
    }

    public override void SetInit() => _honey.Active = false;

    public override void SetFinish() => _honey.Active = true;
}
