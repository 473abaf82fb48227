/*
 * Draws one ingot stop of the map as closed, reached or current. Its public methods all end in
 * Show, so the picture and the glow are set together and cannot disagree.
 */
namespace Kavora.Games.G005;

/// <summary>An ingot: the way to the classic machine.</summary>
public sealed class G005_MapPoint_Ingot(Node node, MapLand land) : IMapPointBase(node)
{
    private const string Shines = "02";
    private const float ShinesAfter = .6f;

    [Scene] public Image spIngot = null!;
    [Scene] public Node goEffect = null!;
    [Scene] public AnimatorCtrl anicEffect = null!;

    public override void SetInit() => Show(isReached: false, shines: false);

    public override void SetFinish() => Show(isReached: true, shines: false);

    /// <summary>The player stands here.</summary>
    public void SetCurrent() => Show(isReached: true, shines: true);

    public override void ShowAnimation()
    {
        Show(isReached: true, shines: true);
        // Show has already made the glow's node active, so the clip starts .6 seconds later on a
        // node that is switched on.
        Delay(ShinesAfter, () => anicEffect.Play(Shines));
    }

    private void Show(bool isReached, bool shines)
    {
        spIngot.Picture = isReached ? land.Reached : land.Closed;
        goEffect.Active = shines;
    }
}
