/*
 * Draws one building on the map and darkens it when it is visited. SetInit and SetFinish set
 * either state at once, while ShowAnimation goes there with a burst and reports its end through
 * bShowAnimationFinish.
 */
using System.Numerics;

namespace Kavora.Games.G016;

/// <summary>A building of the map: the way to the falling coins. It stands in the shade once it was visited.</summary>
public sealed class G016_MapPointInfo_Building : IMapPointBase
{
    private const float Size = 190;
    private const float StepTime = .3f;

    private static readonly Color Visited = new(.5f, .5f, .5f);

    private readonly Image _imgBuilding;
    private readonly OneShot _burst;

    /// <summary>
    /// The box is centred on the place but moved by -30 in y: place (500, 300) gives the corner
    /// (405, 175).
    /// </summary>
    public G016_MapPointInfo_Building(Node on, Vector2 place, string picture)
        : base(on.Box("building", place.X - Size / 2, place.Y - Size / 2 - 30, Size, Size))
    {
        _imgBuilding = Node.Picture(picture, 0, 0, Size);
        _burst = OneShotKit.Flash(Node, Size / 2, Size / 2, 460);
    }

    public override void SetInit() => _imgBuilding.Color = Color.White;

    public override void SetFinish() => _imgBuilding.Color = Visited;

    public override void ShowAnimation()
    {
        bShowAnimationFinish = false;
        _burst.Play();
        // The tint waits .3 seconds and runs for .3, so the flag turns true after .6.
        World.Tweens.Tint(_imgBuilding, Visited, StepTime).After(StepTime).OnComplete(() => bShowAnimationFinish = true);
    }
}
